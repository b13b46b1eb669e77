namespace Zor.World;

/// <summary>The page with badges and kits: one of each country, and all of them together.</summary>
public sealed class ClubStoreScreenLayout
{
    /// <summary>All of them together.</summary>
    public string BundlePanelProductID { get; set; } = "zor23_kits_internationalbundle";

    public bool BundleOnSale { get; set; } = true;

    public List<ClubStoreItem> Items { get; set; } =
    [
        .. new[] { "norhaven", "kessara", "solmere", "tamorra", "ilvane", "brevonia", "ombria", "quellaria" }.Select(
            country => new ClubStoreItem { ProductID = $"zor23_kits_{country}" }
        ),
    ];

    public bool IsOnSale(string productID) =>
        productID == BundlePanelProductID ? BundleOnSale : Items.Exists(item => item.ProductID == productID && item.OnSale);
}
