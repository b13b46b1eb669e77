namespace Zor.World;

public static partial class LeagueList
{
    public static void DailyTasks()
    {
        var helper = new PlayerContractHelper();
        foreach (var league in LeagueData.GetAllPlayableAndUnplayableLeagueData())
            league.ProcessUnmanagedClubsPlayerContracts(helper);
    }

    /// <summary>Gives the players of all clubs but the user's the wages that a new contract would pay them.</summary>
    public static void RenewWages()
    {
        var helper = new PlayerContractHelper();
        foreach (var club in Game.GetInstance().g_ClubData.Values.Where(club => !club.IsUserManaged))
        {
            helper.SetupForClub(club.ID);
            foreach (var player in club.squad.playerData.Where(player => !player.IsOnLoan))
            {
                helper.PlayerData = player;
                player.Contract.GenerateInitialWage(
                    Math.Clamp((int)player.Contract.YearsLeft, 1, PlayerContract.MaxContractLength),
                    helper
                );
            }
        }
    }

    public static void GeneratePlayerContracts()
    {
        var helper = new PlayerContractHelper();
        foreach (var league in LeagueData.GetAllPlayableAndUnplayableLeagueData())
            league.GeneratePlayerContracts(helper);
    }
}
