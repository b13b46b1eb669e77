using System.Numerics;

namespace Zor.World;

/// <summary>
/// The areas of the pitch that the statistics use. Places have the coordinates of the 3D scene: x along the pitch, z across it. A side with
/// a negative direction attacks the goal at the negative end.
/// </summary>
public static class PitchAreaCalculator
{
    public const float GetXOfStart = -52f;
    public const float GetXOfFirstThird = -17.333332f;
    public const float GetXOfSecondThird = 17.333336f;
    public const float GetXOfEnd = 52f;
    public const float GetZOfFirstSegment = -13f;
    public const float GetZOfSecondSegment = 13f;

    private const float PenaltyAreaX = 35.5f;
    private const float PenaltyAreaZ = 20.16f;

    /// <summary>The third of the pitch, from 1 at the negative end to 3 at the positive end.</summary>
    public static int GetPitchThird(Vector3 position) =>
        position.X < GetXOfFirstThird ? 1
        : position.X < GetXOfSecondThird ? 2
        : 3;

    /// <summary>The strip of the pitch: 1 and 3 are the wings, 2 is the middle.</summary>
    public static int GetPitchSegment(Vector3 position) =>
        position.Z < GetZOfFirstSegment ? 1
        : position.Z < GetZOfSecondSegment ? 2
        : 3;

    public static float GetDistanceToOppositionGoal(Vector3 position, int goalDir) =>
        (position with { X = position.X + (goalDir < 0 ? GetXOfEnd : GetXOfStart) }).Length();

    /// <summary>Whether a place is in the penalty area that the side attacks, its lines included.</summary>
    public static bool IsPointInPenaltyAreaOrGoalArea(Vector3 position, int goalDir) =>
        IsWithin(position, goalDir, PenaltyAreaX, PenaltyAreaZ);

    private static bool IsWithin(Vector3 position, int goalDir, float front, float halfWidth)
    {
        float ahead = goalDir < 0 ? -position.X : position.X;
        return ahead >= front && ahead <= GetXOfEnd && MathF.Abs(position.Z) <= halfWidth;
    }
}
