using SQLite;

namespace Zor.World;

/// <summary>A league with its partners on the transfer market.</summary>
public sealed class LeagueDataRec
{
    [PrimaryKey, AutoIncrement]
    public int Id { get; set; }

    public short leagueId { get; set; }

    public string name { get; set; } = "";

    public byte transferTier { get; set; }

    public byte level1LeagueId1 { get; set; }

    public byte level1LeagueId2 { get; set; }

    public byte level1LeagueId3 { get; set; }

    public byte level1LeagueId4 { get; set; }

    public byte level1LeagueId5 { get; set; }

    public byte level1LeagueId6 { get; set; }

    public byte level2LeagueId1 { get; set; }

    public byte level2LeagueId2 { get; set; }

    public byte level2LeagueId3 { get; set; }

    public byte level2LeagueId4 { get; set; }

    public byte level2LeagueId5 { get; set; }

    public byte level2LeagueId6 { get; set; }

    public string Region { get; set; } = "";
}
