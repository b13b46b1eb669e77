namespace Zor.World;

/// <summary>A sale of the store, as its window announces it.</summary>
public sealed class SaleData
{
    /// <summary>The text key of its name.</summary>
    [TextFamily("iap-sale-", "creds", "descrip-default")]
    public string Header { get; set; } = "iap-sale-creds";

    /// <summary>The text key of its description.</summary>
    public string Description { get; set; } = "iap-sale-descrip-default";

    public bool SaleActive { get; set; }

    /// <summary>Whether the window shows when the sale ends.</summary>
    public bool ShowTimer { get; set; } = true;

    /// <summary>The product whose picture is shown.</summary>
    public string ProductImage { get; set; } = "zor24_bundle_ultimate";

    /// <summary>The page of the shop that the window leads to.</summary>
    public string ShopDestination { get; set; } = "Credits";
}
