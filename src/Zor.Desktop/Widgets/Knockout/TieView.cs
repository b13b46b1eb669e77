namespace Zor.Desktop;

/// <summary>A tie of a knockout as widgets show it: who was at home first stands above.</summary>
public sealed record TieView
{
    /// <summary>None until it is known who plays.</summary>
    public ClubLook? Upper { get; init; }

    public ClubLook? Lower { get; init; }

    /// <summary>Goals over all legs so far; none before the first.</summary>
    public MatchScore? Score { get; init; }

    public MatchScore? ShootOut { get; init; }

    /// <summary>The result or the day of each match, seen from the upper side; empty where one match decides.</summary>
    public string Legs { get; init; } = "";

    /// <summary>Above or below; none while the tie is open.</summary>
    public ClubLook? Winner { get; init; }

    public bool IsOwn { get; init; }
}
