using System.Globalization;

namespace Zor.World;

/// <summary>The user foretells some matches of his league's next day. All of them right bring credits, else nothing.</summary>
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

    /// <summary>The matches to foretell: those of the next day on which others of the user's league meet, the closest first.</summary>
    public static List<Fixture> NextFixtures()
    {
        if (Game.CurrentUserClubData is not { } club)
            return [];
        var now = Game.GetInstance().CurrentDate;
        var day = LeagueFixtures()
            .Where(fixture => !fixture.IsPlayed && fixture.TeamsInitialised && !fixture.IsForClub(club.ID) && fixture.Time.Date > now.Date)
            .GroupBy(fixture => fixture.Time.Date)
            .OrderBy(matches => matches.Key)
            .FirstOrDefault(matches => matches.Count() >= FewestFixtures);
        return day == null ? [] : [.. day.OrderBy(Difference).Take(MostFixtures)];

        static int Difference(Fixture fixture) =>
            Math.Abs(Game.clubData(fixture.HomeTeamID)!.AverageRating - Game.clubData(fixture.AwayTeamID)!.AverageRating);
    }

    /// <summary>The matches that were foretold. Those of a past season are gone.</summary>
    public static List<Fixture> FixturesOf(MatchdayPredictions made)
    {
        var found = LeagueFixtures()
            .Where(fixture => DayOf(fixture.Time) >= made.Matchday && made.Matches.ContainsKey(KeyOf(fixture)))
            .DistinctBy(KeyOf)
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

    public static string KeyOf(Fixture fixture) => $"{fixture.HomeTeamID}-{fixture.AwayTeamID}";

    private static int DayOf(DateTime time) =>
        int.Parse(time.ToString("yyyyMMdd", CultureInfo.InvariantCulture), CultureInfo.InvariantCulture);

    private static IEnumerable<Fixture> LeagueFixtures() =>
        Game.GetInstance().g_season.Schedule.FixturesOfLeague(Game.CurrentUserClubData!.LeagueID);
}
