using ME;

namespace Zor.World;

/// <summary>Packs places on the pitch into one number each, since a match is remembered by thousands of them.</summary>
public static class StatsPositionConverter
{
    /// <summary>The grid's columns, in centimetres.</summary>
    public const uint PitchLength = 10800;

    public const float PitchLengthFloat = 108f;
    public const float PitchWidthFloat = 82f;

    /// <summary>Places within five metres of either end are moved one metre towards the middle.</summary>
    private const float EndZone = 500f;
    private const float Inwards = 100f;

    public static uint ConvertPosition(v3d posToConvert)
    {
        float column = (posToConvert.vx + PitchLengthFloat * .5f) * 100f;
        if (column < EndZone)
            column += Inwards;
        else if (PitchLength - column < EndZone)
            column -= Inwards;
        float row = MathF.Floor((posToConvert.vy + PitchWidthFloat * .5f) * 100f);
        // The first column belongs to the row before, and the ball also flies past the grid's ends.
        return (uint)Math.Clamp(column, 1f, PitchLength) + PitchLength * (uint)Math.Clamp(row, 0f, PitchWidthFloat * 100f);
    }

    /// <summary>The place on the ground: to the whole metre along the pitch, to the centimetre across it.</summary>
    public static v3d UnconvertPosition(uint posToUnconvert)
    {
        // The last column of a row is its own, not the first of the next.
        uint row = posToUnconvert == 0 ? 0 : (posToUnconvert - 1) / PitchLength;
        uint column = posToUnconvert - row * PitchLength;
        return new v3d(column / 100 - PitchLengthFloat * .5f, row / 100f - PitchWidthFloat * .5f);
    }
}
