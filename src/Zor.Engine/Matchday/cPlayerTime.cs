namespace ME;

/// <summary>A player and the time that he needs or at which he acts.</summary>
public readonly record struct cPlayerTime(int playerNum, float time);
