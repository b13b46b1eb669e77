namespace Zor.World;

/// <summary>The leagues from which a league's clubs buy players.</summary>
public partial class LeagueToLeagueTransferList
{
    public List<LeagueToLeagueTransfer> List { get; } = [];

    public List<LeagueData> LeaguesFrom =>
        List.Where(row => Game.GetInstance().g_LeagueData.ContainsKey(row.LeagueFromId)).Select(row => row.LeagueFrom).ToList();

    public List<short> ClubIdsFrom => LeaguesFrom.SelectMany(league => league.ClubIDs).ToList();

    public bool IsLeagueValidTransferPartner(int leagueId) => List.Exists(row => row.LeagueFromId == leagueId);
}
