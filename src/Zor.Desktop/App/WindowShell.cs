using System.Diagnostics;
using Avalonia.Threading;

namespace Zor.Desktop;

/// <summary>Passes what the simulated world has to show on to the window, from any thread.</summary>
public sealed class WindowShell : IShell
{
    /// <summary>
    /// The shortest time between two changes of the date. The eye could not follow more, and the world would wait for the window.
    /// </summary>
    private static readonly TimeSpan Frame = TimeSpan.FromMilliseconds(15);

    private long lastDate;

    /// <summary>True from the moment another page is asked for until it is shown.</summary>
    private bool isLeaving;

    /// <summary>Raised when the clock of the career has moved. Like all events here, it is raised on the window's thread.</summary>
    public event Action<DateTime>? DateChanged;

    /// <summary>Raised with a sentence about what is being done, and how much is done, from 0 to 1.</summary>
    public event Action<string, float>? LoadingChanged;

    public event Action<string>? TipChanged;

    /// <summary>Raised while the days pass, when matches of other clubs are due or decided.</summary>
    public event Action<PassingDay>? MatchdayPassed;

    public void ShowToast(string text, ToastKind kind = ToastKind.News) => Show(() => ToastController.Instance.ShowToast(text, kind));

    public void ShowSaveToast() => Show(() => ToastController.Instance.ShowSaveToast());

    public void ShowSaveToastDone() => Show(() => ToastController.Instance.ShowSaveToastDone());

    public void ShowSaveToastFailed() => Show(() => ToastController.Instance.ShowSaveToastFailed());

    public void SaveCareer() => Post(() => UI.Current?.SaveCareer());

    public void ShowLoading(string text) => Post(() => Stage.Current?.Busy.Children.Add(new LoadingCover(text)));

    public void HideLoading() => Post(() => Stage.Current?.Busy.Children.Clear());

    /// <summary>Closes all dialogs and draws the page behind anew, since the rules call this after they have changed the world.</summary>
    public void CloseAllModals() =>
        Show(() =>
        {
            ModalController.Instance.CloseAllModals();
            // A page that is about to be left is not drawn anew: an inbox would open the first letter of the user's new club.
            if (!isLeaving)
                PlayerProfileHelpers.Refresh();
        });

    public void ShowConfirmModal(string title, string text, Action confirmed, string button, bool isDanger = false) =>
        Show(() =>
            ModalController.Instance.ShowConfirmModal(
                title,
                text,
                () =>
                {
                    ModalController.Instance.CloseModal();
                    confirmed();
                },
                button,
                isDanger: isDanger
            )
        );

    public void ShowSquadModal(short clubId, int playerId) => Show(() => SquadModal.Show(clubId, playerId));

    /// <summary>Changes the page as soon as no worker uses the world.</summary>
    public void ChangeScreen(int screenId, object? subject = null)
    {
        isLeaving = true;
        Post(() =>
        {
            isLeaving = false;
            UI.Current?.ChangeScreen(screenId, subject, forceRedraw: true);
        });
    }

    /// <summary>
    /// Makes the stadium and everybody in it on this thread, while the calendar still shows its sign. On the window's thread, the window
    /// would stand still.
    /// </summary>
    public void ShowMatch(SeController match) =>
        UI.Undisturbed(() =>
        {
            var watched = new WatchedMatch(match);
            if (MatchScenes.Has3D && MatchSettings.View == MatchViewType.View_3D)
                Surface.Prepare(watched.Stadium.ToPrepare);
            ChangeScreen(Constants.MATCH_SCREEN, watched);
        });

    public void ShowModal(GameModal modal, object? subject = null)
    {
        // While days run by themselves, the user's answers are given for him, so that these dialogs don't open.
        if (App.DEBUG_TOOLS_PROCESSING && modal is GameModal.PlayerContract or GameModal.ContractTalks or GameModal.ContextualOffer)
            return;
        if (modal == GameModal.SquadNumbers)
            Show(() =>
                UI.Current?.WhenFree(() =>
                    SquadNumberModal.Open(lineup: [.. TacticsController.WithoutNumber], saved: UI.Current.GoOnWithNumbers)
                )
            );
        else if (modal is GameModal.Sacked)
            Show(() => UI.Current?.Look(SackedModal.Open));
        else if (modal is GameModal.Experience)
            Show(() => UI.Current?.WhenFree(UI.Current.TeachManager));
        else if (modal is GameModal.InvestorObjectives)
            Show(() => UI.Current?.Look(InvestorObjectiveScreen.Open));
        else if (modal is GameModal.GameOver)
            Show(() => UI.Current?.Look(GameOverModal.Open));
        else if (modal is GameModal.JobOffers)
            Show(() => UI.Current?.Look(JobOffersModal.Open));
        else if (modal is GameModal.PlayerContract or GameModal.ContractTalks && subject is int player)
            Show(() => UI.Current?.WhenFree(() => PlayerProfileHelpers.ShowContract(player, offersNew: modal == GameModal.ContractTalks)));
        else if (modal is GameModal.ContextualOffer)
            // Whatever else the new month brings, such as the review of the season, opens first.
            Show(() => UI.Current?.WhenFree(() => Show(() => UI.Current?.Look(ContextualShopOffer.Open))));
        else if (modal is GameModal.InternationalSquadSelection)
            Show(() => UI.Current?.Look(InternationalSquadSelectionModal.Open));
        else if (modal is GameModal.PreSeasonCompetition)
            Show(() => UI.Current?.WhenFree(PreSeasonCompModal.Open));
        else if (subject is CompetitionWin win)
            Show(() => UI.Current?.WhenFree(() => CompetitionWinnersModal.Open(win)));
        else if (subject is (bool isCredits, int cost))
            Show(() =>
                InsufficientBoostCreditModal.Open(
                    isCredits ? InsufficientBoostCreditModal.CurrencyType.Credits : InsufficientBoostCreditModal.CurrencyType.Boosts,
                    cost
                )
            );
    }

    public void ShowMatchdayPanel(int scheduleIndex)
    {
        if (PassingDay.Of(scheduleIndex, GameLoopController.Instance.DelayInSecs) is { } day)
            Post(() => MatchdayPassed?.Invoke(day));
    }

    public void UpdateGameDate()
    {
        if (lastDate != 0 && Stopwatch.GetElapsedTime(lastDate) < Frame)
            return;
        lastDate = Stopwatch.GetTimestamp();
        var date = Game.GetInstance().CurrentDate;
        Post(() => DateChanged?.Invoke(date));
    }

    public void ShowLoadingText(string text) => Post(() => TipChanged?.Invoke(text));

    public void SetLoadingScreenStatus(string text, float progress) => Post(() => LoadingChanged?.Invoke(text, progress));

    /// <summary>Shows something unless the window has closed meanwhile: a save can take longer than the window is open.</summary>
    private void Show(Action show) =>
        Post(() =>
        {
            if (Stage.Current != null)
                show();
        });

    public void Post(Action action) => Dispatcher.UIThread.Post(action);

    public void PostWhenFree(Action action) =>
        Post(() =>
        {
            // While a career is being made, there is no hub yet and its days pass behind the loading page. So the action waits until that
            // page is gone.
            if (Stage.Current?.Page.Shown is LoadingPage loading)
                loading.DetachedFromVisualTree += (_, _) => PostWhenFree(action);
            else if (UI.Current is { } hub)
                hub.WhenFree(action);
            else
                action();
        });
}
