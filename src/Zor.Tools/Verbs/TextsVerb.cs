using System.Text.Json;
using System.Text.RegularExpressions;
using Spectre.Console.Cli;
using Zor.Core;

namespace Zor.Tools;

/// <summary>Holds the text keys that the sources use against the English texts, and reports misses the way compilers report errors.</summary>
public sealed partial class TextsVerb : Command<TextsOptions>
{
    private const string English = "content/texts/en_EN.json";

    public override int Execute(CommandContext context, TextsOptions options, CancellationToken cancellation)
    {
        if (Assets.Repository is not { } repository)
        {
            Console.Error.WriteLine("The sources of the game are not here.");
            return ExitCodes.MachineLacks;
        }
        using var texts = JsonDocument.Parse(File.ReadAllText(Path.Combine(repository, English)));
        int misses = 0;
        foreach (var (key, file, line) in Sources(repository).SelectMany(file => KeyScanner.Scan(file, File.ReadAllText(file))))
        {
            if (texts.RootElement.TryGetProperty(key, out _))
                continue;
            misses++;
            string fault = key.EndsWith('…')
                ? $"keys that begin with \"{key[..^1]}\" are put together here; declare them with [TextFamily]"
                : $"the text key \"{key}\" is missing in {English}";
            Console.WriteLine($"{file}({line}): error ZORTEXT: {fault}");
        }
        foreach (
            var ((key, file, line), names) in Sources(repository).SelectMany(file => KeyScanner.Sentences(file, File.ReadAllText(file)))
        )
        {
            if (!texts.RootElement.TryGetProperty(key, out var text))
                continue;
            foreach (string gap in Gap().Matches(text.GetString()!).Select(gap => gap.Groups[1].Value).Except(names))
            {
                misses++;
                Console.WriteLine($"{file}({line}): error ZORTEXT: the text of \"{key}\" has a gap for \"{gap}\" that is not filled here");
            }
        }
        misses += LanguageReport.Write(Path.Combine(repository, "content", "texts"), options.Language, Console.Out);
        return misses == 0 ? ExitCodes.Success : ExitCodes.Findings;
    }

    private static IEnumerable<string> Sources(string repository) =>
        Directory
            .EnumerateFiles(Path.Combine(repository, "src"), "*.*", SearchOption.AllDirectories)
            .Where(file =>
                Path.GetExtension(file) is ".cs" or ".axaml"
                && !file.Contains($"{Path.DirectorySeparatorChar}obj{Path.DirectorySeparatorChar}")
            )
            .Order(StringComparer.Ordinal);

    [GeneratedRegex(@"\{([^{}:]+)")]
    private static partial Regex Gap();
}
