using Avalonia.Threading;

namespace Zor.Desktop;

/// <summary>Once the user is at home and free, one thing at a time that waits for him comes to him by itself.</summary>
public static class HomeModals
{
    public static void Follow(UI hub) =>
        hub.OnScreenChanged += screen =>
        {
            if (screen == Constants.CLUB_OVERVIEW_SCREEN)
                Dispatcher.UIThread.Post(() => LaunchIfRequired(hub), DispatcherPriority.Background);
        };

    private static void LaunchIfRequired(UI hub)
    {
        bool isFree = UI.Current == hub && !hub.IsBusy && hub.g_currentscreen == Constants.CLUB_OVERVIEW_SCREEN;
        if (!isFree || ModalController.Instance.IsModalDisplayed || Settings.GetInt(Constants.PREFS_GAMES_PLAYED) == 0)
            return;
        if (!CustomerDataController.HasReceived(CustomerDataController.NewUserReward))
            BonusModal.OpenStarterPack();
        else if (CustomerDataController.IsDailyLoginDue)
            DailyLoginModal.Open();
        else if (Game.LedClubID != 0 && SpotlightRefreshModal.IsDue)
            hub.Look(SpotlightRefreshModal.Open);
    }
}
