using ME;

namespace Zor.World;

/// <summary>The line chosen for a state, and whom it speaks of.</summary>
/// <param name="Key">Empty when there is nothing to say.</param>
/// <param name="Side">The side that the line names.</param>
/// <param name="Colours">The side whose colours the bar takes.</param>
internal readonly record struct CommentaryLine(TextKey Key, TeamID Side, TeamID Colours, cPlayerID Player1)
{
    public cPlayerID? Player2 { get; init; }

    public cPlayerID? Player3 { get; init; }

    public cPlayerID? Keeper { get; init; }

    /// <summary>A card gives the bar its own colour.</summary>
    public IncidentType Card { get; init; }

    public bool Flashing { get; init; }

    public CommentaryRank Rank { get; init; }

    /// <summary>A shot, or that it was blocked or missed.</summary>
    public bool IsAttempt { get; init; }
}
