namespace Zor.World;

/// <summary>What saves the user's own club when its time is up: money for credits, enough to pay what it owes.</summary>
/// <param name="Cost">In credits.</param>
/// <param name="Amount">What the club receives.</param>
public sealed record ClubRescue(int Cost, double Amount)
{
    /// <summary>How many packs of money are considered, from the smallest: the larger ones are never needed.</summary>
    private const int Packs = 5;

    /// <summary>Takes the smallest pack that is worth more than the debt, and adds half of its worth.</summary>
    public static ClubRescue Offer()
    {
        double debt = -Game.GetInstance().CurrentManagedClub.Balance;
        var packs = CustomerDataController.CustomerDataHolder.Metadata.InGameItems.Cash.Values.Take(Packs).ToList();
        var pack = packs.Find(pack => Shop.GetCashAmount(pack.Cash) > debt) ?? packs[^1];
        // The last pack may be small beside the debt of a small club, which has to live on something afterwards.
        return new ClubRescue(
            pack.Cost,
            Math.Max(Shop.GetCashAmount(pack.Cash + pack.Cash / 2), Math.Ceiling(debt) + Shop.GetCashAmount(pack.Cash / 2))
        );
    }

    /// <summary>Pays the credits, so that the career goes on.</summary>
    public void Buy() =>
        CustomerDataController.ConsumeItem(
            0,
            Cost,
            "CAC_GAME_OVER_SAVE",
            () =>
            {
                AnalyticsController.LogEvent("gameContinue");
                Shop.BookCashInjection(Amount);
            }
        );
}
