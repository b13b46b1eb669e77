using SQLite;

namespace Zor.World;

/// <summary>A club that enters a continental competition.</summary>
public sealed class ContinentalCompEntrantDataRec
{
    [PrimaryKey, AutoIncrement]
    public int Id { get; set; }

    public short competitionId { get; set; }

    public short clubId { get; set; }

    public short compStage { get; set; }
}
