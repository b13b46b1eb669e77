namespace Zor.World;

public static partial class Player
{
    /// <summary>Moves one of the user's players to the first team, or shows him the squad when that is full.</summary>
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

    /// <summary>Moves one of the user's players to the reserves; true when he is there afterwards.</summary>
    public static bool MoveToReserveTeamNewPlayer(int playerID, bool showToast, int replacementID)
    {
        var player = Game.playerData(playerID);
        bool isReserve = !player.IsFirstTeam;
        if (!isReserve && !player.SetReserveTeam())
            return false;
        if (isReserve || showToast)
            Helpers.ShowToast(Translation.GetText("sent-to-reserveteam"));
        if (isReserve)
            return true;
        var club = Game.GetInstance().CurrentManagedClub;
        if (club.currentTactics.lineUp.Contains(playerID))
            club.SwapDepartingPlayerFromLineup(player, false, replacementID);
        Shell.Current.CloseAllModals();
        return true;
    }
}
