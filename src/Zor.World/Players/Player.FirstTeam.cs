namespace Zor.World;

public static partial class Player
{
    /// <summary>
    /// Moves one of the user's players to the first team. If that is full, the squad is shown, so that the user can choose who makes room.
    /// </summary>
    public static void MoveToFirstTeamNewPlayer(int playerID)
    {
        var player = Game.playerData(playerID);
        if (player.IsFirstTeam)
        {
            Helpers.ShowToast(Translation.GetText("sent-to-firstteam"));
        }
        else if (player.SetFirstTeam())
        {
            Helpers.ShowToast(Translation.GetText("sent-to-firstteam"), ToastKind.Good);
            Shell.Current.CloseAllModals();
        }
        else
        {
            Helpers.ShowToast(
                Translation.GetText("first-team-max", ("Num Players", Constants.NumFirstTeamPlayers.ToString(AppState.Culture))),
                ToastKind.Bad
            );
            Shell.Current.ShowSquadModal(player.ClubId, playerID);
        }
    }

    /// <summary>
    /// Sends one of the user's players to the reserves. Another player takes his place, also in the line-up. False when he has to stay.
    /// </summary>
    public static bool MoveToReserveTeamNewPlayer(int playerID, int replacementID)
    {
        var player = Game.playerData(playerID);
        if (!player.SetReserveTeam())
            return false;
        var club = Game.GetInstance().CurrentManagedClub;
        if (club.currentTactics.lineUp.Contains(playerID))
            club.SwapDepartingPlayerFromLineup(player, false, replacementID);
        Shell.Current.CloseAllModals();
        return true;
    }
}
