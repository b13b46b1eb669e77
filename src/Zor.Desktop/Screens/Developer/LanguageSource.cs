using System.Text.Encodings.Web;
using System.Text.Json;

namespace Zor.Desktop;

/// <summary>Reads and changes the texts of the chosen language in the game's sources.</summary>
public static class LanguageSource
{
    private static readonly JsonSerializerOptions options = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    public static string Name => NameOf(AppState.CustomerLang);

    public static bool IsEnglish => AppState.CustomerLang == Translation.DefaultLanguage;

    /// <summary>The English texts, which the others translate.</summary>
    public static Dictionary<string, string> English => Read(Translation.DefaultLanguage);

    /// <summary>The texts that this language has itself; all others appear in English.</summary>
    public static Dictionary<string, string> Own => Read(AppState.CustomerLang);

    /// <returns>What went wrong; null when the text has been written.</returns>
    public static string? Write(string key, string text)
    {
        var own = Own;
        if (own.ContainsKey(key))
            return ContentFile.Of(Name).Write(key, text);
        // A text without a translation so far is inserted at its place in the order of the English texts.
        own[key] = text.ReplaceLineEndings("\n");
        try
        {
            var lines = English
                .Keys.Concat(own.Keys)
                .Distinct()
                .Where(own.ContainsKey)
                .Select(each => $"  {JsonSerializer.Serialize(each, options)}: {JsonSerializer.Serialize(own[each], options)}");
            File.WriteAllText(PathOf(AppState.CustomerLang), $"{{\n{string.Join(",\n", lines)}\n}}\n");
            return null;
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            return fault.Message;
        }
    }

    private static Dictionary<string, string> Read(string language) =>
        File.Exists(PathOf(language)) ? JsonSerializer.Deserialize<Dictionary<string, string>>(File.ReadAllText(PathOf(language)))! : [];

    private static string NameOf(string language) => $"texts/{language}.json";

    private static string PathOf(string language) => Path.Combine(ContentFile.Folder!, NameOf(language));
}
