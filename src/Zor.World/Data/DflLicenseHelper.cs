namespace Zor.World;

/// <summary>Tells what the licence for two of the world's leagues and their clubs covers.</summary>
public static class DflLicenseHelper
{
    /// <summary>Where licensed content may be shown.</summary>
    public enum eLicenseType
    {
        None = 0,
        Domestic = 1,
        Global = 2,
    }

    /// <summary>The licence is global, so every player may see what it covers.</summary>
    public static bool IsFromLicensedCountry => true;

    public static bool IsDflLicensedLeague(int leagueId) => leagueId is 39 or 40;

    public static bool IsDflLicensedClub(short clubDataId) => ClubIDData.IsBundesligaTeam(clubDataId);
}
