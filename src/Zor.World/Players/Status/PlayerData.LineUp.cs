namespace Zor.World;

public partial class PlayerData
{
    /// <summary>
    /// Takes him out of the user's line-up and puts another available player in his place: a goalkeeper for a goalkeeper.
    /// </summary>
    public void RemoveInvalidPlayersFromClubLineup()
    {
        var user = Game.GetInstance().CurrentManagedClub;
        int[] lineUp = user.currentTactics.lineUp;
        int place = Array.IndexOf(lineUp, Id);
        if (place < 0)
            return;
        lineUp[place] = 0;
        MessageManager.TransferCausedLineupChange(Id);
        foreach (var player in Team.Available)
            if (player.IsGoalKeeper == IsGoalKeeper && player.Id != Id && !lineUp.Contains(player.Id))
                lineUp[place] = player.Id;
        if (lineUp[place] == 0)
            user.PickTeam();
    }
}
