using ME;

namespace Zor.World;

/// <summary>Something that a player did, as it is drawn on the pitch. The home side defends the negative end in either half.</summary>
/// <param name="to">Nothing for what happened in one place.</param>
/// <param name="card">For fouls.</param>
/// <param name="source">What it was read from.</param>
public readonly record struct StatsMark(
    StatsKind kind,
    int player,
    v3d from,
    v3d? to = null,
    IncidentType card = IncidentType.None,
    MatchEvent? source = null
);
