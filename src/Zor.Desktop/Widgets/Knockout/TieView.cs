namespace Zor.Desktop;

/// <summary>What widgets show of a tie in a knockout competition. The club that plays at home first stands above the other.</summary>
public sealed record TieView
{
    /// <summary>The upper club; null until it is known.</summary>
    public ClubLook? Upper { get; init; }

    public ClubLook? Lower { get; init; }

    /// <summary>The goals in all matches of the tie so far; null before the first one.</summary>
    public MatchScore? Score { get; init; }

    public MatchScore? ShootOut { get; init; }

    /// <summary>The result or the day of each match, seen from the upper club. Empty if a single match decides the tie.</summary>
    public string Legs { get; init; } = "";

    /// <summary>The winner; null while the tie is not decided.</summary>
    public ClubLook? Winner { get; init; }

    public bool IsOwn { get; init; }
}
