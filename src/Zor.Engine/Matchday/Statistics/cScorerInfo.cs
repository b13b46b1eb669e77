namespace ME;

/// <summary>A goal: its clock time, its type and who set it up, 0 for nobody.</summary>
public readonly record struct cScorerInfo(float time, int goalType, int assister);
