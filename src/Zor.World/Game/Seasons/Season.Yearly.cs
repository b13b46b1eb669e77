namespace Zor.World;

public partial class Season
{
    /// <summary>Starts a new season for the players and clubs of the world, when the season of the user's country begins.</summary>
    public static void NewSeasonProcess()
    {
        PlayerHiddenAttributes.ProcessAnnual();
        RateAnew();
        Game.GetInstance().g_injuredPlayers.ClearSeasonHistory();
    }

    /// <summary>Lets clubs see how good the players of the world are now. Line-ups and prices go by it until the next time.</summary>
    public static void RateAnew()
    {
        PlayerList.RefreshPlayerCachedRatings();
        ClubList.RefreshSquads();
    }
}
