using ME;

namespace Zor.World;

/// <summary>The caption on the picture of a goal: its scorer, and what is special about it.</summary>
/// <param name="otherDetails">Empty for an ordinary goal.</param>
public sealed record HighlightCaption(TeamID side, int playerID, string playerName, string eventName, string otherDetails);
