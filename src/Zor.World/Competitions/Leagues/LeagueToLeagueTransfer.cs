using SQLite;

namespace Zor.World;

/// <summary>A league from which another league's clubs buy players; also a row of the static database.</summary>
public sealed class LeagueToLeagueTransfer
{
    public short LeagueToId { get; set; }

    public short LeagueFromId { get; set; }

    public int PLayersBoughtPerSeason { get; set; }

    [Ignore]
    public LeagueData LeagueFrom => Game.GetInstance().g_LeagueData[LeagueFromId];
}
