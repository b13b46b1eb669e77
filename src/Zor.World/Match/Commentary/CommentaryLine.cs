using ME;

namespace Zor.World;

/// <summary>The line chosen for a state, with the side and the players that it names.</summary>
/// <param name="Key">Empty when there is nothing to say.</param>
/// <param name="Side">The side that the line names.</param>
/// <param name="Colours">The side whose colours the bar takes.</param>
internal readonly record struct CommentaryLine(TextKey Key, TeamID Side, TeamID Colours, cPlayerID Player1)
{
    public cPlayerID? Player2 { get; init; }

    public cPlayerID? Player3 { get; init; }

    public cPlayerID? Keeper { get; init; }

    /// <summary>The card, whose colour the bar shows.</summary>
    public IncidentType Card { get; init; }

    public bool Flashing { get; init; }

    public CommentaryRank Rank { get; init; }

    /// <summary>Whether the line is about a shot, or about one that was blocked or missed.</summary>
    public bool IsAttempt { get; init; }
}
