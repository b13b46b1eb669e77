namespace ME;

/// <summary>The nearest thing that the ball hits on a hop: at which share of the way (1 is nothing), and how it comes off.</summary>
/// <param name="rollsOff">it lies down on the roof of a net, which slopes to the back</param>
internal readonly record struct cHitRes(float minTime, v3d minHitPos, v3d minNorm, float restitution, bool rollsOff = false)
{
    public static readonly cHitRes None = new(1f, default, default, -1f);

    public bool IsHit => minTime < 1f;
}
