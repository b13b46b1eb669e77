using System.ComponentModel;
using Spectre.Console;
using Spectre.Console.Cli;
using Zor.Core;
using Zor.World;

namespace Zor.Tools;

/// <summary>Writes a league's model season and those of the years after it, and lists all such files by year.</summary>
public sealed class FixtureFutureVerb : Command<FixtureFutureVerb.Options>
{
    public override int Execute(CommandContext context, Options options, CancellationToken cancellation)
    {
        LeagueScheduleTools.CreateFutureScheduleFiles(LeagueOptions.Folder, options.League, options.Seasons);
        // Files of other leagues are listed too, since a season is only complete with all of them.
        foreach (
            string file in Directory
                .GetFiles(Path.Combine(LeagueOptions.Folder, GenericFixtureTemplate.FutureFolder))
                .Order(StringComparer.Ordinal)
                .Order(new SortFilesBySeasonComparer())
        )
            Console.WriteLine(file);
        return ExitCodes.Success;
    }

    /// <summary>How many years ahead to write.</summary>
    public sealed class Options : LeagueOptions
    {
        [CommandArgument(1, "<SEASONS>")]
        [Description("How many years ahead")]
        public int Seasons { get; init; }

        public override ValidationResult Validate() =>
            Seasons < 0 ? ValidationResult.Error("Years ahead are not negative.") : ValidationResult.Success();
    }
}
