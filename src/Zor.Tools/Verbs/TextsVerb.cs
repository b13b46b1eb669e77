using System.Text.Json;
using Spectre.Console.Cli;
using Zor.Core;

namespace Zor.Tools;

/// <summary>
/// Checks that all text keys in layouts exist, compares all languages with English, and reports faults in the format of compiler messages.
/// </summary>
public sealed class TextsVerb : Command<TextsOptions>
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
        foreach (var (key, file, line) in Layouts(repository).SelectMany(file => KeyScanner.Scan(file, File.ReadAllText(file))))
        {
            if (texts.RootElement.TryGetProperty(key, out _))
                continue;
            misses++;
            Console.WriteLine($"{file}({line}): error ZORTEXT: the text key \"{key}\" is missing in {English}");
        }
        misses += LanguageReport.Write(Path.Combine(repository, "content", "texts"), options.Language, Console.Out);
        return misses == 0 ? ExitCodes.Success : ExitCodes.Findings;
    }

    private static IEnumerable<string> Layouts(string repository) =>
        Directory.EnumerateFiles(Path.Combine(repository, "src"), "*.axaml", SearchOption.AllDirectories).Order(StringComparer.Ordinal);
}
