namespace Zor.World;

public partial class Competition
{
    /// <summary>No cup of the continents is played yet.</summary>
    public static bool IsClubLikelyInvolvedInClubWorldCup(short clubId) => false;
}
