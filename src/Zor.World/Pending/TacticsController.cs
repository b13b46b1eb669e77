namespace Zor.World;

/// <summary>Through it the user's line-up and instructions are read and changed.</summary>
[Pending("The tactics screen: nobody edits the line-up, so there is nothing to drop when it is set anew.")]
public static partial class TacticsController
{
    /// <summary>Whether the user has looked at his line-up since the program began.</summary>
    public static bool IsOpen => true;

    /// <summary>Whose line-up is open: always that of the next match.</summary>
    public static int TeamOf(Fixture fixture) => Game.GetInstance().GetUserTeamId(fixture.IsInternationalMode);

    /// <summary>Whoever is in the line-up without a number gets one.</summary>
    public static void HandOutSquadNumbers()
    {
        foreach (int id in Game.GetInstance().CurrentManagedClub.currentTactics.lineUp)
            if (id > 0 && Game.playerData(id) is { SquadNo: 0 } player)
                player.SquadNo = player.SetSquadNo(null);
    }

    public static void ResetTacticsController()
    {
    }
}
