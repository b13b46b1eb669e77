namespace ME;

/// <summary>A point of the pitch plane, for boxes and formation coordinates.</summary>
public record struct v2d(float x, float y)
{
    public static v2d operator +(v2d a, v2d b) => new(a.x + b.x, a.y + b.y);

    public readonly float length() => MathF.Sqrt(x * x + y * y);
}
