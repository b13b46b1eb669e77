namespace Zor.World;

public partial class Game
{
    /// <summary>Which events have begun in this career; every save carries the list.</summary>
    public List<EventDebugData> EventHistory { get; set; } = [];
}
