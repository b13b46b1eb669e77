namespace Zor.World;

/// <remarks>What the user has bought in a store for money.</remarks>
public static partial class CustomerDataController
{
    /// <summary>Books what was paid in a store. Each order counts once, however often the store names it.</summary>
    /// <returns>What was in it; null for an order that has been booked before.</returns>
    public static StoreProduct? BookPurchase(string productID, string orderID)
    {
        if (User.BookedPurchases.Contains(orderID) || ShopProducts.Find(productID) is not { } product)
            return null;
        User.BookedPurchases.Add(orderID);
        User.PurchasedShopItems.Add(
            new PurchasedShopItem
            {
                PurchaseDate = ServerTime.ToTimestamp(),
                PurchasedItemID = productID,
                RealWorldValue = product.Price,
            }
        );
        if (product.Credits > 0)
            AddCredits(product.Credits, productID);
        if (product.Boosts > 0)
            AddBoosts(product.Boosts);
        Save.AddSlots(product.SaveSlots);
        User.Looks.AddRange(product.Looks.Except(User.Looks).ToList());
        User.IsAdFree |= product.Type is ProductType.AdFree or ProductType.VIP;
        User.VIP |= product.Type == ProductType.VIP;
        UserManagerProfileData.SaveUserManagerProfile();
        AnalyticsController.TrackPurchasesEvent(productID);
        if (product.Type == ProductType.VIP && Game.CurrentUserClub != null)
            Facilities.PurchasedVIP();
        return product;
    }

    /// <summary>What was paid in a store in the last days.</summary>
    public static double GetMoneySpentInPastTime(int days)
    {
        long since = ServerTime.AddDays(-days).ToTimestamp();
        return User.PurchasedShopItems.Where(item => item.PurchaseDate >= since).Sum(item => item.RealWorldValue);
    }
}
