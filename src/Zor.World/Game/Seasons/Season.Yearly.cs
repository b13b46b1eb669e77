namespace Zor.World;

public partial class Season
{
    /// <summary>Starts a new season for the players and clubs of the world, when the season of the user's country begins.</summary>
    public static void NewSeasonProcess()
    {
        PlayerHiddenAttributes.ProcessAnnual();
        PlayerList.NewSeasonProcess();
        ClubList.NewSeasonProcess();
        Game.GetInstance().g_injuredPlayers.ClearSeasonHistory();
    }
}
