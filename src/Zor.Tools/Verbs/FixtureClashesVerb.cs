using Spectre.Console.Cli;
using Zor.Core;
using Zor.World;

namespace Zor.Tools;

/// <summary>Reports league matches of the model seasons that fall on the dates of cups and continental competitions.</summary>
public sealed class FixtureClashesVerb : Command<VerbOptions>
{
    public override int Execute(CommandContext context, VerbOptions options, CancellationToken cancellation)
    {
        var game = WorldLoader.Load();
        foreach (string line in LeagueScheduleTools.CheckLeagueFilesForDateIssuesAgainstCups(game.StaticTables, LeagueOptions.Folder))
            Console.WriteLine(line);
        return ExitCodes.Success;
    }
}
