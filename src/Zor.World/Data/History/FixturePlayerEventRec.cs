using SQLite;

namespace Zor.World;

/// <summary>What one player did at one moment of a played match.</summary>
public abstract class FixturePlayerEventRec
{
    [PrimaryKey]
    [AutoIncrement]
    public int Id { get; set; }

    [Indexed]
    public int FixtureId { get; set; }

    public int CompetitionId { get; set; }

    public int EventType { get; set; }

    public int PlayerId { get; set; }

    public int Time { get; set; }
}
