namespace Zor.World;

/// <summary>The best goalkeeper of the world.</summary>
public static class WorldGoalKeeperOfTheYear
{
    private const int RequiredGames = 5;
    private const int RatingOfStars = 91;
    private const int LowestRating = 60;
    private const int Stars = 6;

    public static void Calculate()
    {
        var best = WorldAward.IsSetInEurope ? ByMatches() : [];
        WorldAward.Give(
            AwardType.WorldGKYear,
            AwardType.WorldGKYearRunnerUp,
            best.Count >= WorldAward.Places ? best : WorldAward.Draw(WorldAward.IsKeeper, RatingOfStars, Stars)
        );
    }

    /// <summary>
    /// The candidates in order. At first only top-rated goalkeepers are considered; the required rating falls until three of them have
    /// played enough.
    /// </summary>
    private static List<PlayerData> ByMatches()
    {
        var keepers = WorldAward
            .Contestants.Where(WorldAward.IsKeeper)
            .Select(player => (Player: player, Rating: player.GetRating(), Season: WorldAward.SeasonOf(player, RequiredGames)))
            .ToList();
        int rating = RatingOfStars;
        while (rating > LowestRating && keepers.Count(keeper => keeper.Rating >= rating && keeper.Season != null) < WorldAward.Places)
            rating--;
        var circle = keepers.Where(keeper => keeper.Rating >= rating).ToList();
        // Goalkeepers who have not played enough come last.
        return
        [
            .. circle
                .OrderByDescending(keeper => keeper.Season != null)
                .ThenByDescending(keeper => keeper.Season?.GetAveragePerformance(ePlayerPosition.Goalkeeper) ?? 0)
                .Select(keeper => keeper.Player),
        ];
    }
}
