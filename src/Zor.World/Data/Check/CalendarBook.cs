namespace Zor.World;

/// <summary>Every date of a built world's model seasons, sorted by who has to play on it.</summary>
public sealed class CalendarBook
{
    private readonly Game game;
    private readonly ILookup<int, ContinentalCompScheduleRec> competitionRounds;

    public CalendarBook(Game game)
    {
        this.game = game;
        competitionRounds = game.StaticTables.continentalCompScheduleTbl.GetItems().ToLookup(round => (int)round.compId);
        foreach (var league in game.g_LeagueData.Values)
            if (GenericFixtureTemplate.Load(LeagueScheduleTools.GetBaseFilename(league.Id, false)) is { } template)
                Templates.Add(league, template);
    }

    public OrderedDictionary<LeagueData, GenericFixtureTemplate> Templates { get; } = [];

    public static CalendarRegion RegionOf(LeagueData league) => CalendarRegion.Of(CountryData.GetContinent(league.AssociationID));

    public IEnumerable<KeyValuePair<LeagueData, GenericFixtureTemplate>> TemplatesOf(CalendarRegion region) =>
        Templates.Where(pair => RegionOf(pair.Key) == region);

    public static List<DateTime> DaysOf(CupScheduleRec round) =>
        [.. new[] { round.weeknum, round.weeknum2 }.OfType<string>().Select(TemplateDate.Parse)];

    public List<ContinentalCompScheduleRec> RoundsOf(CompetitionID competition) => [.. competitionRounds[(int)competition]];

    /// <summary>The days of an association's cups, each with the cup's name.</summary>
    public IEnumerable<(DateTime Day, string Name)> CupDays(int association)
    {
        string code = CountryData.GetCode(association);
        foreach (var cup in game.g_CupData.Values.Where(cup => cup.CountryCode == code))
        foreach (var round in game.StaticTables.cupScheduleTbl.ReadForCup(cup.CupDataID))
        foreach (var day in DaysOf(round))
            yield return (day, $"cup {cup.CupDataID} ({cup.Name})");
    }

    /// <summary>
    /// The days of a region's continental competitions. The Scottish league cup is run like one, but only counts for Scotland.
    /// </summary>
    public IEnumerable<(DateTime Day, string Name)> ContinentalDays(CalendarRegion region, int association)
    {
        foreach (var competition in game.g_competitions.Values)
            if (competition.IsClubMode && region.Continents.Contains(competition.Continents[0]) && competition.Rules.Concerns(association))
                foreach (var day in competitionRounds[competition.ID].SelectMany(round => round.BuildWeekList()))
                    yield return (day, $"competition {competition.ID} ({competition.Name})");
    }
}
