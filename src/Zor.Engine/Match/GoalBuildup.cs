namespace ME;

/// <summary>What a goal came from, and for a corner whether it was taken on the +y side.</summary>
public readonly record struct GoalBuildup(eGoalBuildup buildupType, bool positiveY);
