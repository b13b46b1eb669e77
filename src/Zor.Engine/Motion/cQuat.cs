using System.Numerics;

namespace ME;

/// <summary>Turns in space, as the spinning ball needs them.</summary>
public static class cQuat
{
    /// <summary>Scales a turn to length 1. One that has lost its length, or grown without limit, starts again without a turn.</summary>
    public static Quaternion Normalize(Quaternion q)
    {
        float length = MathF.Sqrt(q.X * q.X + q.Y * q.Y + q.Z * q.Z + q.W * q.W);
        return length is > float.Epsilon and < 10f ? new(q.X / length, q.Y / length, q.Z / length, q.W / length) : Quaternion.Identity;
    }
}
