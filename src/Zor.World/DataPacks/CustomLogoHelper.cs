namespace Zor.World;

/// <summary>Tells which clubs and leagues get a badge of the game's own making.</summary>
public static class CustomLogoHelper
{
    private const int AlwaysCustomLeague = 28;

    /// <summary>The pack whose names are in use. A saved career keeps the pack that it began with.</summary>
    public static int GetDataPackID() => Save.SaveSlotLoaded ? Save.DataPackID : DataPackController.GetInstance().LoadedDataPackId;

    public static bool IsUsingDefaultDataPack(int dataPackID) => dataPackID == DataPackConstants.DefaultPackID;

    public static bool IsCustomLogoLeague(int leagueId) =>
        !DflLicenseHelper.IsDflLicensedLeague(leagueId) && (IsUsingDefaultDataPack(GetDataPackID()) || leagueId == AlwaysCustomLeague);

    public static bool IsCustomLogoClub(short clubDataID) => IsCustomLogoClub(clubDataID, GetDataPackID());

    public static bool IsCustomLogoClub(short clubDataID, int dataPackID) =>
        clubDataID > 0 && Shell.Mode == GameMode.Club && !ClubIDData.IsBundesligaTeam(clubDataID) && IsUsingDefaultDataPack(dataPackID);

    /// <summary>The address of a club's badge; empty while no server for badges is set, because the game then draws them itself.</summary>
    public static string GetClubCustomLogo(short clubDataId) =>
        PictureServers.Address(PictureServers.DefaultLogos, $"/images/logos/clubs/Default-{clubDataId}.png");

    /// <summary>
    /// The address of a league's badge; empty while no server for badges is set, because the game then draws them itself.
    /// </summary>
    public static string GetLeagueCustomLogo(int leagueId) =>
        PictureServers.Address(PictureServers.DefaultLogos, $"/images/logos/leagues/Default-{leagueId}.png");
}
