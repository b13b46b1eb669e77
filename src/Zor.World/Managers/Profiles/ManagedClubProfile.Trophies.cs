namespace Zor.World;

/// <remarks>The trophies that the user has won with his clubs.</remarks>
public sealed partial class ManagedClubProfile
{
    /// <summary>The trophies since the last save. They are lost if the user leaves without saving, so the account does not know them yet.</summary>
    private readonly List<(short Club, Trophy Trophy)> unsavedTrophies = [];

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
            unsavedTrophies.Add((CurrentClubID, new Trophy(trophy)));
    }

    /// <summary>Copies new trophies into the user's account. To be called when the career has been saved.</summary>
    public void TellAccountOfTrophies()
    {
        foreach (var (club, trophy) in unsavedTrophies)
            UserManagerProfileController.AddOrUpdateTrophy(club, trophy);
        unsavedTrophies.Clear();
    }
}
