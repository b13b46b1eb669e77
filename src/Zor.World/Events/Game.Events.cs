namespace Zor.World;

public partial class Game
{
    public EventSystemController eventSystemController { get; set; } = new();

    /// <summary>Which events have begun in this career; every save carries the list.</summary>
    public List<EventDebugData> EventHistory { get; set; } = [];

    /// <summary>What decision events still have in store for the squad.</summary>
    public List<RandEvReaction> g_futureRespQueue { get; } = [];
}
