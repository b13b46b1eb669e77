using System.Text.Json;
using Zor.Core;

namespace Zor.Tools;

/// <summary>The texts of one language, from its file in content/texts.</summary>
public sealed class LanguageFile
{
    private readonly string content;

    public LanguageFile(string path)
    {
        content = File.ReadAllText(path);
        using var document = JsonDocument.Parse(content);
        foreach (var text in document.RootElement.EnumerateObject())
            Texts[text.Name] = text.Value.GetString()!;
        Path = path;
    }

    public string Path { get; }

    public string Language => System.IO.Path.GetFileNameWithoutExtension(Path);

    public Dictionary<string, string> Texts { get; } = [];

    /// <summary>All languages that have a file, English included.</summary>
    public static IEnumerable<LanguageFile> AllIn(string folder) =>
        Constants
            .AVAILABLE_LANGUAGES.Keys.Select(language => System.IO.Path.Combine(folder, language + ".json"))
            .Where(File.Exists)
            .Select(path => new LanguageFile(path));

    /// <summary>The number of the line with a key; the first line if the file lacks it.</summary>
    public int LineOf(string key) =>
        content.AsSpan(0, Math.Max(0, content.IndexOf($"\"{key}\":", StringComparison.Ordinal))).Count('\n') + 1;
}
