namespace Zor.World;

public partial class PlayerSquad
{
    /// <summary>The contracts with which the players begin a career.</summary>
    public void GeneratePlayerContracts(PlayerContractHelper playerContractHelper, int leagueStartYear)
    {
        // A player who already has a wage has agreed on it with his club.
        foreach (var player in playerData.Where(player => player.Contract.Wage == 0))
        {
            playerContractHelper.PlayerData = player;
            player.Contract.GenerateInitial(playerContractHelper, leagueStartYear);
        }
    }
}
