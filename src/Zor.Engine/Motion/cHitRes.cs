namespace ME;

/// <summary>The first thing that the ball hits on a hop: when, in seconds from the hop's start, and how it comes off.</summary>
/// <param name="rollsOff">whether the ball comes down on the roof of a net, which slopes to the back, and rolls off it</param>
internal readonly record struct cHitRes(float minTime, v3d minNorm, float restitution, bool rollsOff = false)
{
    public static readonly cHitRes None = new(float.PositiveInfinity, default, -1f);

    public bool IsHit => minTime < float.PositiveInfinity;
}
