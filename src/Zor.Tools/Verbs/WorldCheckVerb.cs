using Spectre.Console.Cli;
using Zor.Core;
using Zor.World;

namespace Zor.Tools;

/// <summary>Builds the football world into a separate folder, loads it as the game does, and lists every broken rule.</summary>
public sealed class WorldCheckVerb : Command<WorldCheckVerb.Options>
{
    public override int Execute(CommandContext context, Options options, CancellationToken cancellation)
    {
        if (options.Source is not { } source)
        {
            Console.Error.WriteLine("Name --source: the program does not run from the game's repository.");
            return ExitCodes.WrongUse;
        }
        var trial = Directory.CreateTempSubdirectory("zor24-world-");
        try
        {
            var sources = WorldBuilder.Draw(source);
            WorldBuilder.Write(sources, trial.FullName);
            using var world = WorldCheck.Open(trial.FullName);
            foreach (string line in WorldTables.Lines(world.Game).Concat(FriendlyDates.Lines(world.Game)))
                Console.WriteLine(line);
            return Report([
                .. SourceCheck
                    .Run(sources)
                    .Concat(AuditFindings.Run(WorldFolders.Reports))
                    .Concat(WorldCheck.Run(world.Game))
                    .Select(finding => finding.ToString()),
            ]);
        }
        catch (WorldSourceException error)
        {
            return Report(error.Faults);
        }
        catch (WorldDataException error)
        {
            return Report([error.Message]);
        }
        finally
        {
            trial.Delete(recursive: true);
        }
    }

    private static int Report(IReadOnlyList<string> findings)
    {
        foreach (string finding in findings)
            Console.WriteLine(finding);
        Console.WriteLine(
            findings.Count switch
            {
                0 => "no findings",
                1 => "1 finding",
                _ => $"{findings.Count} findings",
            }
        );
        return findings.Count == 0 ? ExitCodes.Success : ExitCodes.Findings;
    }

    /// <summary>The folder of the sources.</summary>
    public sealed class Options : VerbOptions
    {
        [CommandOption("--source <DIR>")]
        [System.ComponentModel.Description("The sources; content/world when left out")]
        public string? Source { get; init; } = WorldFolders.Sources;
    }
}
