using System.Runtime.CompilerServices;

namespace ME;

/// <summary>A stretch of movement with one acceleration: where and how fast it starts.</summary>
public record struct cRunSection(float t, v3d pos, v3d vel, v3d acc) : ITimeSection
{
    readonly float ITimeSection.Start => t;

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public readonly v3d PositionAfter(float dt) => pos + vel * dt + acc * (dt * dt / 2f);

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public readonly v3d VelocityAfter(float dt) => vel + acc * dt;

    /// <summary>What follows it after a time, with another acceleration.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public readonly cRunSection Next(float dt, v3d acc) => new(t + dt, PositionAfter(dt), VelocityAfter(dt), acc);

    /// <summary>The same path, taken in a longer or shorter time.</summary>
    public readonly cRunSection Scaled(float scale) => new(t * scale, pos, vel * (1f / scale), acc * (1f / (scale * scale)));
}
