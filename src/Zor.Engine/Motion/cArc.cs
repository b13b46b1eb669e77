namespace ME;

/// <summary>The angles passed when turning from one to another in the positive direction.</summary>
public readonly record struct cArc(float from, float to);
