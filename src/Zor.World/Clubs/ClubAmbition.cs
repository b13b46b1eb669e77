namespace Zor.World;

/// <summary>Turns the expected table of a league into what a board expects.</summary>
public static class ClubAmbition
{
    public const double LeaguePercentOfTopClubs = 0.4;
    public const double LeaguePercentOfMidToTopClubs = 0.6;
    public const double LeaguePercentOfLowToTopClubs = 0.8;
    public const int NumLeagueTitleChallengers = 3;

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

    /// <summary>The expected table of a club's league, the best first.</summary>
    internal static List<ClubRating> Standings(short clubId) =>
        Helpers.GetLeagueFromSeason(Club.GetLeagueDataId(clubId))?.PredictedStandings ?? [];
}
