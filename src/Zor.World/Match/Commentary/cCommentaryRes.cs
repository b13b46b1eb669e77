using ME;

namespace Zor.World;

/// <summary>What the commentary bar shows.</summary>
/// <param name="text">Empty when there is nothing to say.</param>
/// <param name="side">The side whose colours it wears.</param>
/// <param name="card">A card gives the bar its own colour instead.</param>
/// <param name="flashing">A goal or a penalty: nobody is to overlook it.</param>
/// <param name="isAttempt">A shot, or that nothing came of one: worth reading for those who see it.</param>
public sealed record cCommentaryRes(
    string text,
    TeamID side,
    IncidentType card = IncidentType.None,
    bool flashing = false,
    CommentaryRank rank = CommentaryRank.Event,
    bool isAttempt = false
);
