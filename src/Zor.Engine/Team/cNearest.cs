namespace ME;

/// <summary>The nearest player found, or nobody, and how far off he is. Some searches give the distance squared, or a score.</summary>
public readonly record struct cNearest(cPlayer? player, float dist);
