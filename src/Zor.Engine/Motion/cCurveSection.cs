namespace ME;

/// <summary>A stretch of a ball's flight between two bounces: when, seconds after the kick, and how it starts.</summary>
public record struct cCurveSection(float t, v3d pos, v3d vel, v3d force) : ITimeSection
{
    readonly float ITimeSection.Start => t;

    /// <summary>How far the ball still rises above the start.</summary>
    public readonly float maxHeight() => -2f * force.vz > 0f ? vel.vz * vel.vz / (-2f * force.vz) : 0f;
}
