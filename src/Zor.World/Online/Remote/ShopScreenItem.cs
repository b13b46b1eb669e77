namespace Zor.World;

/// <summary>One place on a page of the shop.</summary>
public sealed class ShopScreenItem
{
    /// <summary>In place of a product: who is in the spotlight.</summary>
    public const string Spotlight = "Spotlight";

    /// <summary>In place of a product: the bundle that costs less today.</summary>
    public const string SpecialOfferBundle = "SpecialOfferBundle";

    public string ProductID { get; set; } = "";

    /// <summary>The product whose picture it shows; its own if empty.</summary>
    public string Image { get; set; } = "";

    /// <summary>How much more there is in it, such as "20%".</summary>
    public string ExtraAmount { get; set; } = "";

    /// <summary>The key of a word that stands on it.</summary>
    public string InfoBanner { get; set; } = "";
}
