namespace Zor.World;

/// <summary>Turns the expected table of a league into what a board expects.</summary>
public static class ClubAmbition
{
    public const double LeaguePercentOfTopClubs = 0.4;
    public const double LeaguePercentOfMidToTopClubs = 0.6;
    public const double LeaguePercentOfLowToTopClubs = 0.8;
    public const int NumLeagueTitleChallengers = 3;

    /// <summary>Clubs whose ratings differ by no more than this count as equally good.</summary>
    private const int AsGoodWithin = 1;

    /// <summary>
    /// The best place that a club could reach by its strength: right below the last club that is better; 0 for a club that is not in the
    /// expected table. No board asks for it, because clubs that are as good would all have to share it.
    /// </summary>
    public static int GetBestPlaceInReach(short clubID)
    {
        var table = Standings(clubID);
        int own = table.FindIndex(entry => entry.ClubID == clubID);
        if (own < 0)
            return 0;
        int better = table.FindLastIndex(own, entry => entry.Rating > table[own].Rating);
        return better < 0 ? own + 1 : better + 2;
    }

    /// <summary>The place that a board can fairly ask for.</summary>
    public static int GetFairLeaguePosition(Club club)
    {
        int predicted = club.PredictedLeaguePosition + 1;
        var table = Standings(club.ID);
        return table.Find(entry => entry.ClubID == club.ID)?.Rating is { } own
            ? GetFairLeaguePosition(predicted, own, table.ConvertAll(entry => (int)entry.Rating))
            : predicted;
    }

    /// <summary>
    /// The place that a board can fairly ask for. When several clubs are about as good as its own, it asks for the middle of their places.
    /// </summary>
    /// <param name="predicted">The place that the club's rating promises.</param>
    /// <param name="ratings">The ratings of all clubs of the league.</param>
    public static int GetFairLeaguePosition(int predicted, int own, IReadOnlyCollection<int> ratings)
    {
        int better = ratings.Count(rating => rating > own + AsGoodWithin);
        int asGood = ratings.Count(rating => Math.Abs(rating - own) <= AsGoodWithin);
        return Math.Max(predicted, better + (asGood + 1) / 2);
    }

    /// <summary>The worst place that will do for a board: the one that it has in mind, but never one of the last.</summary>
    public static int GetPlaceThatWillDo(int expectedLeaguePos, int clubs) =>
        Math.Min(expectedLeaguePos, (int)Math.Ceiling(LeaguePercentOfLowToTopClubs * clubs));

    /// <summary>What a place in the expected table means for a season.</summary>
    internal static SeasonObjective ObjectiveOf(int place, int clubs)
    {
        if (place <= NumLeagueTitleChallengers)
            return SeasonObjective.ChallengeForTitle;
        if (place <= Math.Ceiling(LeaguePercentOfTopClubs * clubs))
            return SeasonObjective.Playoffs;
        if (place <= Math.Ceiling(LeaguePercentOfMidToTopClubs * clubs))
            return SeasonObjective.TopHalfTable;
        return place <= Math.Ceiling(LeaguePercentOfLowToTopClubs * clubs) ? SeasonObjective.MidTable : SeasonObjective.BattleRelegation;
    }

    /// <summary>
    /// The expectation in words; several objectives share the same words. Below the top division, a board that could hope for the title
    /// asks for promotion.
    /// </summary>
    public static string GetExpectedLeagueObjective(LeagueData league, int expectedLeaguePos) =>
        Translation.GetText(
            ObjectiveOf(expectedLeaguePos, league.NumTeams) switch
            {
                SeasonObjective.ChallengeForTitle when league.PlacesThatLeadUp > 0 => "club-obj-promoted",
                SeasonObjective.ChallengeForTitle => "objective-title-challenge",
                SeasonObjective.Playoffs => "objective-top-half",
                SeasonObjective.BattleRelegation => "objective-avoid-relegation",
                _ => "objective-mid-table",
            }
        );

    /// <summary>
    /// The same for somebody who has yet to sign, with the place that the board has in mind. One that dreams of the title or fears the
    /// bottom has none.
    /// </summary>
    public static string GetExpectationWithPlace(LeagueData league, int expectedLeaguePos)
    {
        string hopes = GetExpectedLeagueObjective(league, expectedLeaguePos),
            place = expectedLeaguePos.ToString(AppState.Culture);
        return ObjectiveOf(expectedLeaguePos, league.NumTeams) switch
        {
            SeasonObjective.ChallengeForTitle or SeasonObjective.BattleRelegation => hopes,
            // A place so high says more than "the top half".
            SeasonObjective.Playoffs => Translation.GetText("club-obj-top-num", ("number", place)),
            _ => Translation.GetText("objective-with-place", ("Objective", hopes), ("Number", place)),
        };
    }

    /// <summary>The expected table of a club's league, the best first.</summary>
    internal static List<ClubRating> Standings(short clubId) =>
        Helpers.GetLeagueFromSeason(Club.GetLeagueDataId(clubId))?.PredictedStandings ?? [];
}
