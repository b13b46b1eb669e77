namespace Zor.World;

public partial class Game
{
    public EventSystemController eventSystemController { get; set; } = new();

    /// <summary>What players have asked the user in the last month, and what they still want to ask him.</summary>
    public List<EventDebugData> EventHistory { get; set; } = [];

    /// <summary>When a text that stands among others for the same was last used, by its key.</summary>
    public OrderedDictionary<string, DateTime> LastSaid { get; set; } = [];

    /// <summary>What decision events still have in store for the squad.</summary>
    public List<RandEvReaction> g_futureRespQueue { get; } = [];
}
