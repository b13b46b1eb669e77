using SQLite;

namespace Zor.World;

/// <summary>A formation by name.</summary>
public sealed class FormationDataRec
{
    [PrimaryKey, AutoIncrement]
    public int Id { get; set; }

    /// <summary>May hold {Wingers}, {Diamond}, {Defensive} or {Sweeper}.</summary>
    public string Name { get; set; } = "";
}
