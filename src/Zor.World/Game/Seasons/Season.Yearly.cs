namespace Zor.World;

public partial class Season
{
    /// <summary>A new season for the people of the world, when that of the user's country begins.</summary>
    public static void NewSeasonProcess()
    {
        PlayerHiddenAttributes.ProcessAnnual();
        PlayerList.NewSeasonProcess();
        ClubList.NewSeasonProcess();
        Game.GetInstance().g_injuredPlayers.ClearSeasonHistory();
    }
}
