namespace Zor.World;

/// <summary>
/// One bundle that costs less today. The user can buy it once. For a day there is an offer, then for two days none, and then another one.
/// </summary>
/// <param name="Header">The text key of its name.</param>
/// <param name="ProductID">The bundle. To buy it at this price, use <see cref="OfferID"/>.</param>
/// <param name="End">When the offer ends, by the account's clock.</param>
public sealed record SpecialOffer(TextKey Header, string ProductID, ZorBundle Bundle, int Percent, DateTime End)
{
    public const string Ending = "_offer";

    private static readonly TextKey Daily = "offer-of-the-day";

    private const int Step = 5;
    private const int DaysBetween = 3;

    /// <summary>In how many days the next offer begins.</summary>
    public static int DaysToNext => DaysBetween - Day % DaysBetween;

    /// <summary>How many days old the account is.</summary>
    private static int Day =>
        Math.Max(
            0,
            (
                CustomerDataController.ServerTime.Date
                - CustomerDataController.ToDateTime(CustomerDataController.CustomerDataHolder.Userdata.RegistrationDate).Date
            ).Days
        );

    /// <summary>Today's offer; null on a day without one, and once the user has bought it.</summary>
    public static SpecialOffer? Current
    {
        get
        {
            var prices = CustomerDataController.CustomerDataHolder.Metadata;
            var today = CustomerDataController.ServerTime.Date;
            var bundles = prices.InGameItems.Bundles;
            if (bundles.Count == 0 || Day % DaysBetween != 0 || CustomerDataController.HasTakenOfferOf(today))
                return null;
            var (id, bundle) = bundles.GetAt(Day / DaysBetween % bundles.Count);
            return new SpecialOffer(Daily, id, bundle, prices.DailyOfferPercent, today.AddDays(1));
        }
    }

    /// <summary>The reduced price of a bundle, as today's offer or in a sale; null when it has none.</summary>
    public static SpecialOffer? Of(string productID)
    {
        if (Current is { } today && today.ProductID == productID)
            return today;
        var prices = CustomerDataController.CustomerDataHolder.Metadata;
        return RemoteConfig.Now.IsOnSale(productID, null) && prices.InGameItems.Bundles.TryGetValue(productID, out var bundle)
            ? new SpecialOffer("sale", productID, bundle, prices.DailyOfferPercent, RemoteConfig.Now.SaleEnd)
            : null;
    }

    /// <summary>Whether it belongs to a sale, and is not just the offer of the day.</summary>
    public bool IsSale => Header != Daily;

    public string OfferID => ProductID + Ending;

    public int Cost => (int)Math.Round(Bundle.Cost * (100 - Percent) / 100.0 / Step) * Step;
}
