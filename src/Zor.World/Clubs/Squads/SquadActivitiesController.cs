namespace Zor.World;

/// <summary>Has both clubs of a move note it.</summary>
public static class SquadActivitiesController
{
    /// <param name="clubFrom">Null for a player who had no club.</param>
    /// <param name="clubTo">Null for one who has none now.</param>
    public static void Activity(PlayerData playerData, Club? clubFrom, Club? clubTo, int amount, eType type)
    {
        clubFrom?.squadActivityController.Activity(playerData, amount, TransferPlayer.LeavingAction(type));
        clubTo?.squadActivityController.Activity(playerData, amount, TransferPlayer.JoiningAction(type));
    }
}
