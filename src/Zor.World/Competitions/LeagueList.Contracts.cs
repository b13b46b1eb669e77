/*
 * Runs the contract work over played and unplayed leagues alike, sharing one helper per run, which
 * a league sets up for itself before its clubs use it.
 */
namespace Zor.World;

public static partial class LeagueList
{
    public static void DailyTasks()
    {
        var helper = new PlayerContractHelper();
        foreach (var league in LeagueData.GetAllPlayableAndUnplayableLeagueData())
            league.ProcessUnmanagedClubsPlayerContracts(helper);
    }

    public static void GeneratePlayerContracts()
    {
        var helper = new PlayerContractHelper();
        foreach (var league in LeagueData.GetAllPlayableAndUnplayableLeagueData())
            league.GeneratePlayerContracts(helper);
    }
}
