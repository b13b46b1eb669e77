namespace Zor.World;

/// <summary>A special offer that the user has taken.</summary>
public sealed class PurchasedShopItem
{
    /// <summary>Milliseconds since 1970.</summary>
    public long PurchaseDate { get; set; }

    public string PurchasedItemID { get; set; } = "";
}
