namespace ME;

/// <summary>A shot as it leaves the foot: what it was aimed at, and where it will cross the line.</summary>
public record struct cShotAimRes(v3d pos, float speed, shotTypes shotType, v3d aimPos, float errorH, float errorV, float pressure);
