using SQLite;

namespace Zor.World;

/// <summary>An injury of a played match.</summary>
public sealed class FixtureInjuryEventRec
{
    [PrimaryKey]
    [AutoIncrement]
    public int Id { get; set; }

    public int competitionId { get; set; }

    [Indexed]
    public int fixtureId { get; set; }

    public DateTime matchDate { get; set; }

    public int time { get; set; }

    public int type { get; set; }

    public int playerId { get; set; }

    /// <summary>The player's club when the match was stored.</summary>
    public short clubId { get; set; }

    public int length { get; set; }
}
