namespace ME;

/// <summary>A smallest and a largest value, from which chance draws.</summary>
public readonly record struct cRange(float min, float max);
