namespace ME;

/// <summary>How a goal came about, and after a corner, whether that was taken on the +y side.</summary>
public readonly record struct GoalBuildup(eGoalBuildup buildupType, bool positiveY);
