using ME;

namespace Zor.World;

/// <summary>Packs a place on the pitch into one number. The statistics of a match hold thousands of places, so this saves memory.</summary>
public static class StatsPositionConverter
{
    /// <summary>The number of columns in the grid, one for each centimetre.</summary>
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
        // Column 0 would belong to the row before. Balls beyond the grid are moved to its edge.
        return (uint)Math.Clamp(column, 1f, PitchLength) + PitchLength * (uint)Math.Clamp(row, 0f, PitchWidthFloat * 100f);
    }

    /// <summary>Unpacks a place on the ground: rounded to a metre along the pitch, to a centimetre across it.</summary>
    public static v3d UnconvertPosition(uint posToUnconvert)
    {
        // The last column still belongs to its own row, not to the next.
        uint row = posToUnconvert == 0 ? 0 : (posToUnconvert - 1) / PitchLength;
        uint column = posToUnconvert - row * PitchLength;
        return new v3d(column / 100 - PitchLengthFloat * .5f, row / 100f - PitchWidthFloat * .5f);
    }
}
