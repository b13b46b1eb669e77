namespace ME;

/// <summary>The player who is first at a point, or nobody, and when.</summary>
public readonly record struct cClosestPlayer(cPlayer? player, float time);
