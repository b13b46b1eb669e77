using SQLite;

namespace Zor.World;

/// <summary>A goal of a played match.</summary>
public sealed class FixtureGoalEventRec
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
