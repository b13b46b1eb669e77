using System.ComponentModel;
using Spectre.Console.Cli;
using Zor.Core;
using Zor.World;

namespace Zor.Tools;

/// <summary>Writes a league's model season for fewer clubs, by leaving out some of their places.</summary>
public sealed class FixtureFewerVerb : Command<FixtureFewerVerb.Options>
{
    public override int Execute(CommandContext context, Options options, CancellationToken cancellation)
    {
        Console.WriteLine(
            LeagueScheduleTools.CreateCutDownDatasourceWithFewerTeams(
                LeagueOptions.Folder,
                options.League,
                options.NewLeague,
                options.Slots
            )
        );
        return ExitCodes.Success;
    }

    /// <summary>The league, and the places to leave out.</summary>
    public sealed class Options : LeagueOptions
    {
        [CommandArgument(1, "<NEW LEAGUE>")]
        [Description("The id of the league with fewer clubs")]
        public int NewLeague { get; init; }

        [CommandArgument(2, "<SLOTS>")]
        [Description("The slots to leave out")]
        public int[] Slots { get; init; } = [];
    }
}
