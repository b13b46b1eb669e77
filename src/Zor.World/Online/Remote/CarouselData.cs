namespace Zor.World;

/// <summary>Contents that are shown in turn in one place of the shop.</summary>
public sealed class CarouselData
{
    public CarouselData() { }

    internal CarouselData(int seconds, params string[] products) =>
        (SkipDurationSeconds, Items) = (seconds, [.. products.Select(id => new ShopScreenItem { ProductID = id })]);

    public List<ShopScreenItem> Items { get; set; } = [];

    public int SkipDurationSeconds { get; set; }
}
