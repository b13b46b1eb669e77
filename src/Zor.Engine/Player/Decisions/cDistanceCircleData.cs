namespace ME;

/// <summary>A circle that mattered to a score.</summary>
public readonly record struct cDistanceCircleData(float radius, v3d position, string description);
