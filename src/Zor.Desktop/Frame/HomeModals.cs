using Avalonia.Threading;

namespace Zor.Desktop;

/// <summary>
/// Opens the dialogs that wait for the user, one at a time, when he is on his home page and no other dialog is open. The first comes after
/// his first match.
/// </summary>
public sealed class HomeModals
{
    private static readonly TimeSpan Pause = TimeSpan.FromMinutes(5);

    private readonly UI hub;
    private DateTime lastAutoLaunchOverviewScreen;
    private DateTime nextSpotlight = SpotlightController.NextChange;
    private int matches;

    private HomeModals(UI hub) => this.hub = hub;

    private bool IsFree =>
        UI.Current == hub && !hub.IsBusy && hub.g_currentscreen == Constants.CLUB_OVERVIEW_SCREEN && ModalController.IsWindowFree;

    public static void Follow(UI hub)
    {
        var modals = new HomeModals(hub);
        hub.OnScreenChanged += screen =>
        {
            if (screen == Constants.CLUB_OVERVIEW_SCREEN)
                Dispatcher.UIThread.Post(modals.LaunchIfRequired, DispatcherPriority.Background);
        };
    }

    private void LaunchIfRequired()
    {
        if (!IsFree || Settings.GetInt(Constants.PREFS_GAMES_PLAYED) == 0)
            return;
        var now = CustomerDataController.ServerTime;
        // The prediction for a tournament can't wait, so it does not keep to the pause.
        if (WinnerPrediction.Due is { } tournament)
            hub.Look(() => WorldCupPredictionWinnerModal.Open(tournament));
        // Nobody who has a dialog before him reads why the calendar has stopped, so it comes at the next visit.
        else if (now - lastAutoLaunchOverviewScreen < Pause || ToastController.Instance.IsStopTold || !Launch())
            return;
        lastAutoLaunchOverviewScreen = now;
    }

    /// <returns>Whether there was anything to show.</returns>
    private bool Launch()
    {
        if (CustomerDataController.IsNewUserRewardDue)
            BonusModal.OpenStarterPack();
        else if (CustomerDataController.IsDailyLoginDue)
            DailyLoginModal.Open();
        else if (Game.CurrentUserClub != null && nextSpotlight != SpotlightController.NextChange)
        {
            nextSpotlight = SpotlightController.NextChange;
            hub.Look(SpotlightRefreshModal.Open);
        }
        else if (matches != Game.GetInstance().App.NumGamesPlayedThisSession)
        {
            matches = Game.GetInstance().App.NumGamesPlayedThisSession;
            if (!EnjoymentModal.LaunchIfRequired())
                hub.Look(() => PracticeOffers.LaunchIfRequired(matches));
        }
        else
            return false;
        return true;
    }
}
