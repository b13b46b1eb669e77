using Avalonia.Controls;

namespace Zor.Desktop.Tests;

/// <summary>A window for a whole career, with a data folder of its own.</summary>
public sealed class CareerWindow : IDisposable
{
    private readonly IShell before = Shell.Current;
    private readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("zor24-career-");

    public CareerWindow()
    {
        DataFolder.Open(folder.FullName);
        // The manager of the test before may have gained a level.
        UserManagerProfileData.Forget();
        Shell.Current = new WindowShell();
        // Nobody is there to read the tutorials.
        TutorialController.AreOn = false;
        // Rewards for users who have played before would cover the page.
        Settings.SetInt(Constants.PREFS_GAMES_PLAYED, 0);
        // Only the very first career goes on to its first match by itself.
        Settings.SetInt(CareerBuild.Landed, 1);
    }

    public TestWindow Test { get; } = new();

    /// <summary>A new career at the first club that the picker offers, open on its first day.</summary>
    /// <param name="others">Countries that are played beside its own.</param>
    public static UI Begin(params int[] others)
    {
        var game = WorldLoader.Load();
        var choice = new ClubChoice();
        choice.SelectContinent(0);
        game.ChosenCountries = [choice.Country, .. others];
        game.InitialiseAll(choice.Club.ID, seed: 7, gameLoading: false);
        return OpenCareer.Show();
    }

    /// <summary>Presses the button that moves time, and does what a match or an invitation asks for first.</summary>
    /// <returns>Whether the club was invited somewhere, and has stayed at home.</returns>
    public bool Continue(UI hub)
    {
        var game = Game.GetInstance();
        if (hub.g_currentscreen == Constants.TACTICS_SCREEN)
            game.CurrentManagedClub.PickTeam();
        if (hub.g_currentscreen == Constants.MATCH_SCREEN)
            hub.Frame.Node<Button>("SkipToEnd").Press();
        var press = hub.ContinueButtonClick();
        while (!press.IsCompleted || hub.IsBusy)
            Test.Settle();
        Test.Settle();
        if (!LevelUpScreen.AwardedXP && Test.Modals.FindModal("LevelupModal") is { } lesson)
            // The celebration of an earlier match's new level may still stand there.
            ((Button)(lesson.FindShown("ContinueButton") ?? lesson.FindShown("RewardsContinueButton"))!).Press();
        if (Test.Modals.FindModal("PreSeasonCompModal") is not { } invitations)
            return false;
        ((Button)invitations.FindShown("SkipBtn")!).Press();
        Test.Settle();
        return true;
    }

    public void Dispose()
    {
        UI.Close();
        Game.instance?.sqLiteDataService?.CloseConnection();
        Game.instance = null;
        Save.CurrentSlot = -1;
        Shell.Current = before;
        Test.Dispose();
        folder.Delete(true);
    }
}
