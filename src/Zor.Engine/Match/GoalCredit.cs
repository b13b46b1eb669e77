namespace ME;

/// <summary>The side that a goal counts for, the scorer and the man who passed to him.</summary>
public readonly record struct GoalCredit(TeamID side, cPlayerID scorer, cPlayerID assister, goalTypes type);
