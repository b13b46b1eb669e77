using SQLite;

namespace Zor.World;

/// <summary>A club that enters a super cup.</summary>
public sealed class SuperCupEntrantDataRec
{
    [PrimaryKey, AutoIncrement]
    public int Id { get; set; }

    public short competitionId { get; set; }

    public short clubId { get; set; }

    public short compStage { get; set; }
}
