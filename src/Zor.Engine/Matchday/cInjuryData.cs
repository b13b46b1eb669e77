namespace ME;

/// <summary>An injury of this match: when, which one and how long it lasts.</summary>
public readonly record struct cInjuryData(float t, int inj, float injLen);
