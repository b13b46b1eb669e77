namespace ME;

/// <summary>A smallest and a largest value, between which a random one is drawn.</summary>
public readonly record struct cRange(float min, float max);
