namespace Zor.World;

/// <summary>What the prizes for the best player and the best keeper of the world have in common.</summary>
/// <remarks>
/// The matches of the greatest continental competition decide. If too few of them were played, the winners are drawn among Europe's stars.
/// </remarks>
internal static class WorldAward
{
    /// <summary>How many players are chosen: the winner, the second and the third.</summary>
    public const int Places = 3;

    private const int MainCompetition = 0;

    public static bool IsSetInEurope =>
        Game.GetInstance().ChosenCountries is [var first, ..] && CountryData.GetContinent(first) == (int)Continent.Europe;

    /// <summary>All players of the clubs that have reached the group stage of that competition.</summary>
    public static List<PlayerData> Contestants =>
        Game.GetInstance().g_competitions.TryGetValue(MainCompetition, out var competition) ? competition.BuildAllPlayersList() : [];

    public static bool IsKeeper(PlayerData player) => ((PlayerPosition)player.Position & PlayerPosition.GK) != 0;

    /// <summary>A player's counters in that competition; null if he has not played often enough.</summary>
    public static StatContainer? SeasonOf(PlayerData player, int requiredGames) =>
        player.ClubId > 0
        && player.HasCareerStats
        && player.CareerStats.GetCurrentContinentalStats(MainCompetition) is { } stats
        && stats.TotalAppearances >= requiredGames
            ? stats
            : null;

    /// <summary>
    /// Gives the prize to the first player of the list, and second and third place to the next two. With fewer than three players nobody
    /// wins.
    /// </summary>
    public static void Give(AwardType winner, AwardType runnerUp, IReadOnlyList<PlayerData> best)
    {
        if (best.Count < Places)
            return;
        foreach (var (place, player) in best.Take(Places).Index())
            player.AddAward(place == 0 ? winner : runnerUp, 0, 0, 0);
    }

    /// <summary>Draws three players from the top divisions of Europe.</summary>
    /// <param name="threshold">The rating that the players need. It is lowered until enough of them have it.</param>
    public static List<PlayerData> Draw(Predicate<PlayerData> fits, int threshold, int enough)
    {
        var players = Game.GetInstance()
            .g_CountryData.Where(country => country.Value.ContinentId == (int)Continent.Europe)
            .SelectMany(country => Association.GetTopDivisionClubs(country.Key))
            .SelectMany(club => Club.GetPlayers(club).playerData)
            .Where(player => fits(player))
            .Select(player => (Player: player, Rating: player.GetRating()))
            .ToList();
        while (threshold > 0 && players.Count(entry => entry.Rating >= threshold) < enough)
            threshold--;
        var pool = players.Where(entry => entry.Rating >= threshold).Select(entry => entry.Player).ToList();
        var drawn = new List<PlayerData>();
        while (drawn.Count < Places && pool.Count > 0)
        {
            int at = Game.GetInstance().Random.GetRand(pool.Count - 1);
            drawn.Add(pool[at]);
            pool.RemoveAt(at);
        }
        return drawn;
    }
}
