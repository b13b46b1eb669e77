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

    private static List<PlayerData> ByMatches() =>
        [
            .. WorldAward
                .Contestants.Select(player => (Player: player, Season: WorldAward.SeasonOf(player, RequiredGames)))
                .Where(candidate => candidate.Season != null)
                .OrderByDescending(candidate => candidate.Season!.GetAveragePerformance(candidate.Player.PrimaryRole))
                .Select(candidate => candidate.Player),
        ];
}
