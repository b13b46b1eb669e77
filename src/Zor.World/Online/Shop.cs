namespace Zor.World;

/// <summary>Credits and boosts that users spend on their club.</summary>
public static class Shop
{
    private const int YouthSpotlightCapRating = 88;
    private const int CashStep = 1_000,
        LargeCashStep = 250_000;

    /// <summary>Scales a sum to the strength of the user's club.</summary>
    public static double GetCashAmount(long cash)
    {
        int rating = (int)AverageTeamRatingForShopPricesOfClub(Game.GetInstance().CurrentManagedClub.ClubID, Club.BestFifteen);
        float raw = MathF.Pow((rating + 1) / 100f, 15) * cash;
        int step = raw < LargeCashStep ? CashStep : LargeCashStep;
        return MathF.Round(raw / step) * (double)step;
    }

    /// <summary>Buys club money for credits.</summary>
    public static void GiveCashInjection(ZorCash pack, Action<double> received) =>
        CustomerDataController.ConsumeItem(
            0,
            pack.Cost,
            "cashInjection",
            () =>
            {
                double amount = GetCashAmount(pack.Cash);
                BookCashInjection(amount);
                received(amount);
            }
        );

    /// <summary>Adds money from the shop to the club's balance, with its own line in the books.</summary>
    public static void BookCashInjection(double amount)
    {
        var club = Game.GetInstance().CurrentManagedClub;
        club.Balance += amount;
        club.BalanceSheet[club.CurrentBalanceSheet].CashInjection += amount;
        Game.GetInstance().CaCGameOverManager.TakeMoney();
        // The account remembers the purchase until the career is saved, so the save can wait.
        Game.GetInstance().App.SaveNextContinue = true;
    }

    /// <summary>The average rating of a club's best players: the cached rating chooses them, today's rating counts.</summary>
    public static float AverageTeamRatingForShopPricesOfClub(short clubId, int players) =>
        Game.GetInstance()
            .g_ClubData[clubId]
            .squad.playerData.OrderByDescending(player => player.RatingQuick)
            .Take(players)
            .Select(player => (float)player.GetRating())
            .DefaultIfEmpty()
            .Average();

    public static float AverageTeamRatingForShopPricesYouth(int players) =>
        Game.CurrentUserClub is { } user
            ? Math.Min(AverageTeamRatingForShopPricesOfClub(user.ClubID, players), YouthSpotlightCapRating)
            : 0;
}
