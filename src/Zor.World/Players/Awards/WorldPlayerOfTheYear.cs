namespace Zor.World;

/// <summary>The best player of the world.</summary>
public static class WorldPlayerOfTheYear
{
    private const int RequiredGames = 6;
    private const int RatingOfStars = 93;
    private const int Stars = 8;

    public static void Calculate()
    {
        var best = WorldAward.IsSetInEurope ? ByMatches() : [];
        WorldAward.Give(
            AwardType.WorldPlayerYear,
            AwardType.WorldPlayerYearRunnerUp,
            best.Count >= WorldAward.Places ? best : WorldAward.Draw(player => !WorldAward.IsKeeper(player), RatingOfStars, Stars)
        );
    }

    /// <summary>
    /// The candidates in order. Players of the top 50 come first, so that a few good matches do not make an average player the best of the
    /// world.
    /// </summary>
    private static List<PlayerData> ByMatches()
    {
        var stars = Top50Players.GetTop50Players().ToHashSet();
        return
        [
            .. WorldAward
                .Contestants.Select(player => (Player: player, Season: WorldAward.SeasonOf(player, RequiredGames)))
                .Where(candidate => candidate.Season != null)
                .OrderByDescending(candidate => stars.Contains(candidate.Player.Id))
                .ThenByDescending(candidate => candidate.Season!.GetAveragePerformance(candidate.Player.PrimaryRole))
                .Select(candidate => candidate.Player),
        ];
    }
}
