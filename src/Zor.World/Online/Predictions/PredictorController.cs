namespace Zor.World;

/// <summary>
/// Lets the user predict the next match day of his league or of a tournament of national teams. He gets credits only if every result is
/// right.
/// </summary>
public static class PredictorController
{
    public const int MostFixtures = 4;

    private const int FewestFixtures = 3;
    private const string NationalTeams = "N";

    /// <summary>
    /// By how many days a match can be put off at most. If the same clubs meet later than that, it is a match of the next season.
    /// </summary>
    private const int LongestDelay = 60;

    /// <summary>Whether the user can take a prize.</summary>
    public static bool HasPrize => Made.Any(HasWon);

    private static IEnumerable<MatchdayPredictions> Made =>
        CustomerDataController.CustomerDataHolder.Userdata.Predictions.Where(made => made.SaveUid == Save.saveUID);

    /// <summary>All match days of the season, the earliest first. The user predicts the closest matches of each.</summary>
    public static List<PredictorMatchday> GetMatchdays()
    {
        var foretold = Made.Select(made => (Fixtures: FixturesOf(made), Made: (MatchdayPredictions?)made))
            .Where(day => day.Fixtures.Count > 0)
            .ToList();
        var others = Days(TournamentFixtures(), 1)
            .Concat(Days(LeagueFixtures(), FewestFixtures))
            .DistinctBy(day => day[0].Time.Date)
            .Where(day => !foretold.Exists(known => known.Made!.Matchday == DayOf(day[0].Time)))
            .Select(day => (Fixtures: day.OrderBy(Difference).Take(MostFixtures).ToList(), Made: (MatchdayPredictions?)null));
        List<PredictorMatchday> days = [];
        foreach (var (fixtures, made) in foretold.Concat(others).OrderBy(day => day.Fixtures.Min(fixture => fixture.Time)))
            days.Add(new PredictorMatchday(fixtures, made, days.Count > 0 ? days[^1].Date : DateTime.MinValue));
        return days;
    }

    /// <summary>The match day that the user wants to see first: one with a prize, else the next, else the last.</summary>
    public static PredictorMatchday? ChooseMatchday(List<PredictorMatchday> days) =>
        days.Find(day => day.State == MatchdayState.CanClaim)
        ?? days.Find(day => day.Date > Game.GetInstance().CurrentDate.Date)
        ?? days.LastOrDefault();

    /// <summary>Whether all the predictions were right, and the prize has not been taken yet.</summary>
    public static bool HasWon(MatchdayPredictions made) =>
        !made.Claimed
        && FixturesOf(made) is { Count: > 0 } fixtures
        && new PredictorMatchday(fixtures, made, default).State == MatchdayState.CanClaim;

    public static MatchResultType GetFixtureResult(Fixture fixture) =>
        !fixture.IsPlayed ? MatchResultType.None
        : fixture.homeActualScore == fixture.awayActualScore ? MatchResultType.Draw
        : fixture.homeActualScore > fixture.awayActualScore ? MatchResultType.Home
        : MatchResultType.Away;

    /// <summary>Sends the user's predictions for a match day, which can be made once.</summary>
    public static void SubmitPredictions(IReadOnlyDictionary<Fixture, MatchResultType> results, Action<bool> handler)
    {
        var made = new MatchdayPredictions { Matchday = DayOf(results.Keys.Min(fixture => fixture.Time)), SaveUid = Save.saveUID };
        foreach (var (fixture, result) in results)
            made.Matches.Add(KeyOf(fixture), result);
        CustomerDataController.SendPredictions(made, handler);
    }

    /// <summary>The key of a match. The letter marks national teams, which can have the same ids as clubs.</summary>
    public static string KeyOf(Fixture fixture) =>
        $"{(fixture.IsInternationalMode ? NationalTeams : "")}{fixture.HomeTeamID}-{fixture.AwayTeamID}";

    public static bool CanEndInDraw(Fixture fixture) => !FixtureHelperFactory.GetFixtureHelper(fixture).IsTieBreakerRequired;

    private static int DayOf(DateTime time) => time.Year * 10000 + time.Month * 100 + time.Day;

    /// <summary>
    /// The predicted matches, in the order in which the user saw them, even if he has left their league since; empty for those of a past
    /// season.
    /// </summary>
    private static List<Fixture> FixturesOf(MatchdayPredictions made)
    {
        var day = new DateTime(made.Matchday / 10000, made.Matchday / 100 % 100, made.Matchday % 100);
        var found = made.Matches.Keys.Select(Find).OfType<Fixture>().ToList();
        return found.Count == made.Matches.Count ? found : [];

        Fixture? Find(string key)
        {
            bool isNational = key.StartsWith(NationalTeams, StringComparison.Ordinal);
            int home = int.Parse(key[(isNational ? NationalTeams.Length : 0)..key.IndexOf('-')], CultureInfo.InvariantCulture);
            var mode = isNational ? GameMode.International : GameMode.Club;
            return Game.GetInstance()
                .g_season.Schedule.Index.OfTeamBetween(home, mode, day, day.AddDays(LongestDelay).AddTicks(-1))
                .FirstOrDefault(fixture =>
                    (CompetitionType)fixture.competitiontype is CompetitionType.League or CompetitionType.International
                    && KeyOf(fixture) == key
                );
        }
    }

    /// <summary>The days with enough matches in which the user's team does not play.</summary>
    private static IEnumerable<List<Fixture>> Days(IEnumerable<Fixture> fixtures, int fewest) =>
        fixtures
            .Where(fixture => fixture.TeamsInitialised && !fixture.IsUserTeamInvolved)
            .GroupBy(fixture => fixture.Time.Date)
            .Where(day => day.Count() >= fewest)
            .Select(day => day.ToList());

    private static int Difference(Fixture fixture) =>
        fixture.IsInternationalMode
            ? 0
            : Math.Abs(Game.clubData(fixture.HomeTeamID)!.AverageRating - Game.clubData(fixture.AwayTeamID)!.AverageRating);

    private static IEnumerable<Fixture> LeagueFixtures() =>
        Game.CurrentUserClubData is { } club ? Game.GetInstance().g_season.Schedule.FixturesOfLeague(club.LeagueID) : [];

    private static IEnumerable<Fixture> TournamentFixtures() =>
        Game.GetInstance().g_season.Schedule.Index.OfType(CompetitionType.International);
}
