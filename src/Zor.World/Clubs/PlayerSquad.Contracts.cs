namespace Zor.World;

public partial class PlayerSquad
{
    /// <summary>The contracts with which the players begin a career.</summary>
    public void GeneratePlayerContracts(PlayerContractHelper playerContractHelper, int leagueStartYear)
    {
        foreach (var player in playerData)
        {
            playerContractHelper.PlayerData = player;
            player.Contract.GenerateInitial(playerContractHelper, leagueStartYear);
        }
    }
}
