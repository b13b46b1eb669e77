namespace ME;

/// <summary>A place and the time at which something is there.</summary>
public readonly record struct cVecFloat(float t, v3d pos);
