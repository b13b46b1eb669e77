using SQLite;

namespace Zor.World;

/// <summary>The last pass before a goal of a played match.</summary>
public sealed class FixtureAssistEventRec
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
