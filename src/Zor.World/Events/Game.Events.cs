namespace Zor.World;

public partial class Game
{
    public EventSystemController eventSystemController { get; set; } = new();

    /// <summary>What players have asked the user in the last month, and what they still want to ask him.</summary>
    public List<EventDebugData> EventHistory { get; set; } = [];

    /// <summary>The wording that was used last, by the <see cref="MessageID"/> of a template with several.</summary>
    public OrderedDictionary<int, int> LastWordings { get; set; } = [];

    /// <summary>What decision events still have in store for the squad.</summary>
    public List<RandEvReaction> g_futureRespQueue { get; } = [];
}
