using ME;

namespace Zor.World;

public partial class Game
{
    /// <summary>The home and the away side of the match that was prepared last.</summary>
    public Team[] g_tm { get; set; } = [new(), new()];

    /// <summary>The situation of a side in its match, from which its tactics are decided.</summary>
    public TacticInfo g_tacticinfo { get; set; } = new();

    /// <summary>The tactics that are being decided.</summary>
    public TacticAction g_tacticaction { get; set; } = new();

    /// <summary>What both sides did in the quick match that was played last.</summary>
    public EngineQuick_TmStats[] g_eq_tmstats { get; } = [new(), new()];
}
