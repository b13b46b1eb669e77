namespace ME;

/// <summary>How high the parts of a body end, as shares of its height.</summary>
public readonly record struct HumanDims(float ankle, float knee, float leg, float headHeight);
