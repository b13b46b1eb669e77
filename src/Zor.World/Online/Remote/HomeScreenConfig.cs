namespace Zor.World;

/// <summary>What the first page of the shop shows.</summary>
public sealed class HomeScreenConfig
{
    public List<HomeSlotConfig> Slots { get; set; } = [];
}
