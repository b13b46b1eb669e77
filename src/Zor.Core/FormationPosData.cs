namespace Zor.Core;

/// <summary>A position of a formation: its column across the pitch and its row along it.</summary>
public sealed class FormationPosData
{
    public FormationPosData() { }

    public FormationPosData(int x, int y)
    {
        pos[0] = x;
        pos[1] = y;
    }

    /// <summary>[0] the column, 0 on the right to 6; [1] the row, 0 for the goalkeeper to 8.</summary>
    public int[] pos = new int[2];
}
