using System.ComponentModel;
using Spectre.Console.Cli;
using Zor.Core;
using Zor.World;

namespace Zor.Tools;

/// <summary>Creates a league's model season from a text with match days and names of clubs.</summary>
public sealed class FixtureReadVerb : Command<FixtureReadVerb.Options>
{
    public override int Execute(CommandContext context, Options options, CancellationToken cancellation)
    {
        var game = WorldLoader.Load();
        string name = LeagueScheduleTools.GetBaseFilename(options.League, addExtension: true);
        if (!game.g_LeagueData.TryGetValue(options.League, out var league) || !File.Exists(options.File))
        {
            Console.Error.WriteLine(league == null ? $"There is no league {options.League}." : $"There is no file {options.File}.");
            return ExitCodes.WrongUse;
        }
        var template = new GenericFixtureTemplate
        {
            About = $"Read from {Path.GetFileName(options.File)}",
            Name = league.Name,
            OriginalStartFixtureDate = TemplateDate.ToText(options.Start),
            AssociationID = league.AssociationID,
            LeagueID = league.Id,
            HasCrossConferences = league.Id == ChosenLeague.ConferenceLeague,
        };
        LeagueScheduleTools.ReadMatches(template, File.ReadLines(options.File), LeagueScheduleTools.SlotsOf(league));
        if (options.Cups)
            foreach (
                string line in LeagueScheduleTools.KeepOffCupDays(
                    template,
                    LeagueScheduleTools.GetDomesticCupScheduleDates(game.StaticTables, template)
                )
            )
                Console.WriteLine(line);
        var faults = LeagueScheduleTools.FaultsOf(template);
        faults.ForEach(Console.Error.WriteLine);
        if (faults.Count > 0)
            return ExitCodes.Findings;
        string path = Path.Combine(LeagueOptions.Folder, GenericFixtureTemplate.BaseFolder, name);
        template.Save(path);
        Console.WriteLine($"{template.Fixtures.Count} matches: {path}");
        return ExitCodes.Success;
    }

    /// <summary>What to read.</summary>
    public sealed class Options : LeagueOptions
    {
        [CommandArgument(1, "<FILE>")]
        [Description("The text: a line such as \"Sat, 12 Aug\" for each day, and below it the clubs that meet, home and away in turn")]
        public string File { get; init; } = "";

        [CommandArgument(2, "<START>")]
        [Description("The first day of the season, such as 2022-08-13")]
        public DateTime Start { get; init; }

        [CommandOption("--cups")]
        [Description("Play matches two days later that fall on a day of the country's cups")]
        public bool Cups { get; init; }
    }
}
