using SQLite;

namespace Zor.World;

/// <summary>An injury as the last save found it.</summary>
public sealed class PlayerInjuryRec
{
    [PrimaryKey]
    [AutoIncrement]
    public int Id { get; set; }

    [Indexed]
    public int PlayerId { get; set; }

    public int Type { get; set; }

    public DateTime Start { get; set; }

    public DateTime End { get; set; }
}
