namespace Zor.World;

/// <summary>Statistics by club and competition, in the order in which they began.</summary>
public partial class StatContainerList
{
    public List<StatContainer> AllStats { get; set; } = [];
}
