using Avalonia.Controls;
using Avalonia.Threading;

namespace Zor.Desktop;

/// <summary>Shows after each match how much experience the user has gained, and celebrates when that leads to a new level.</summary>
public sealed class LevelupModal : Panel
{
    private static readonly ModalRow Row = new("Modals/LevelupModal") { ClosesByPressBeside = false, ClosesByEscape = false };

    private readonly UserManagerProfile profile = UserManagerProfileController.GetUserManagerProfileCurrent();

    /// <summary>Shows the experience from the user's last match. It is added when he presses Continue.</summary>
    /// <param name="done">Called when he presses Continue. After a new level, the page about him opens instead.</param>
    public static void Open(Action done)
    {
        if (ModalController.Instance.IsModalActive(Row.Name))
            return;
        var match = new MatchXPReward(LevelUpScreen.PlayedFix);
        match.CalculateXP();
        var modal = ModalController.Instance.Show<LevelupModal>(Row);
        modal.ShowMatch(match, done);
    }

    /// <summary>Celebrates a new level over the whole window.</summary>
    public static void Celebrate(int level)
    {
        var modal = ModalController.Instance.Show<LevelupModal>(Row);
        modal.ShowRewards(level);
    }

    /// <summary>The same for a level whose rewards the user has not got yet, because the game ended before he pressed the button.</summary>
    public static void CelebrateLate() =>
        Celebrate(UserManagerProfileController.LevelWith(UserManagerProfileController.GetUserManagerProfileCurrent().ManagerXP).Level);

    private void ShowMatch(MatchXPReward match, Action done)
    {
        var next = new CornerButton { Word = Translation.GetText("continue") }.Id("ContinueButton");
        next.OnPress(() =>
        {
            // Only now: a career that is saved and left with this dialog open shows it again.
            LevelUpScreen.AwardedXP = true;
            UserManagerProfileController.AddManagerXPAfterMatch(match.Total);
            if (UserManagerProfileController.CanLevelUp())
            {
                ShowRewards(UserManagerProfileController.LevelWith(profile.ManagerXP).Level);
                return;
            }
            ModalController.Instance.CloseModal();
            done();
        });
        Children.AddRange([new MatchXPPanel(match), next]);
        next.Loaded += (_, _) =>
        {
            next.Focus();
            AudioController.Instance.PlayShowListOfItems();
        };
    }

    private void ShowRewards(int level)
    {
        Children.Clear();
        Children.Add(
            new LevelRewardsView(
                profile,
                level,
                Stage.GetCompact(this),
                () =>
                {
                    var reward = UserManagerProfileController.GetRewards(profile.ManagerLevel, level);
                    Rewards.Fly(this.Node("Rewards"), new DailyLoginRewardsContents { Credits = reward.Credits, Boosts = reward.Boosts });
                    ModalController.Instance.CloseModal();
                    UserManagerProfileController.ManagerLevelUp();
                    // Posted, so that the dialog disappears before the next page is made, and because the account needs a moment to confirm
                    // the level.
                    Dispatcher.UIThread.Post(() => Shell.Current.PostWhenFree(ShowGains), DispatcherPriority.Background);
                }
            )
        );
    }

    private void ShowGains()
    {
        Rewards.TakeCash();
        if (profile.BaseManagerType == ManagerType.Unselected)
            ManagerSelectModal.Open(ShowManager);
        else
            ShowManager();
    }

    private static void ShowManager() => UI.Current?.ChangeScreen(Constants.MANAGER_SCREEN, forceRedraw: true);
}
