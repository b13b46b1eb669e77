using System.Numerics;

namespace Zor.Desktop;

/// <summary>What a scene asks of a person: where he is, how fast he goes, where he looks, and what he does there.</summary>
/// <param name="Move">What he does; null leaves it to him.</param>
/// <param name="HoldsArms">Whether his arms keep doing it while he walks.</param>
readonly record struct ScenePart(Vector3 Place, Vector3 Speed, float Heading, Move? Move = null, bool HoldsArms = false)
{
    private const float Arrived = .05f;

    /// <summary>Lets somebody walk to a place, and says what he does once he is there.</summary>
    /// <param name="time">Seconds since he set out; he waits while it is below 0.</param>
    /// <param name="facing">Where he looks once he has arrived.</param>
    public static ScenePart Walk(Vector3 from, Vector3 to, float time, float pace, float facing, Move? there = null, bool holds = false)
    {
        var way = to - from;
        float length = way.Length(),
            gone = time * pace;
        if (length < Arrived || gone >= length)
            return new(to, default, facing, there, holds);
        var step = way / length;
        return new(from + step * MathF.Max(0, gone), gone > 0 ? step * pace : default, gone > 0 ? HeadingOf(step) : facing);
    }

    public static float HeadingOf(Vector3 way) => MathF.Atan2(way.X, way.Z);
}
