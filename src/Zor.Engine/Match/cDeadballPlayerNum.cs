namespace ME;

/// <summary>Who fetches or returns a dead ball, from when, and in which state of the match.</summary>
public readonly record struct cDeadballPlayerNum(int playerNum, float time, int state);
