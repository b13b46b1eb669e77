using System.Globalization;

namespace Zor.World;

/// <summary>The user foretells the next match day of his league or of a tournament of national teams. All of it right brings credits, else nothing.</summary>
public static class PredictorController
{
    public const int MostFixtures = 4;

    private const int FewestFixtures = 3;

    /// <summary>What was foretold last in this career.</summary>
    public static MatchdayPredictions? Latest =>
        CustomerDataController.CustomerDataHolder.Userdata.Predictions.FindLast(made => made.SaveUid == Save.saveUID);

    public static MatchdayState State
    {
        get
        {
            if (Latest is { Claimed: false } made && FixturesOf(made) is { Count: > 0 } fixtures)
            {
                if (IsRight(made))
                    return MatchdayState.CanClaim;
                // A match that was moved is waited for, unless all is lost anyway.
                if (
                    fixtures.TrueForAll(fixture => !fixture.IsPlayed || GetFixtureResult(fixture) == made.Matches[KeyOf(fixture)])
                    && fixtures.Exists(fixture => !fixture.IsPlayed)
                )
                    return MatchdayState.PredictedAwaitingResults;
            }
            return NextFixtures().Count > 0 ? MatchdayState.CanPredict : MatchdayState.NothingToPredict;
        }
    }

    /// <summary>The matches to foretell: those of the next day on which others meet, the closest first.</summary>
    public static List<Fixture> NextFixtures() =>
        Days(TournamentFixtures(), 1)
            .Concat(Days(LeagueFixtures(), FewestFixtures))
            .MinBy(matches => matches[0].Time.Date)
            ?.OrderBy(Difference)
            .Take(MostFixtures)
            .ToList()
        ?? [];

    /// <summary>The matches that were foretold, in the order in which they were asked for. Those of a past season are gone.</summary>
    public static List<Fixture> FixturesOf(MatchdayPredictions made)
    {
        var found = TournamentFixtures()
            .Concat(LeagueFixtures())
            .Where(fixture => DayOf(fixture.Time) >= made.Matchday && made.Matches.ContainsKey(KeyOf(fixture)))
            .DistinctBy(KeyOf)
            .OrderBy(fixture => made.Matches.IndexOf(KeyOf(fixture)))
            .ToList();
        return found.Count == made.Matches.Count ? found : [];
    }

    public static MatchResultType GetFixtureResult(Fixture fixture) =>
        !fixture.IsPlayed ? MatchResultType.None
        : fixture.homeActualScore == fixture.awayActualScore ? MatchResultType.Draw
        : fixture.homeActualScore > fixture.awayActualScore ? MatchResultType.Home
        : MatchResultType.Away;

    /// <summary>Whether every match has ended as foretold.</summary>
    public static bool IsRight(MatchdayPredictions made) =>
        FixturesOf(made) is { Count: > 0 } fixtures
        && fixtures.TrueForAll(fixture => GetFixtureResult(fixture) == made.Matches[KeyOf(fixture)]);

    /// <summary>How many matches have ended as foretold, once all are played.</summary>
    public static int? CountRight(MatchdayPredictions made) =>
        FixturesOf(made) is { Count: > 0 } fixtures && fixtures.TrueForAll(fixture => fixture.IsPlayed)
            ? fixtures.Count(fixture => GetFixtureResult(fixture) == made.Matches[KeyOf(fixture)])
            : null;

    /// <summary>Hands in what the user foretells. A match day is foretold once.</summary>
    public static void SubmitPredictions(IReadOnlyDictionary<Fixture, MatchResultType> results, Action<bool> handler)
    {
        var made = new MatchdayPredictions { Matchday = DayOf(results.Keys.Min(fixture => fixture.Time)), SaveUid = Save.saveUID };
        foreach (var (fixture, result) in results)
            made.Matches.Add(KeyOf(fixture), result);
        CustomerDataController.SendPredictions(made, handler);
    }

    /// <summary>Countries and clubs may have the same numbers.</summary>
    public static string KeyOf(Fixture fixture) =>
        fixture.IsInternationalMode ? $"N{fixture.HomeTeamID}-{fixture.AwayTeamID}" : $"{fixture.HomeTeamID}-{fixture.AwayTeamID}";

    public static bool CanEndInDraw(Fixture fixture) => !FixtureHelperFactory.GetFixtureHelper(fixture).IsTieBreakerRequired;

    private static int DayOf(DateTime time) =>
        int.Parse(time.ToString("yyyyMMdd", CultureInfo.InvariantCulture), CultureInfo.InvariantCulture);

    /// <summary>The first day to come on which enough of the matches are played, as a list of none or one.</summary>
    private static IEnumerable<List<Fixture>> Days(IEnumerable<Fixture> fixtures, int fewest)
    {
        var today = Game.GetInstance().CurrentDate.Date;
        return fixtures
            .Where(fixture => !fixture.IsPlayed && fixture.TeamsInitialised && !fixture.IsUserTeamInvolved && fixture.Time.Date > today)
            .GroupBy(fixture => fixture.Time.Date)
            .Where(day => day.Count() >= fewest)
            .OrderBy(day => day.Key)
            .Take(1)
            .Select(day => day.ToList());
    }

    private static int Difference(Fixture fixture) =>
        fixture.IsInternationalMode
            ? 0
            : Math.Abs(Game.clubData(fixture.HomeTeamID)!.AverageRating - Game.clubData(fixture.AwayTeamID)!.AverageRating);

    private static IEnumerable<Fixture> LeagueFixtures() =>
        Game.CurrentUserClubData is { } club ? Game.GetInstance().g_season.Schedule.FixturesOfLeague(club.LeagueID) : [];

    private static IEnumerable<Fixture> TournamentFixtures() =>
        Game.GetInstance().g_season.Schedule.Index.OfType(CompetitionType.International);
}
