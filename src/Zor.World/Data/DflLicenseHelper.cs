namespace Zor.World;

/// <summary>Tells what the licence for two of the world's leagues and their clubs covers.</summary>
public static class DflLicenseHelper
{
    public static bool IsDflLicensedLeague(int leagueId) => leagueId is 39 or 40;

    public static bool IsDflLicensedClub(short clubDataId) => ClubIDData.IsBundesligaTeam(clubDataId);
}
