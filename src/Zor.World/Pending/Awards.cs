namespace Zor.World;

/// <summary>The awards of leagues and of the world.</summary>
[Pending("Awards: nobody is given any.")]
public static partial class Awards
{
    public static void CalculateAnnualLeagueAwards(int associationId) => DebugZor.Log($"No awards for the season in {CountryData.GetCode(associationId)}.");
}
