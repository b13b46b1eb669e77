namespace ME;

/// <summary>An opponent in the direction in which he is seen.</summary>
public readonly record struct cOpponent(v3d pos, float angle, int playerNum);
