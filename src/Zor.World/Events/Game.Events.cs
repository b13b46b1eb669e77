namespace Zor.World;

public partial class Game
{
    public EventSystemController eventSystemController { get; set; } = new();

    /// <summary>The questions that players have asked lately, and those that they still want to ask.</summary>
    public List<EventDebugData> EventHistory { get; set; } = [];

    /// <summary>When each text was last used, by its key, so that other wordings of the same message get their turn.</summary>
    public OrderedDictionary<string, DateTime> LastSaid { get; set; } = [];

    /// <summary>Effects of events on the squad that are still to come.</summary>
    public List<RandEvReaction> g_futureRespQueue { get; } = [];
}
