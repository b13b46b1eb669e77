using System.Text.Json;

namespace Zor.Tools;

/// <summary>Tells what is wrong in the files of all languages, the way compilers do, so that the build names it too.</summary>
public static class LanguageReport
{
    /// <summary>Somebody who has just begun a language lacks thousands of texts.</summary>
    private const int Most = 20;

    private static readonly JsonSerializerOptions Plain = new() { PropertyNameCaseInsensitive = true };

    /// <param name="folder">Where the files of texts lie.</param>
    /// <param name="whole">The language of which everything is told.</param>
    /// <returns>How many faults have to be mended.</returns>
    public static int Write(string folder, string? whole, TextWriter to)
    {
        var files = LanguageFile.AllIn(folder).ToList();
        var english = files[0].Texts;
        var notes = Read<TextNote>(folder, "notes.json");
        var glossary = Read<string>(folder, "glossary.json");
        int errors = 0;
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
        foreach (var file in files)
        {
            var ownWords = Read<string>(folder, Path.Combine("glossary", file.Language + ".json"));
            var check = new LanguageCheck(file.Language, english, notes, terms, ownWords);
            var findings = check.Find(file.Texts).OrderByDescending(finding => finding.IsError).ToList();
            errors += findings.Count(finding => finding.IsError);
            int told = file.Language == whole ? findings.Count : Most;
            foreach (var (key, fault, isError) in findings.Take(told))
                to.WriteLine($"{file.Path}({file.LineOf(key)}): {(isError ? "error ZORTEXT" : "warning ZORLANG")}: \"{key}\" {fault}");
            if (findings.Count > told)
                to.WriteLine(
                    $"{file.Path}(1): warning ZORLANG: and {findings.Count - told} more; \"Zor.Tools texts {file.Language}\" tells them all"
                );
            if (file.Language == whole)
                to.WriteLine(
                    $"{file.Language} has {english.Count - check.Missing(file.Texts).Count()} of {english.Count} texts, with {findings.Count(finding => finding.IsError)} errors"
                );
        }
        return errors;
    }

    private static Dictionary<string, T> Read<T>(string folder, string name) =>
        Path.Combine(folder, name) is var file && File.Exists(file)
            ? JsonSerializer.Deserialize<Dictionary<string, T>>(File.ReadAllText(file), Plain)!
            : [];
}
