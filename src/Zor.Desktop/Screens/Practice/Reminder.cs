namespace Zor.Desktop;

/// <summary>Something that the user is to be told at its hour.</summary>
public sealed class Reminder
{
    public int Type { get; set; }

    /// <summary>Milliseconds since 1970.</summary>
    public long Due { get; set; }

    public string Title { get; set; } = "";

    public string Body { get; set; } = "";
}
