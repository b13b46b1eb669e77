namespace ME;

/// <summary>A substitution: its clock time and the numbers of both men.</summary>
public readonly record struct cSubStats(float time, int playerOn, int playerOff);
