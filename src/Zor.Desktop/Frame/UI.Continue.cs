using Avalonia.Input;
using Avalonia.Threading;

namespace Zor.Desktop;

/// <remarks>The one button that moves time.</remarks>
public sealed partial class UI
{
    /// <summary>One press of the user may stand for several, but not for ever.</summary>
    private const int MostPresses = 10;

    /// <summary>So many letters of a name leave room for the day beside them; longer ones are written as on a scoreboard.</summary>
    private const int LongestTeam = 14;

    /// <summary>The calendar is about to run.</summary>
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
                Messages.ToAnswer != null,
                game.CurrentDate,
                IsReviewBefore(NextOwnMatch) ? DateTime.MinValue : NextOwnMatch,
                country?.RequiresSquadSelection == true,
                country?.SquadDue,
                TeamsAhead
            );
        }
    }

    /// <summary>Countries play on while the season of the clubs ends, and the calendar stops for that on the first day of a month.</summary>
    private static bool IsReviewBefore(DateTime match)
    {
        if (Game.CurrentUserClub is not { } own || Game.CurrentUserManagedAssociation == null)
            return false;
        var next = Association.GetSeasonStartDate(own.AssociationID, Season.GetNextSeasonID(Season.GetCurrentSeasonID()));
        return TimeDateHelpers.GetStartOfMonth(next) is var end && Game.GetInstance().CurrentDate < end && end <= match;
    }

    /// <summary>Whose match comes next and which country he leads; null for who leads one team only.</summary>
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
            return (OtherTeamFirst.Next(own.ClubID, GameMode.Club)?.Time == NextOwnMatch ? club : nation, nation);
        }
    }

    /// <summary>A match day goes by the page that it asked for; all else by the one that the user sees.</summary>
    private int PageToGoOnFrom =>
        Game.GetInstance().Matchday.FlowPosition == FlowPosition.Off ? g_currentscreen : opened ?? GameLoopController.Instance.Page;

    private PageStep? StepOfPage => screens.GetValueOrDefault(g_currentscreen)?.NextStep;

    /// <summary>Goes on with what the page shows, or opens what wants an answer; otherwise lets the days pass until the user is needed.</summary>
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
        if (game.Matchday.FlowPosition == FlowPosition.Off && Messages.ToAnswer is { } letter && Registry.Has(Constants.INBOX_SCREEN))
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
            // What has waited for the days may have given the world to another worker, to save it for instance.
        } while (!IsBusy && !IsSomethingToSee(before, page) && ++presses < MostPresses);
        // Whoever can't play today keeps the others from the pitch, and this is the way out.
        if (g_currentscreen == Constants.TACTICS_SCREEN)
            Frame.FindShown("ReplaceAbsent")?.Focus(NavigationMethod.Tab);
    }

    /// <summary>The user sees what his last match has taught him before time goes on.</summary>
    public void TeachManager()
    {
        if (!LevelUpScreen.AwardedXP)
            LevelupModal.Open(() => _ = Core.Background.Watch(ContinueButtonClick()));
    }

    /// <summary>The match day has waited for nothing else.</summary>
    public void GoOnWithNumbers()
    {
        if (TacticsController.WithoutNumber.Any())
            RedrawPage();
        else
            _ = Core.Background.Watch(Proceed());
    }

    /// <summary>False where a match day stopped for a page that does not exist, or the calendar for a question that was answered without the user.</summary>
    private bool IsSomethingToSee((DateTime, FlowPosition) before, int page)
    {
        var game = Game.GetInstance();
        bool hasMoved = GameLoopController.Instance.IsPaused || before != (game.CurrentDate, game.Matchday.FlowPosition);
        return hasMoved && (game.Matchday.FlowPosition == FlowPosition.Off || Registry.Has(page));
    }

    /// <summary>Saves the career behind a sign, once whatever the user has just pressed is done.</summary>
    /// <param name="saved">What follows, unless it cannot be saved.</param>
    public void SaveCareer(Action? saved = null)
    {
        if (Save.SaveSlotLoaded)
            Dispatcher.UIThread.Post(() => WhenFree(() => _ = Core.Background.Watch(Keep())));

        async Task Keep()
        {
            bool isKept = false;
            Save.OnSaveSuccess += Note;
            await Work(Save.SaveData, Translation.GetText("saving-please-wait"));
            Save.OnSaveSuccess -= Note;
            if (isKept)
                saved?.Invoke();

            void Note() => isKept = true;
        }
    }

    /// <summary>Gives the world to a worker until the work is done, and shows it anew then.</summary>
    /// <param name="reason">What the player waits for, when it is not the calendar.</param>
    public async Task Work(Action work, string? reason = null)
    {
        IsBusy = true;
        Frame.ShowBusy(true, reason);
        // A failed step is reported by the calendar itself, and anything worse by the task.
        await Core.Background.Run(() => SpareMemory.ClearBehind(work));
        // What the work has told the window still waits there: results, dates and faults.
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
            screens.GetValueOrDefault(before)?.Redraw();
        Frame.Refresh();
    }

    /// <summary>What fails must not keep others waiting, nor the page from showing what the days have brought.</summary>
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
