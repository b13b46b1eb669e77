using ME;

namespace Zor.World;

/// <summary>A player's action, as it is drawn on the pitch. The home side defends the negative end in both halves.</summary>
/// <param name="to">The end of the action; null for an action in one place.</param>
/// <param name="card">For fouls.</param>
/// <param name="source">The event that the mark stands for.</param>
public readonly record struct StatsMark(
    StatsKind kind,
    int player,
    v3d from,
    v3d? to = null,
    IncidentType card = IncidentType.None,
    MatchEvent? source = null
);
