namespace ME;

/// <summary>Time lost, and from which match time on it counts.</summary>
public readonly record struct cStoppage(float t, float len);
