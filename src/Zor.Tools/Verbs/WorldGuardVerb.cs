using System.ComponentModel;
using System.Text.Json;
using Spectre.Console.Cli;
using Zor.Core;
using Zor.World;

namespace Zor.Tools;

/// <summary>Adds real names that must not occur in the football world. Only their hashes are stored.</summary>
public sealed class WorldGuardVerb : Command<WorldGuardVerb.Options>
{
    public override int Execute(CommandContext context, Options options, CancellationToken cancellation)
    {
        if (WorldFolders.Sources is not { } sources || !File.Exists(options.Names))
        {
            Console.Error.WriteLine(
                WorldFolders.Sources == null ? "The program does not run from the game's repository." : $"{options.Names} does not exist."
            );
            return ExitCodes.WrongUse;
        }
        string path = Path.Combine(sources, NameGuard.FileName);
        var hashes = new SortedSet<string>(JsonSerializer.Deserialize<List<string>>(File.ReadAllText(path))!, StringComparer.Ordinal);
        int before = hashes.Count;
        hashes.UnionWith(File.ReadLines(options.Names).Where(line => line.Trim().Length > 0).Select(NameGuard.HashOf));
        File.WriteAllText(
            path,
            "[\n  " + string.Join(",\n  ", hashes.Chunk(10).Select(line => string.Join(", ", line.Select(hash => $"\"{hash}\"")))) + "\n]\n"
        );
        Console.WriteLine($"{hashes.Count - before} names added, {hashes.Count} guarded");
        return ExitCodes.Success;
    }

    /// <summary>The file with the names.</summary>
    public sealed class Options : VerbOptions
    {
        [CommandArgument(0, "<FILE>")]
        [Description("A text file with one name a line; it stays outside the repository")]
        public required string Names { get; init; }
    }
}
