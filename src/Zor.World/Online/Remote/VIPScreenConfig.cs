namespace Zor.World;

/// <summary>The editions of the game that are sold.</summary>
public sealed class VIPScreenConfig
{
    public List<ShopScreenItem> VIPItems { get; set; } =
    [new() { ProductID = "zor24_vip_bronze" }, new() { ProductID = "zor24_vip_silver" }, new() { ProductID = "zor24_vip_gold" }];
}
