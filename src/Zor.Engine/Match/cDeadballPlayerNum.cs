namespace ME;

/// <summary>Who fetches a dead ball, and when he has it.</summary>
public readonly record struct cDeadballPlayerNum(int playerNum, float time);
