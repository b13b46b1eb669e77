namespace Zor.World;

/// <summary>Four clubs, among them the user's, in one place before the season. A tournament has a table, and a final for a prize.</summary>
public sealed partial class PreSeasonCompetition
{
    private const int DaysBeforeFirstMatch = 4,
        FirstHour = 20;
    private const int FriendlyDateInterval = 3,
        MatchDays = 3;
    private const int TournamentDays = 13,
        TourDays = 6;

    /// <summary>Used when a save is read.</summary>
    public PreSeasonCompetition() { }

    /// <param name="clubs">The user's club first.</param>
    /// <param name="clubWithHostStadium">
    /// The data id of the club on whose ground the matches are played; 0 for the ground of the strongest club.
    /// </param>
    public PreSeasonCompetition(List<short> clubs, int host, int clubWithHostStadium, PreSeasonCompType type, bool isPremium)
    {
        (tournamentTeamsList, competitionType) = (clubs, type);
        foreach (short club in clubs)
            tournamentLeagueTable[club] = 0;
        CalculateMoneyRewardForEvent(isPremium);
        SetTournamentLocation(host, clubWithHostStadium, isPremium);
        (startDateTime, finalMatchDateTime) = Days(Club.GetAssociationID(clubs[0]), type);
        tournamentFixtures = CreateTournamentFixtureList(startDateTime);
    }

    /// <summary>Whether a sponsor pays for it, who gives it his name and doubles the prize.</summary>
    public bool isPremium => sponsorID > 0;

    /// <summary>Points by club, the leader first.</summary>
    public OrderedDictionary<short, int> tournamentLeagueTable { get; set; } = [];

    public List<short> tournamentTeamsList { get; set; } = [];

    public DateTime startDateTime { get; set; }

    public DateTime finalMatchDateTime { get; set; }

    /// <summary>Whether the clubs of the final are known.</summary>
    public bool isPlayingFinalMatch { get; set; }

    public double rewardMoneyPrize { get; set; }

    public int hostCountry { get; set; }

    public int hostTeamStadium { get; set; }

    /// <summary>How many results the table counts.</summary>
    public int tournamentMatchCounter { get; set; }

    /// <summary>The name contains that of the sponsor, or else of the host country.</summary>
    public string competitionName
    {
        get => isPremium ? field : CountryData.NameAfter(hostCountry, IsTour ? "pre-season-tour-name" : "pre-season-tournament-name");
        set;
    } = "";

    /// <summary>The matches by date, the final last.</summary>
    public List<Fixture> tournamentFixtures { get; set; } = [];

    public bool isTournamentActive { get; set; }

    public PreSeasonCompType competitionType { get; set; } = PreSeasonCompType.TournamentTierTwo;

    public int sponsorID { get; set; }

    /// <summary>Empty without a sponsor.</summary>
    public string SponsorName =>
        new PreSeasonSponsorLoader().LoadSponsors().Sponsors.FirstOrDefault(sponsor => sponsor.imageID == sponsorID)?.PreSeasonSponsorName
        ?? "";

    public bool IsTour => competitionType == PreSeasonCompType.Tours;

    public List<Fixture> TournamentFixturesForManagedClub => tournamentFixtures.FindAll(fixture => fixture.IsUserTeamInvolved);

    private static Game Game => World.Game.GetInstance();

    private static Schedule Schedule => Game.g_season.Schedule;

    /// <summary>Whether a club has no competitive match on the days of such a competition in a country's summer, or beside them.</summary>
    public static bool HasTime(short club, int country, PreSeasonCompType type)
    {
        var (first, last) = Days(country, type);
        return Enumerable
            .Range(0, MatchDays)
            .Select(day => first.AddDays(day * FriendlyDateInterval))
            .Append(last)
            .All(day => Schedule.MatchesAround(club, day, 1).All(PreSeason.IsOpenFriendly));
    }

    private static (DateTime First, DateTime Last) Days(int country, PreSeasonCompType type)
    {
        var first = PreSeason.SeasonStart(country).AddDays(DaysBeforeFirstMatch).AddHours(FirstHour);
        return (first, first.AddDays(type == PreSeasonCompType.Tours ? TourDays : TournamentDays));
    }

    private void CalculateMoneyRewardForEvent(bool isPremium)
    {
        double average = tournamentTeamsList.Average(club => (double)Shop.AverageTeamRatingForShopPricesOfClub(club, Club.BestFifteen));
        rewardMoneyPrize = RoundToSignificantDigits(Math.Pow((average + 1) / 100, 19) * 14_000_000, 2) * (isPremium ? 2 : 1);
    }

    private static double RoundToSignificantDigits(double value, int digits)
    {
        if (value == 0)
            return 0;
        double scale = Math.Pow(10, Math.Floor(Math.Log10(Math.Abs(value))) + 1);
        return scale * Math.Round(value / scale, digits);
    }

    /// <summary>Sets where the matches are played: on the given club's ground, or else on that of the strongest club.</summary>
    private void SetTournamentLocation(int host, int clubWithHostStadium, bool isPremium)
    {
        hostCountry = host;
        if (Game.g_ClubDataIDLookup.TryGetValue((short)clubWithHostStadium, out short owner) && World.Game.clubData(owner) is { } club)
            hostTeamStadium = club.StadiumDataID;
        if (!isPremium || hostTeamStadium == 0)
            SetDefaultLocation();
        if (!isPremium)
            return;
        var sponsors = new PreSeasonSponsorLoader().LoadSponsors().Sponsors;
        var sponsor = sponsors[Game.Random.GetRand(0, sponsors.Length - 1)];
        (sponsorID, competitionName) = (sponsor.imageID, Translation.GetText("sponsored-cup", ("Sponsor", sponsor.PreSeasonSponsorName)));
    }

    private void SetDefaultLocation()
    {
        hostTeamStadium = Game.g_ClubData[GetHighestRatingTeamInComp()].StadiumDataID;
        hostCountry = Game.g_StadiumData[hostTeamStadium].CountryDataID;
    }

    /// <summary>The strongest club. The user's club only counts in its own country.</summary>
    private short GetHighestRatingTeamInComp() =>
        tournamentTeamsList
            .Where(club => club != tournamentTeamsList[0] || Club.GetAssociationID(club) == hostCountry)
            .MaxBy(club => Game.g_ClubData[club].GetTopFifteenTeamRating(Club.BestFifteen));

    /// <summary>Makes the matches: each club meets all others, with two matches a day.</summary>
    private List<Fixture> CreateTournamentFixtureList(DateTime start)
    {
        var clubs = tournamentTeamsList;
        (int Day, int One, int Two)[] matches = [(0, 0, 1), (0, 2, 3), (1, 0, 2), (1, 1, 3), (2, 0, 3), (2, 1, 2)];
        return
        [
            .. matches.Select(match =>
                PreSeason.CreateTournamentFixture(
                    hostCountry,
                    hostTeamStadium,
                    clubs[match.One],
                    clubs[match.Two],
                    start.AddDays(match.Day * FriendlyDateInterval)
                )
            ),
        ];
    }
}
