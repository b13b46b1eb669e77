using System.Globalization;
using System.Numerics;
using System.Runtime.CompilerServices;

namespace ME;

/// <summary>A position, velocity or direction on the pitch: x towards the goals, y across, z up.</summary>
public struct v3d : IEquatable<v3d>
{
    /// <summary>
    /// Holds x and y together, so that a vector is passed on in one register; apart, they would go through memory each time.
    /// </summary>
    private Vector2 flat;

    public float vz;

    private v3d(Vector2 flat, float z)
    {
        this.flat = flat;
        vz = z;
    }

    public v3d(float x, float y, float z)
        : this(new Vector2(x, y), z) { }

    public v3d(float x, float y)
        : this(new Vector2(x, y), 0f) { }

    /// <summary>Converts a vector of the 3D scene, whose second axis is up and whose third runs against our y.</summary>
    public v3d(Vector3 scene)
        : this(scene.X, -scene.Z, scene.Y) { }

    public float vx
    {
        readonly get => flat.X;
        set => flat = new(value, flat.Y);
    }

    public float vy
    {
        readonly get => flat.Y;
        set => flat = new(flat.X, value);
    }

    public float this[int axis]
    {
        readonly get =>
            axis == 0 ? vx
            : axis == 1 ? vy
            : vz;
        set
        {
            if (axis == 0)
                vx = value;
            else if (axis == 1)
                vy = value;
            else
                vz = value;
        }
    }

    public static v3d operator +(v3d a, v3d b) => new(a.flat + b.flat, a.vz + b.vz);

    public static v3d operator -(v3d a, v3d b) => new(a.flat - b.flat, a.vz - b.vz);

    public static v3d operator -(v3d a) => new(-a.flat, -a.vz);

    public static v3d operator *(v3d a, float scale) => new(a.flat * scale, a.vz * scale);

    public static bool operator ==(v3d a, v3d b) => a.flat == b.flat && a.vz == b.vz;

    public static bool operator !=(v3d a, v3d b) => !(a == b);

    public readonly bool Equals(v3d other) => this == other;

    public override readonly bool Equals(object? obj) => obj is v3d other && this == other;

    public override readonly int GetHashCode() => HashCode.Combine(vx, vy, vz);

    /// <summary>The three components to one decimal.</summary>
    public override readonly string ToString() =>
        string.Create(CultureInfo.InvariantCulture, $"{MathF.Round(vx, 1)}, {MathF.Round(vy, 1)}, {MathF.Round(vz, 1)}");

    /// <summary>
    /// Converts a vector to one of the two forms of the statistics: components as they are, or with z as the second axis and y turned
    /// round.
    /// </summary>
    public readonly Vector3 toVector3(bool pitchVector) => pitchVector ? new(vx, -vz, vy) : new(vx, vy, vz);

    public static float dot(v3d a, v3d b) => Sum(a.flat * b.flat) + a.vz * b.vz;

    public static v3d cross(v3d a, v3d b) => new(a.vy * b.vz - a.vz * b.vy, a.vz * b.vx - a.vx * b.vz, a.vx * b.vy - a.vy * b.vx);

    public static float lengthSquared(v3d v) => Sum(v.flat * v.flat) + v.vz * v.vz;

    public static float length(v3d v) => MathF.Sqrt(lengthSquared(v));

    public static float getLengthXY(v3d v) => MathF.Sqrt(Sum(v.flat * v.flat));

    public static float distSquared(v3d a, v3d b) => lengthSquared(a - b);

    public static float dist(v3d a, v3d b) => length(a - b);

    public static float distSquaredXY(v3d a, v3d b)
    {
        Vector2 way = a.flat - b.flat;
        return Sum(way * way);
    }

    public static float distXY(v3d a, v3d b) => MathF.Sqrt(distSquaredXY(a, b));

    /// <summary>The unit vector; a vector without length stays as it is.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static v3d normalize(v3d v)
    {
        float len = length(v);
        return len == 0f ? default : new(v.flat / new Vector2(len), v.vz / len);
    }

    public static v3d normScale(v3d v, float scale) => normalize(v) * scale;

    public static v3d flattenZ(v3d v) => new(v.flat, 0f);

    public static v3d rotateXY(v3d v, float angle) => rotateXY(v, Trig.Cos(angle), Trig.Sin(angle));

    public static v3d rotateXY(v3d v, float cos, float sin) => new(v.vx * cos - v.vy * sin, v.vx * sin + v.vy * cos, v.vz);

    /// <summary>The same length and horizontal direction at another elevation.</summary>
    public static v3d rotateZ(v3d v, float angle)
    {
        float len = length(v),
            direction = directionXY(v),
            flat = len * Trig.Cos(angle);
        return new(flat * Trig.Cos(direction), flat * Trig.Sin(direction), len * Trig.Sin(angle));
    }

    public static v3d Lerp(v3d start, v3d end, float time) => start + (end - start) * time;

    /// <summary>The point at a distance from a centre, in the direction of another point.</summary>
    public static v3d distanceFrom(v3d centre, float radius, v3d start) => centre + normalize(start - centre) * radius;

    /// <summary>The share of a vector that runs along <paramref name="vec"/>.</summary>
    public static v3d projectionOf(v3d vec, v3d vVector)
    {
        v3d unit = normalize(vec);
        return unit * dot(vVector, unit);
    }

    /// <summary>The share of a vector that runs across <paramref name="vec"/>.</summary>
    public static v3d rejectionOf(v3d vec, v3d vVector) => vVector - projectionOf(vec, vVector);

    public static v3d bounce(v3d vec, v3d normal)
    {
        v3d unit = normalize(normal);
        return vec - unit * (2f * dot(vec, unit));
    }

    /// <summary>Converts a place from the pitch to the frame in which a team always attacks +x, or back.</summary>
    public static v3d pitchPos(int goalDirection, v3d pos) => goalDirection > 0 ? pos : new(-pos.flat, pos.vz);

    /// <summary>The direction over the pitch, from 0 up to a full turn.</summary>
    public static float directionXY(v3d v) => Direction(v.vx, v.vy);

    /// <summary>Positive when the second vector lies counter-clockwise of the first.</summary>
    public static float xyDirectionTo(v3d a, v3d b) => a.vx * b.vy - a.vy * b.vx;

    public static float angleTo(v3d a, v3d b) => Trig.Acos(cosineTo(a, b));

    /// <summary>
    /// The cosine of the angle between two vectors. Of several vectors, the one with the greatest is nearest in direction, so that only its
    /// angle has to be worked out.
    /// </summary>
    public static float cosineTo(v3d a, v3d b)
    {
        float lengths = length(a) * length(b);
        return lengths == 0f ? 1f : Math.Clamp(dot(a, b) / lengths, -1f, 1f);
    }

    /// <summary>How alike the directions to two points are: 1 the same, 0 opposite.</summary>
    public static float CompareDirection(v3d common, v3d v1, v3d v2) => 1f - angleTo(v1 - common, v2 - common) / Trig.PI;

    /// <summary>The way from a point to a line, held to the ends of the segment unless the line is to go on.</summary>
    public static cMinPath minPathToLine(v3d vPoint, v3d vStart, v3d vEnd, bool noEndCheck)
    {
        v3d line = vEnd - vStart,
            toPoint = vPoint - vStart;
        v3d along = projectionOf(line, toPoint);
        bool before = along.vx * line.vx < 0f || along.vy * line.vy < 0f || along.vz * line.vz < 0f;
        bool inside = !before && length(along) <= length(line);
        if (inside || noEndCheck)
            return new(inside, vStart + along, along - toPoint, along, "p");
        return before ? new(true, vStart, vStart - vPoint, default, "s") : new(true, vEnd, vEnd - vPoint, line, "e");
    }

    private static float Sum(Vector2 v) => v.X + v.Y;

    private static float Direction(float x, float y)
    {
        float angle = Trig.Atan2(y, x);
        return y < 0f ? Trig.PI + angle + Trig.PI : angle;
    }
}
