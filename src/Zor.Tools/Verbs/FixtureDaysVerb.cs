using Spectre.Console;
using Spectre.Console.Cli;
using Zor.Core;
using Zor.World;

namespace Zor.Tools;

/// <summary>Lists the days of a league's model season with their numbers of matches, weekends in red.</summary>
public sealed class FixtureDaysVerb : Command<LeagueOptions>
{
    private static readonly Style Weekend = new(new Color(128, 0, 0));

    public override int Execute(CommandContext context, LeagueOptions options, CancellationToken cancellation)
    {
        string name = LeagueScheduleTools.GetBaseFilename(options.League, false);
        var template = GenericFixtureTemplate.Load(name) ?? throw new WorldDataException(name, "is missing");
        foreach (var (date, matches) in LeagueScheduleTools.GetDatesFixturesDictionary(template.Fixtures))
            AnsiConsole.Write(
                new Text(
                    LeagueScheduleTools.TextOf(date, matches) + "\n",
                    TemplateDate.Parse(date).DayOfWeek is DayOfWeek.Saturday or DayOfWeek.Sunday ? Weekend : Style.Plain
                )
            );
        return ExitCodes.Success;
    }
}
