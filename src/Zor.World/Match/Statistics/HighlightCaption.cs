using ME;

namespace Zor.World;

/// <summary>What is laid over the picture of a goal: who scored it, and what it means to him.</summary>
/// <param name="otherDetails">Empty when it is a goal like others.</param>
public sealed record HighlightCaption(TeamID side, int playerID, string playerName, string eventName, string otherDetails);
