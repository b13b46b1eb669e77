namespace Zor.World;

public partial class InternationalController
{
    /// <summary>Takes a player who ends his career out of the football of national teams.</summary>
    public void RetirePlayer(PlayerData player)
    {
        if (!Game.TryGetInternationalTeam(player.CountryDataID, out var team))
            return;
        PlayerController.InternationalPlayers.Remove(player.Id);
        PlayerController.InternationalRetiree.Remove(player.Id);
        team.Squad.RemovePlayer(player.Id, eSquadAction.Retired);
    }
}
