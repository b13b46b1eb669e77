namespace Zor.World;

public partial class Game
{
    public EventSystemController eventSystemController { get; set; } = new();

    /// <summary>Which events have begun in this career; every save carries the list.</summary>
    public List<EventDebugData> EventHistory { get; set; } = [];
}
