namespace Zor.World;

public partial class Competition
{
    /// <summary>The part of the world in which a competition of clubs is played, in English.</summary>
    public static string GetContinentName(int compID) => CompetitionRules.Of(compID).Region;

    /// <summary>Empty for a competition that was never won.</summary>
    public static string GetLastWinnerClubName(int compID)
    {
        var honours = Game.GetInstance().g_competitions[compID].Honours;
        return honours.Count == 0 ? "" : Club.GetName(honours.GetAt(honours.Count - 1).Value, false, false);
    }
}
