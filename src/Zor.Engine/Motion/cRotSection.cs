namespace ME;

/// <summary>A stretch of turning with one angular acceleration.</summary>
public record struct cRotSection(float t, float ang, float vel, float acc) : ITimeSection
{
    readonly float ITimeSection.Start => t;

    public readonly float AngleAfter(float dt) => ang + vel * dt + acc * dt * dt / 2f;

    public readonly float VelocityAfter(float dt) => vel + acc * dt;
}
