namespace Zor.Desktop;

/// <summary>Moves one of the user's players between first team and reserves.</summary>
public static class TeamMove
{
    public static void Of(PlayerData player)
    {
        if (player.IsFirstTeam)
            Player.MoveToReserveTeamNewPlayer(player.Id, true, 0);
        else
            Player.MoveToFirstTeamNewPlayer(player.Id);
    }
}
