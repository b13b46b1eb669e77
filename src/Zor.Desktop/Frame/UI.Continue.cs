using Avalonia.Input;
using Avalonia.Threading;

namespace Zor.Desktop;

/// <remarks>The Continue button, the only one that lets time pass.</remarks>
public sealed partial class UI
{
    /// <summary>How many steps a single press of Continue can take at most.</summary>
    private const int MostPresses = 10;

    /// <summary>
    /// The most letters of a team's name that leave room for the day beside it. Longer names are shortened as on a scoreboard.
    /// </summary>
    private const int LongestTeam = 14;

    /// <summary>Raised when the calendar is about to run.</summary>
    public event Action? OnContinueClick;

    /// <summary>What the button says now; read only while the world is free.</summary>
    public ContinueState ContinueState
    {
        get
        {
            if (StepOfPage is { } step)
                return new(Translation.GetText("continue"), step.Next);
            var game = Game.GetInstance();
            var country = Game.CurrentUserManagedAssociation;
            return ContinueState.Of(
                game.Matchday.FlowPosition,
                PageToGoOnFrom,
                Messages.ToOpen != null,
                game.CurrentDate,
                IsReviewBefore(NextOwnMatch) ? DateTime.MinValue : NextOwnMatch,
                country?.RequiresSquadSelection == true,
                country?.SquadDue,
                TeamsAhead,
                TrainingAhead
            );
        }
    }

    /// <summary>
    /// In the hour of the week's training, Continue leads to the drills. Once the user has seen them, it holds the session.
    /// </summary>
    private static TextKey? TrainingAhead =>
        !WeeklyTraining.WaitsForUser ? null
        : GameLoopController.Instance.TrainingShown == Game.GetInstance().CurrentDate ? "start-training"
        : "task-training";

    /// <summary>
    /// Whether the end of the clubs' season comes before a match. Countries play on then, but the calendar first stops on the first day of
    /// a month.
    /// </summary>
    private static bool IsReviewBefore(DateTime match)
    {
        if (Game.CurrentUserClub is not { } own || Game.CurrentUserManagedAssociation == null)
            return false;
        var next = Association.GetSeasonStartDate(own.AssociationID, Season.GetNextSeasonID(Season.GetCurrentSeasonID()));
        return TimeDateHelpers.GetStartOfMonth(next) is var end && Game.GetInstance().CurrentDate < end && end <= match;
    }

    /// <summary>The team that plays the next match, and the country that the user leads. Null for a user who leads only one team.</summary>
    private static (string Match, string Squad)? TeamsAhead
    {
        get
        {
            if (Game.CurrentUserClub is not { } own || Game.CurrentUserManagedAssociation?.Data is not { } country)
                return null;
            string nation = country.Name.Length > LongestTeam ? country.Code : country.Name,
                club = Looks.ShortNameOf(Looks.Club(own.ClubID));
            if (club.Length > LongestTeam)
                club = Translation.Upper(Club.GetShortName(own.ClubID));
            // Played matches stay in the calendar's current hour until all other results are in.
            var next = Game.GetInstance()
                .g_season.Schedule.Index.OfTeamBetween(own.ClubID, GameMode.Club, Game.GetInstance().CurrentDate, DateTime.MaxValue)
                .FirstOrDefault(match => !match.IsPlayed);
            return (next?.Time == NextOwnMatch ? club : nation, nation);
        }
    }

    /// <summary>
    /// The page from which Continue goes on: on a match day the one that the day has asked for, otherwise the one that the user sees.
    /// </summary>
    private int PageToGoOnFrom =>
        Game.GetInstance().Matchday.FlowPosition == FlowPosition.Off ? g_currentscreen : opened ?? GameLoopController.Instance.Page;

    /// <summary>Where Continue leads on this page first; null when it lets time pass.</summary>
    public PageStep? StepOfPage => screens.GetValueOrDefault(g_currentscreen)?.NextStep;

    /// <summary>
    /// Takes the next step of the page, or opens a message that wants an answer. Otherwise lets the days pass until the user is needed.
    /// </summary>
    public Task ContinueButtonClick()
    {
        if (!IsBusy && StepOfPage is { } step)
        {
            step.Take();
            return Task.CompletedTask;
        }
        if (OnlineServices.Adverts == null || IsBusy || g_currentscreen != Constants.MATCH_PREVIEW_SCREEEN)
            return Proceed();
        if (!App.SkipMatch)
            AnalyticsController.LogEvent("matchPlayMode", ("playMode", "Full"));
        AnalyticsController.LogEvent("adInt_matchStart", ("clubname", Game.CurrentUserClubData?.Name));
        AdsController.ShowBeforeMatch(() => _ = Core.Background.Watch(Proceed()), PracticeOffers.Invite);
        return Task.CompletedTask;
    }

    private async Task Proceed()
    {
        if (IsBusy || AppState.StopGameContinue || App.ReturningFromMatchday)
            return;
        var game = Game.GetInstance();
        if (game.Matchday.FlowPosition == FlowPosition.Off && Messages.ToOpen is { } letter && Registry.Has(Constants.INBOX_SCREEN))
        {
            Interrupt(Constants.INBOX_SCREEN, letter.Id);
            return;
        }
        if (!LevelUpScreen.AwardedXP)
        {
            TeachManager();
            return;
        }
        ComeBack();
        OnContinueClick?.Invoke();
        int presses = 0,
            page = PageToGoOnFrom;
        (DateTime, FlowPosition) before;
        do
        {
            before = (game.CurrentDate, game.Matchday.FlowPosition);
            opened = null;
            var mode = Shell.Mode;
            await Work(() => game.Continue(page));
            if (Shell.Mode != mode)
                interrupted ??= mode;
            page = opened ?? GameLoopController.Instance.Page;
            // An action that has waited for the calendar may have started another worker, for instance to save the career.
        } while (!IsBusy && !IsSomethingToSee(before, page) && ++presses < MostPresses);
        // A player who can't play today keeps the match from starting. The button that replaces him gets the focus.
        if (g_currentscreen == Constants.TACTICS_SCREEN)
            Frame.FindShown("ReplaceAbsent")?.Focus(NavigationMethod.Tab);
    }

    /// <summary>Shows the user what he has learned from his last match, before time goes on.</summary>
    public void TeachManager()
    {
        if (!LevelUpScreen.AwardedXP)
            LevelupModal.Open(() => _ = Core.Background.Watch(ContinueButtonClick()));
    }

    /// <summary>Goes on with the match day once all players have their numbers, since it waited for nothing else.</summary>
    public void GoOnWithNumbers()
    {
        if (TacticsController.WithoutNumber.Any())
            RedrawPage();
        else
            _ = Core.Background.Watch(Proceed());
    }

    /// <summary>
    /// Whether the calendar has stopped for something that the user can see. False if a match day has stopped for a page that does not
    /// exist, or if a question was answered without him.
    /// </summary>
    private bool IsSomethingToSee((DateTime, FlowPosition) before, int page)
    {
        var game = Game.GetInstance();
        bool hasMoved = GameLoopController.Instance.IsPaused || before != (game.CurrentDate, game.Matchday.FlowPosition);
        return hasMoved && (game.Matchday.FlowPosition == FlowPosition.Off || Registry.Has(page));
    }

    /// <summary>Saves the career once the user's last press has been dealt with, and shows a sign meanwhile.</summary>
    /// <param name="saved">Called after the save, unless it fails.</param>
    /// <param name="before">Writes other files of the career on the same worker, so that the window does not wait for the disk.</param>
    public void SaveCareer(Action? saved = null, Action? before = null)
    {
        if (Save.SaveSlotLoaded)
            Dispatcher.UIThread.Post(() => WhenFree(() => _ = Core.Background.Watch(Keep())));

        async Task Keep()
        {
            bool isKept = false;
            Save.OnSaveSuccess += Note;
            await Work(
                () =>
                {
                    before?.Invoke();
                    Save.SaveData();
                },
                Translation.GetText("saving-please-wait")
            );
            Save.OnSaveSuccess -= Note;
            if (isKept)
                saved?.Invoke();

            void Note() => isKept = true;
        }
    }

    /// <summary>Gives the world to a worker until the work is done, and draws the page anew after that.</summary>
    /// <param name="reason">What the player waits for, when it is not the calendar.</param>
    public async Task Work(Action work, string? reason = null)
    {
        IsBusy = true;
        Frame.ShowBusy(true, reason);
        // The calendar reports errors in its steps itself, and the task reports all others.
        await Core.Background.Run(() => SpareMemory.ClearBehind(work));
        // Lets the window deal first with what the work has sent to it: results, dates and errors.
        await Dispatcher.UIThread.InvokeAsync(static () => { }, DispatcherPriority.Default);
        IsBusy = false;
        Frame.ShowBusy(false);
        int before = g_currentscreen;
        isPageNew = false;
        while (!IsBusy && waiting.TryDequeue(out var action))
        {
            isPageNew = false;
            Try(action);
        }
        if (g_currentscreen != HomeScreen || Stage.Current?.ModalController.IsModalDisplayed == true)
            Frame.HideResults();
        if (before == g_currentscreen && !isPageNew)
            RedrawPage(inPlace: reason != null);
        Frame.Refresh();
    }

    /// <summary>
    /// Runs an action that has waited for the calendar. An error in it must neither stop the others nor keep the page from being drawn
    /// anew.
    /// </summary>
    private static void Try(Action action)
    {
        try
        {
            action();
        }
        catch (Exception fault)
        {
            Debug.LogException(fault);
        }
    }
}
