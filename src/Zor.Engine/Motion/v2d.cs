using System.Numerics;

namespace ME;

/// <summary>A point of the pitch plane, for boxes and formation coordinates.</summary>
public record struct v2d
{
    /// <summary>Holds x and y together, so that they are passed on in one register, as in <see cref="v3d"/>.</summary>
    private Vector2 point;

    private v2d(Vector2 point) => this.point = point;

    public v2d(float x, float y) => point = new(x, y);

    public float x
    {
        readonly get => point.X;
        set => point = new(value, point.Y);
    }

    public float y
    {
        readonly get => point.Y;
        set => point = new(point.X, value);
    }

    public static v2d operator +(v2d a, v2d b) => new(a.point + b.point);

    public readonly float length() => MathF.Sqrt(x * x + y * y);
}
