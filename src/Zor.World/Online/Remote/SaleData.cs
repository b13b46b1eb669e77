namespace Zor.World;

/// <summary>A sale of the store, as its window announces it.</summary>
public sealed class SaleData
{
    /// <summary>The key of its name.</summary>
    [TextFamily("iap-sale-", "creds", "descrip-default")]
    public string Header { get; set; } = "iap-sale-creds";

    /// <summary>The key of what there is to say.</summary>
    public string Description { get; set; } = "iap-sale-descrip-default";

    public bool SaleActive { get; set; }

    /// <summary>Whether the window says when it ends.</summary>
    public bool ShowTimer { get; set; } = true;

    /// <summary>The product that stands for all.</summary>
    public string ProductImage { get; set; } = "zor24_bundle_ultimate";

    /// <summary>The page of the shop to which it leads.</summary>
    public string ShopDestination { get; set; } = "Credits";
}
