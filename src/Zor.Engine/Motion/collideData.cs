namespace ME;

/// <summary>The nearest contact on a stretch of the ball's path: at which share of it, where, and with what.</summary>
public record struct collideData(float ratio, v3d pos, v3d normal, int postIndex)
{
    public static readonly collideData None = new(1f, default, default, -1);
}
