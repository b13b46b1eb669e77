namespace ME;

/// <summary>The nearest player found, or nobody, and how far off he is in the measure of the question.</summary>
public readonly record struct cNearest(cPlayer? player, float dist);
