using ME;

namespace Zor.World;

/// <summary>What the commentary bar shows.</summary>
/// <param name="text">Empty when there is nothing to say.</param>
/// <param name="side">The side whose colours the bar shows.</param>
/// <param name="card">The card, whose colour replaces those of the side.</param>
/// <param name="flashing">Whether the bar flashes, so that the user does not miss a goal or penalty.</param>
/// <param name="isAttempt">Whether the line is about a shot or its failure. At high speed such lines are skipped.</param>
public sealed record cCommentaryRes(
    string text,
    TeamID side,
    IncidentType card = IncidentType.None,
    bool flashing = false,
    CommentaryRank rank = CommentaryRank.Event,
    bool isAttempt = false
)
{
    /// <summary>When it happened, in seconds since the teams came out.</summary>
    public float Moment { get; init; }
}
