using Avalonia.Threading;

namespace Zor.Desktop;

/// <summary>Shows tutorials: some by themselves at the first visit of their page, all of them when they are asked for.</summary>
public static class TutorialController
{
    public const string PrefLookupPrependKey = "TutorialShownForScreen";

    /// <summary>The numbers under which the settings remember that the tutorials of the two bid dialogs have been shown.</summary>
    public const int BidsSent = 104,
        BidsReceived = 105;

    private const string OffKey = "TutorialsOff";

    /// <summary>The pages whose tutorials open by themselves at the first visit.</summary>
    // csharpier-ignore
    public static readonly IReadOnlyList<int> forcedScreenTutorials =
    [
        Constants.CLUB_OVERVIEW_SCREEN, Constants.MANAGER_SCREEN, Constants.TACTICS_SCREEN, Constants.TRAINING_UPGRADES_SCREEN,
        Constants.TRAINING_SCREEN, Constants.TRAINING_REPORTS_SCREEN, Constants.TRAINING_DRILLS_SCREEN, Constants.STADIUM_SCREEN,
        Constants.SCOUT_UPGRADES_SCREEN, Constants.SCOUT_SCREEN, Constants.SCOUT_REPORTS_SCREEN, Constants.SCOUT_ASSIGNMENTS_SCREEN,
        Constants.CLUBZONE_SCREEN, Constants.CLUBZONE_UPGRADE_SCREEN, Constants.CLUBZONE_REPORTS_SCREEN, Constants.CLUBZONE_ACTIONS_SCREEN,
        Constants.YOUTH_SCREEN, Constants.YOUTH_UPGRADES_SCREEN, Constants.YOUTH_REPORTS_SCREEN, Constants.YOUTH_PLAYERS_SCREEN,
    ];

    public static event Action? OnTutorialOpen;

    public static event Action? OnTutorialClose;

    /// <summary>Whether tutorials may open by themselves.</summary>
    public static bool AreOn
    {
        get => Settings.GetInt(OffKey) == 0;
        set => Settings.SetInt(OffKey, value ? 0 : 1);
    }

    /// <summary>
    /// From now on, tutorials open at the first visit of a page. They wait while a dialog is open, and need a user with a club.
    /// </summary>
    public static void Follow(UI hub) =>
        hub.OnScreenChanged += screen =>
        {
            TutorialHolderPanel.Leave();
            Dispatcher.UIThread.Post(
                () =>
                {
                    bool isFree = UI.Current == hub && !hub.IsBusy && hub.g_currentscreen == screen && !hub.Registry.IsShut(screen);
                    if (isFree && ModalController.IsWindowFree && UI.IsClubMode && Game.CurrentUserClub != null)
                        ShowTutorialForScreen(screen, automaticallyExecuted: true);
                },
                DispatcherPriority.Background
            );
        };

    public static void ShowTutorialForScreen(int screenID, bool automaticallyExecuted)
    {
        if (!automaticallyExecuted || ShowRequiredForAutomaticExecute(screenID))
            ShowTutorial(screenID);
    }

    /// <summary>For developers: the tutorials of all pages open by themselves, and at every visit.</summary>
    public static bool DevelopmentTesting { get; set; }

    /// <summary>Whether a page's tutorial should open by itself now. For users this is true only once for each page.</summary>
    public static bool ShowRequiredForAutomaticExecute(int screenID) =>
        DevelopmentTesting || forcedScreenTutorials.Contains(screenID) && IsFirst(screenID);

    public static void ShowTutorial(int screenID)
    {
        if (Tutorials.Of(screenID) is { } tutorial)
            Show(tutorial);
    }

    public static void Show(Tutorial tutorial) =>
        ModalController.Instance.ShowTutorialModal(
            [.. tutorial.Pages.Select(page => new TutorialStep(Say(page.Text), page.Position, page.Paths))],
            Written.Named(Translation.GetText("tutorial"), Translation.GetText(tutorial.Topic)),
            tutorial.IsOverAnotherModal
        );

    /// <summary>Shows the tutorial of a dialog when it opens for the first time.</summary>
    public static void ShowOnce(Tutorial tutorial, int number)
    {
        if (IsFirst(number))
            Show(tutorial);
    }

    /// <summary>A text of the tutorials, with the figures that the game's rules set.</summary>
    public static string Say(TextKey key) =>
        Translation.GetText(
            key,
            ("n", CustomerDataController.CustomerDataHolder.Metadata.HoursBetweenFreePacks.ToString(AppState.Culture)),
            ("Number", LiveBidsReceivedController.RoundLimit.ToString(AppState.Culture)),
            ("Zor Credits", Translation.GetText("upgrades-zor-credits"))
        );

    /// <summary>Lets all tutorials open by themselves once more.</summary>
    public static void ClearTutorialHistory()
    {
        foreach (int screen in (IEnumerable<int>)[.. forcedScreenTutorials, BidsSent, BidsReceived])
            ClearTutorialHistoryForScreen(screen);
    }

    public static void ClearTutorialHistoryForScreen(int screenID) => Settings.DeleteKey(PrefLookupPrependKey + screenID);

    public static void TutorialOpen() => OnTutorialOpen?.Invoke();

    public static void TutorialClose() => OnTutorialClose?.Invoke();

    /// <summary>Whether a tutorial has not been shown yet. It counts as shown from now on, even if the user closes it at once.</summary>
    private static bool IsFirst(int number)
    {
        if (DevelopmentTesting)
            return true;
        if (!AreOn || Settings.HasKey(PrefLookupPrependKey + number))
            return false;
        Settings.SetInt(PrefLookupPrependKey + number, 1);
        // Saved at once, in case the game crashes later.
        Settings.Save();
        return true;
    }
}
