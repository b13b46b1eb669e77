using System.ComponentModel;
using Spectre.Console.Cli;
using Zor.Core;
using Zor.World;

namespace Zor.Tools;

/// <summary>Builds the files of the football world from their sources.</summary>
public sealed class WorldBuildVerb : Command<WorldBuildVerb.Options>
{
    public override int Execute(CommandContext context, Options options, CancellationToken cancellation)
    {
        if (options.Source is not { } source || options.Target is not { } target)
        {
            Console.Error.WriteLine("Name --source and --to: the program does not run from the game's repository.");
            return ExitCodes.WrongUse;
        }
        return WorldBuildCommand.Run(source, target, Console.Out, Console.Error);
    }

    /// <summary>The folders of the sources and of the results.</summary>
    public sealed class Options : VerbOptions
    {
        [CommandOption("--source <DIR>")]
        [Description("The sources; content/world when left out")]
        public string? Source { get; init; } = WorldFolders.Sources;

        [CommandOption("--to <DIR>")]
        [Description("The folder to write to; artifacts/world when left out")]
        public string? Target { get; init; } = WorldFolders.Built;
    }
}
