namespace ME;

/// <summary>Whether one player gets to a flight of the ball.</summary>
public sealed record cInterceptPointGenSingleResult(bool hit, v3d[] ballPoints, List<int> idxList);
