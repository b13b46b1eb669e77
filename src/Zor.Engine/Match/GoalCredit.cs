namespace ME;

/// <summary>Whom a goal counts for, who scored it and who played him the ball.</summary>
public readonly record struct GoalCredit(TeamID side, cPlayerID scorer, cPlayerID assister, goalTypes type);
