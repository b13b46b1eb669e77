using Avalonia;

namespace Zor.Desktop;

/// <summary>One of many small symbols that fly across the window.</summary>
struct Particle
{
    public Point Position;
    public Vector Velocity;
    public double StartLifetime;
    public double RemainingLifetime;
    public double Size;

    public readonly bool IsAlive => RemainingLifetime > 0;
}
