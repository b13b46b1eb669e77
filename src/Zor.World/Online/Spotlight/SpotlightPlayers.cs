namespace Zor.World;

/// <summary>Chooses the players that the shop offers: around the strength of the user's club, and a star when there is one.</summary>
public static class SpotlightPlayers
{
    public const int NumberOfSpotlightPlayers = 4;
    public const byte SpotlightSpecialPlayerMinRating = 90;
    public const int MinSpotlightPoolSize = 40;

    /// <summary>
    /// Up to four players, the dearest first. The career's own random numbers are not used, so that looking at the shop changes nothing in
    /// it.
    /// </summary>
    /// <param name="seen">Players who are left out, unless there are hardly any others.</param>
    public static List<int> Generate(int rating, int minAge, int maxAge, Rand chance, List<int> seen)
    {
        var pool = GetSuitablePlayersList(rating, minAge, maxAge);
        if (pool.Count < seen.Count + NumberOfSpotlightPlayers)
            seen = [];
        pool.RemoveAll(seen.Contains);
        var chosen = new List<int>();
        int special = GenerateSpecialPlayerForSpotlight(minAge, maxAge, chance, seen);
        if (special > 0)
            chosen.Add(special);
        pool.Remove(special);
        while (chosen.Count < NumberOfSpotlightPlayers && pool.Count > 0)
        {
            int at = chance.Int(pool.Count);
            chosen.Add(pool[at]);
            pool.RemoveAt(at);
        }
        return [.. chosen.OrderByDescending(id => Player.GetCreditPlayerValue(Game.playerData(id).ValueForShop))];
    }

    /// <summary>The id of one of the year's most sought-after players, or 0.</summary>
    public static int GenerateSpecialPlayerForSpotlight(int minAge, int maxAge, Rand chance, List<int> seen)
    {
        var stars = TransfersController
            .GetInstance()
            .BigPlayers.PlayersList.List.Where(id =>
                !seen.Contains(id)
                && Game.playerData(id) is var player
                && IsBetween(player, minAge, maxAge)
                && player.IsPlayerSuitableForSpotlight(SpotlightSpecialPlayerMinRating)
            )
            .ToList();
        return stars.Count > 0 ? stars[chance.Int(stars.Count)] : 0;
    }

    /// <summary>All players who are good enough. If they are too few, the required rating falls point by point.</summary>
    public static List<int> GetSuitablePlayersList(int averageRating, int minAge, int maxAge)
    {
        var game = Game.GetInstance();
        var continental = GetContinentalClubs();
        var players = game
            .g_ClubData.Values.Where(club =>
                !club.IsUserManaged && (game.ChosenCountries.Contains(club.AssociationID) || continental.Contains(club.ID))
            )
            .SelectMany(club => club.squad.playerData)
            .Where(player => IsBetween(player, minAge, maxAge) && player.IsPlayerSuitableForSpotlight(0))
            .ToList();
        int threshold = averageRating;
        while (threshold > 0 && players.Count(player => player.CacheRating >= threshold) < MinSpotlightPoolSize)
            threshold--;
        return [.. players.Where(player => player.CacheRating >= threshold).Select(player => player.Id)];
    }

    /// <summary>All clubs that play in a competition between countries.</summary>
    public static HashSet<short> GetContinentalClubs() =>
        [.. Game.GetInstance().g_competitions.Values.SelectMany(competition => competition.ClubIDs)];

    private static bool IsBetween(PlayerData player, int minAge, int maxAge) => player.Age is var age && age >= minAge && age <= maxAge;
}
