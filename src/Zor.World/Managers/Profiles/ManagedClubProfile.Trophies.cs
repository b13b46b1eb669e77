namespace Zor.World;

/// <remarks>The trophies that the user has won with his clubs.</remarks>
public sealed partial class ManagedClubProfile
{
    public void AddLeagueTrophy(int leagueID) =>
        Win(
            Trophy.TrophyType.League,
            leagueID,
            DflLicenseHelper.IsDflLicensedLeague(leagueID) ? $"League-{leagueID}-dfl" : $"League - {leagueID}",
            "Trophies/Leagues/"
        );

    public void AddCupTrophy(CupData cupData) =>
        Win(Trophy.TrophyType.Cup, cupData.CupDataID, $"{cupData.CountryCode} - {cupData.CupDataID}", "Trophies/Cup/");

    public void AddContinentalTrophy(int compID) => Win(Trophy.TrophyType.Continental, compID, $"Cont - {compID}", "Trophies/Continental/");

    private void Win(Trophy.TrophyType type, int competition, string id, string folder)
    {
        var trophy = new Trophy(type, competition, id, folder + id, RunningSeasonID);
        AddOrUpdateTrophy(trophy, CurrentClubID);
        if (Save.SaveSlotLoaded)
            UserManagerProfileController.AddOrUpdateTrophy(CurrentClubID, new Trophy(trophy));
    }
}
