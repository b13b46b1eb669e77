namespace Zor.World;

/// <summary>What a page of the shop shows, in this order.</summary>
public sealed class ShopScreenConfig
{
    public ShopScreenConfig() { }

    internal ShopScreenConfig(params (string ProductID, string ExtraAmount, string InfoBanner)[] items) =>
        Items = [
            .. items.Select(item => new ShopScreenItem
            {
                ProductID = item.ProductID,
                ExtraAmount = item.ExtraAmount,
                InfoBanner = item.InfoBanner,
            }),
        ];

    public List<ShopScreenItem> Items { get; set; } = [];
}
