using System.ComponentModel;
using Spectre.Console.Cli;
using Zor.Core;
using Zor.World;

namespace Zor.Tools;

/// <summary>Writes a league's model season with all dates moved back by whole weeks.</summary>
public sealed class FixtureBackVerb : Command<FixtureBackVerb.Options>
{
    public override int Execute(CommandContext context, Options options, CancellationToken cancellation)
    {
        Console.WriteLine(LeagueScheduleTools.WindBackTheClock(LeagueOptions.Folder, options.Weeks, options.League));
        return ExitCodes.Success;
    }

    /// <summary>How far to go back.</summary>
    public sealed class Options : LeagueOptions
    {
        [CommandArgument(1, "<WEEKS>")]
        [Description("How many weeks earlier")]
        public int Weeks { get; init; }
    }
}
