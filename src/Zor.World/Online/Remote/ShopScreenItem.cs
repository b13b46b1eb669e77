namespace Zor.World;

/// <summary>One place on a page of the shop.</summary>
public sealed class ShopScreenItem
{
    /// <summary>Shows the spotlight's players in place of a product.</summary>
    public const string Spotlight = "Spotlight";

    /// <summary>Shows today's cheaper bundle in place of a product.</summary>
    public const string SpecialOfferBundle = "SpecialOfferBundle";

    public string ProductID { get; set; } = "";

    /// <summary>The product whose picture is shown; empty for its own.</summary>
    public string Image { get; set; } = "";

    /// <summary>How much more it contains than usual, such as "20%".</summary>
    public string ExtraAmount { get; set; } = "";

    /// <summary>The text key of a word that is written on it.</summary>
    public string InfoBanner { get; set; } = "";
}
