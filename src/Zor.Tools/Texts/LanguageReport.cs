using System.Text.Json;

namespace Zor.Tools;

/// <summary>
/// Reports faults in the text files of all languages in the format of compiler messages, so that the build shows them too.
/// </summary>
public static class LanguageReport
{
    /// <summary>How many faults of a language are listed. A language that was just begun lacks thousands of texts.</summary>
    private const int Most = 20;

    private const int MostNames = 4;

    private static readonly JsonSerializerOptions Plain = new() { PropertyNameCaseInsensitive = true };

    /// <param name="folder">The folder with the text files.</param>
    /// <param name="whole">
    /// A language of which all warnings are listed. If not given, only missing texts are listed, of all languages.
    /// </param>
    /// <returns>The number of errors, which must be corrected.</returns>
    public static int Write(string folder, string? whole, TextWriter to)
    {
        var files = LanguageFile.AllIn(folder).ToList();
        var english = files[0].Texts;
        var notes = Read<TextNote>(folder, "notes.json");
        var glossary = Read<string>(folder, "glossary.json");
        int errors = 0;
        string? summary = null;
        if (whole != null && !files.Exists(file => file.Language == whole))
        {
            errors++;
            to.WriteLine($"{folder}: error ZORTEXT: there is no {whole}.json yet; begin it with {{}}");
        }
        foreach (string gone in notes.Keys.Concat(glossary.Values).Except(english.Keys))
        {
            errors++;
            to.WriteLine($"{folder}: error ZORTEXT: \"{gone}\" has a note or is in the glossary, and is no key of the game");
        }
        var terms = glossary.Select(term => GlossaryTerm.Of(term.Key, term.Value, english)).ToList();
        List<(LanguageFile File, TextFinding Finding)> warnings = [];
        foreach (var file in files)
        {
            var ownWords = Read<string>(folder, Path.Combine("glossary", file.Language + ".json"));
            var check = new LanguageCheck(file.Language, english, notes, terms, ownWords);
            var findings = check.Find(file.Texts).ToLookup(finding => finding.IsError);
            errors += findings[true].Count();
            foreach (var (key, fault, _) in findings[true])
                to.WriteLine($"{file.Path}({file.LineOf(key)}): error ZORTEXT: \"{key}\" {fault}");
            if (whole == null || whole == file.Language)
                warnings.AddRange(findings[false].Where(finding => whole != null || finding.IsMissing).Select(finding => (file, finding)));
            if (whole == file.Language)
                summary =
                    $"{whole} has {english.Count - check.Missing(file.Texts).Count()} of {english.Count} texts, with {findings[true].Count()} errors";
        }
        Warn(files, warnings, whole == null ? Most : int.MaxValue, to);
        if (summary != null)
            to.WriteLine(summary);
        return errors;
    }

    /// <summary>
    /// Writes one line for each key, with all languages that it concerns. Keys that concern the most languages come first.
    /// </summary>
    private static void Warn(List<LanguageFile> files, List<(LanguageFile File, TextFinding Finding)> warnings, int most, TextWriter to)
    {
        var keys = warnings.GroupBy(warning => warning.Finding.Key).OrderByDescending(key => key.Count()).ToList();
        foreach (var key in keys.Take(most))
        {
            // For a single language the line names its file, for several the English one.
            bool isOne = key.All(warning => warning.File == key.First().File);
            var place = isOne ? key.First().File : files[0];
            var faults = key.GroupBy(warning => warning.Finding.Fault)
                .Select(fault => isOne ? fault.Key : $"{fault.Key} ({Languages(fault.Select(warning => warning.File.Language).ToList())})");
            to.WriteLine($"{place.Path}({place.LineOf(key.Key)}): warning ZORLANG: \"{key.Key}\" {string.Join("; ", faults)}");
        }
        if (keys.Count > most)
            to.WriteLine(
                $"{files[0].Path}(1): warning ZORLANG: and {keys.Count - most} more; \"Zor.Tools texts LANGUAGE\" tells all of a language"
            );
    }

    private static string Languages(List<string> names) => names.Count <= MostNames ? string.Join(", ", names) : $"{names.Count} languages";

    private static Dictionary<string, T> Read<T>(string folder, string name) =>
        Path.Combine(folder, name) is var file && File.Exists(file)
            ? JsonSerializer.Deserialize<Dictionary<string, T>>(File.ReadAllText(file), Plain)!
            : [];
}
