using SQLite;

namespace Zor.World;

/// <summary>A place of a formation on the grid.</summary>
public sealed class FormationPositionDataRec
{
    [PrimaryKey, AutoIncrement]
    public int Id { get; set; }

    public int FormationId { get; set; }

    /// <summary>The column, 0 on the right to 6.</summary>
    public int XCoord { get; set; }

    /// <summary>The row, 0 for the goalkeeper to 8.</summary>
    public int YCoord { get; set; }
}
