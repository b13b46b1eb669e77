namespace Zor.World;

public partial class PlayerSquad
{
    /// <summary>The contracts with which the players begin a career.</summary>
    public void GeneratePlayerContracts(PlayerContractHelper playerContractHelper, int leagueStartYear)
    {
        // Who has joined a new club has come to terms with it.
        foreach (var player in playerData.Where(player => player.Contract.Wage == 0))
        {
            playerContractHelper.PlayerData = player;
            player.Contract.GenerateInitial(playerContractHelper, leagueStartYear);
        }
    }
}
