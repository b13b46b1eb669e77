namespace Zor.World;

/// <summary>What the shop asks of clubs to set its prices.</summary>
[Pending(
    "The shop: only the ratings by which it will set prices. Until it is there, agents take no fee for bids, and nobody can be bought at once."
)]
public static class Shop
{
    private const int DearestYouth = 88;

    /// <summary>Today's rating of the players who were last rated best.</summary>
    public static float AverageTeamRatingForShopPricesOfClub(short clubId, int players) =>
        Game.GetInstance()
            .g_ClubData[clubId]
            .squad.playerData.OrderByDescending(player => player.RatingQuick)
            .Take(players)
            .Select(player => (float)player.GetRating())
            .DefaultIfEmpty()
            .Average();

    public static float AverageTeamRatingForShopPricesYouth(int players) =>
        Game.CurrentUserClub is { } user ? Math.Min(AverageTeamRatingForShopPricesOfClub(user.ClubID, players), DearestYouth) : 0;
}
