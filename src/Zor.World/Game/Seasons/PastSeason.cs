namespace Zor.World;

/// <summary>A season of a country that is over: its tables, and what players did in it.</summary>
public sealed class PastSeason
{
    /// <summary>The first month of seasons that span two years.</summary>
    internal const int FirstMonth = 7;

    private readonly int association;
    private readonly SeasonLog log;

    private PastSeason(int association, SeasonLog log) => (this.association, this.log) = (association, log);

    public string Id => log.SeasonID;

    /// <summary>
    /// The past seasons of this career, the latest first. A season whose matches are all played only counts as past once the next one has
    /// begun.
    /// </summary>
    public static List<PastSeason> Of(int association) =>
        Game.GetInstance().g_association_seasonlog.TryGetValue(association, out var logs)
            ?
            [
                .. logs.Where(log =>
                        log.Leagues.Exists(league => league.AllLeaguePositions.Count > 0)
                        && log.SeasonID != Association.GetCurrentSeasonID(association)
                    )
                    .Select(log => new PastSeason(association, log))
                    .Reverse(),
            ]
            : [];

    /// <summary>The places of a club in the leagues of its country, the latest first.</summary>
    public static List<FinalPlace> OfClub(Club club) =>
        Of(club.AssociationID).ConvertAll(season => season.PlaceOf(club.ID)).OfType<FinalPlace>().ToList();

    /// <summary>The statistics of all players in a competition in a past season.</summary>
    /// <param name="season">
    /// The season's id. Where seasons end in December, it stands for the one that was running in other countries at that time.
    /// </param>
    public static Dictionary<int, StatContainer> PlayersOf(string season, CompetitionType type, int competition)
    {
        var ids = Game.GetInstance().g_season.seasonIdStringManager.seasonIdIndex;
        int number = ids.IndexOf(season);
        if (number < 0)
            number = ids.FindIndex(id => Season.GetStartYear(id) == Season.GetEndYear(season));
        return SQLiteService.Current.careerTbl.OfCompetition(number, type, competition);
    }

    public List<FinalPlace> TableOf(short league)
    {
        int division = Leagues.IndexOf(league);
        var figures = SQLiteService.Current.finalTableTbl.Find(league, Id);
        return division < 0 || division >= log.Leagues.Count
            ? []
            : log.Leagues[division].AllLeaguePositions.Select((club, place) => PlaceAt(division, club, place, figures)).ToList();
    }

    /// <summary>The club's place in the table; null for a club that played in another country.</summary>
    public FinalPlace? PlaceOf(short club)
    {
        int division = log.Leagues.FindIndex(league => league.AllLeaguePositions.Contains(club));
        return division < 0 || division >= Leagues.Count
            ? null
            : PlaceAt(
                division,
                club,
                log.Leagues[division].AllLeaguePositions.IndexOf(club),
                SQLiteService.Current.finalTableTbl.Find(Leagues[division], Id)
            );
    }

    /// <summary>The year of a season's final. Honours are stored under this year.</summary>
    public static short YearOf(string season, CompetitionType type, int competition) =>
        (short)(IsDecidedInFirstYear(type, competition) ? Season.GetStartYear(season) : Season.GetEndYear(season));

    /// <summary>
    /// Whether a competition in a season that spans two years has its final before the New Year, as super cups and a few others do.
    /// </summary>
    private static bool IsDecidedInFirstYear(CompetitionType type, int competition)
    {
        var plans = Game.GetInstance().StaticTables;
        return type switch
        {
            CompetitionType.Cup when CompetitionRules.OfCup(competition) is { } groups => IsDecidedInFirstYear(
                CompetitionType.Continental,
                (int)groups.ID
            ),
            CompetitionType.Cup => plans.cupScheduleTbl.ReadForCup(competition) is [.., { weeknum: { } final }]
                && TemplateDate.Parse(final).Month >= FirstMonth,
            // Competitions between the winners of others are played in August and December. The plans hold no dates for them.
            CompetitionType.Continental => plans.continentalCompScheduleTbl.GetCompetitionDates(competition) is not [.., var final]
                || final.Month >= FirstMonth,
            _ => false,
        };
    }

    /// <summary>The club that lost the final; 0 where it is unknown.</summary>
    public short RunnerUpOf(int cup) => log.CupRunnersUp.GetValueOrDefault(cup);

    private List<short> Leagues => Association.GetAllLeagues(association).ConvertAll(league => league.LeagueDataID);

    /// <summary>
    /// Whether a club has won the title. The table does not tell this where conferences play for the title in a knockout.
    /// </summary>
    private bool IsChampion(short league, short club) =>
        LeagueData.GetLeagueData(league).Honours.GetValueOrDefault(YearOf(Id, CompetitionType.League, league)) == club;

    private FinalPlace PlaceAt(int division, short club, int place, FinalTableRec? figures)
    {
        var league = log.Leagues[division];
        var ending =
            league.RelegatedClubs.Contains(club) ? SeasonEnding.Relegated
            : IsChampion(Leagues[division], club) ? SeasonEnding.Champions
            // In the top division, the log lists the clubs that qualify for continental competitions as promoted.
            : division > 0 && league.PromotedClubs.Contains(club) ? SeasonEnding.Promoted
            : SeasonEnding.Stays;
        return new(Id, Leagues[division], club, place + 1, league.AllLeaguePositions.Count, ending, figures?.At(place));
    }
}
