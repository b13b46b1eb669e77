namespace Zor.Desktop;

/// <summary>How captions and titles are written. The theme uses sentence case; a theme in capitals would change this one place.</summary>
public static class Caption
{
    public static bool UpperCase { get; set; }

    public static string Of(string text) => UpperCase ? Translation.Upper(text) : text;
}
