namespace ME;

/// <summary>A change that a side asks for when the match clock shows a minute.</summary>
public sealed record TacticsOrder(int minute, TeamID side, Action<cTactics> change);
