namespace Zor.World;

/// <summary>One place on the first page of the shop, in which several things can take turns.</summary>
public sealed class HomeSlotConfig
{
    public HomeSlotConfig() { }

    internal HomeSlotConfig(string productID) => Items = [new ShopScreenItem { ProductID = productID }];

    /// <summary>How many seconds each of them is shown.</summary>
    public int DisplayInterval { get; set; } = 3;

    public List<ShopScreenItem> Items { get; set; } = [];
}
