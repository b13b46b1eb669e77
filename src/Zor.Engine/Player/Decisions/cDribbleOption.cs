namespace ME;

/// <summary>An intent of a dribble and its score.</summary>
public readonly record struct cDribbleOption(eDribbleIntent intent, float score);
