namespace Zor.World;

/// <summary>Something that the user has bought: a special offer, or a product of a store.</summary>
public sealed class PurchasedShopItem
{
    /// <summary>Milliseconds since 1970.</summary>
    public long PurchaseDate { get; set; }

    public string PurchasedItemID { get; set; } = "";

    /// <summary>The price in money; 0 when it was paid with credits.</summary>
    public double RealWorldValue { get; set; }
}
