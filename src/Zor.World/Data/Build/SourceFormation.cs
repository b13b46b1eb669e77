namespace Zor.World;

/// <summary>A formation: its name and the column and row of each of its eleven places, the keeper first.</summary>
public sealed class SourceFormation
{
    public string Name { get; init; } = "";

    public List<int[]> Places { get; init; } = [];

    /// <summary>How likely a club is to play it.</summary>
    public double Popularity { get; init; }

    /// <summary>The position that a place asks for, read from its cell of the pitch grid.</summary>
    public static PlayerPosition PositionOf(int column, int row)
    {
        bool right = column == 0,
            left = column == 6;
        return row switch
        {
            0 => PlayerPosition.GK,
            <= 2 => right ? PlayerPosition.DR
            : left ? PlayerPosition.DL
            : PlayerPosition.DC,
            3 => right ? PlayerPosition.DMR
            : left ? PlayerPosition.DML
            : PlayerPosition.DMC,
            <= 5 => right ? PlayerPosition.MR
            : left ? PlayerPosition.ML
            : PlayerPosition.MC,
            <= 7 => right ? PlayerPosition.AMR
            : left ? PlayerPosition.AML
            : PlayerPosition.AMC,
            _ => right ? PlayerPosition.FR
            : left ? PlayerPosition.FL
            : PlayerPosition.FC,
        };
    }
}
