namespace Zor.World;

public partial class Competition
{
    /// <summary>No cup of the continents is played yet.</summary>
    public static bool IsClubLikelyInvolvedInClubWorldCup(short clubId) => false;

    /// <summary>Notes the season alone; no match is drawn.</summary>
    public void CreateCompetition(string seasonId) => SeasonID = seasonId;
}
