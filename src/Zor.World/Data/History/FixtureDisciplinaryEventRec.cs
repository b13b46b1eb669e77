using SQLite;

namespace Zor.World;

/// <summary>A card of a played match.</summary>
public sealed class FixtureDisciplinaryEventRec
{
    [PrimaryKey]
    [AutoIncrement]
    public int Id { get; set; }

    [Indexed]
    public int fixtureId { get; set; }

    public int competitionId { get; set; }

    /// <summary>0 for a yellow card, 1 for a red one.</summary>
    public int EventType { get; set; }

    public int playerId { get; set; }

    public int time { get; set; }
}
