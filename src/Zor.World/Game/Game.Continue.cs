namespace Zor.World;

/// <remarks>The clock of the career.</remarks>
public partial class Game
{
    public const byte TransfersProcessedHourOfDay = 9;
    public const byte CupDrawHourOfDay = 12;
    public const byte ContinentalCupDrawHourOfDay = 20;
    public const int MaxHoursToProgress = 72;
    public const int JobOfferPercentage = 60;

    /// <summary>Raised when a step of the calendar has failed.</summary>
    public event Action<CalendarFault>? StepFailed;

    /// <summary>Whether a step has failed since the career was opened. From then on its saves may hold the damage.</summary>
    private bool hasFailed;

    public App App { get; set; } = new();

    /// <summary>The last hour whose work was done. It may lag behind the clock, because a match day moves the clock on.</summary>
    public DateTime LastHourWorked { get; set; }

    /// <summary>
    /// Lets the hours pass until the user is needed, but for three days at most. Meanwhile only the calling thread may use the world.
    /// </summary>
    /// <param name="page">Where the user is, if he has left the page that the calendar opened.</param>
    public void Continue(int? page = null)
    {
        if (IsCareerOver)
        {
            CreateClubGameOverManager.CheckGameOverOnOpen();
            return;
        }
        var loop = GameLoopController.Instance;
        HideLoadingScreenInfo();
        loop.Reset();
        loop.Page = page ?? loop.Page;
        RandomEvent.MEDIA_QUESTION_SENT_TODAY = false;
        // A country that fails again is reported again, and must not keep the rest of the world from going on.
        if (!Do("new seasons", FinishSeasons))
            loop.Reset();
        if (!PassHours(loop, new HourlyWork(this, loop)))
            return;
        Save.SaveIfDue();
        loop.ShowInboxIfApplicable();
        loop.ShowNextScreen();
    }

    /// <summary>
    /// Does one step of the calendar. If it fails, the rest of the hour goes on, the fault is reported, and the calendar stops after the
    /// hour.
    /// </summary>
    /// <returns>Whether the step succeeded.</returns>
    internal bool Do(string step, Action work)
    {
        try
        {
            work();
            return true;
        }
        catch (Exception cause)
        {
            Report(step, cause);
            GameLoopController.Instance.PauseGameLoop(-1);
            return false;
        }
    }

    /// <summary>Does a step for each of several things. One that fails is reported, and keeps none of the others from its turn.</summary>
    internal void DoForEach<T>(string step, IEnumerable<T> things, Action<T> work)
    {
        foreach (var thing in things.ToList())
            Do(step, () => work(thing));
    }

    /// <summary>Tells the user of a failed step, so that he can go back to the save before it. The career goes on all the same.</summary>
    internal void Report(string step, Exception cause)
    {
        if (!hasFailed)
            Save.KeepGoodSave();
        hasFailed = true;
        var fault = new CalendarFault(CurrentDate, step, cause);
        Debug.LogException(fault);
        StepFailed?.Invoke(fault);
    }

    /// <returns>Whether the calendar has stopped; false while a match is shown.</returns>
    private bool PassHours(GameLoopController loop, HourlyWork work)
    {
        bool isTipDue = true;
        for (int hours = 1; !loop.IsPaused && !IsRunOver; hours++)
        {
            if (LevelUpScreen.PlayedFix is { IsClubMode: true } && !LevelUpScreen.AwardedXP)
            {
                Shell.Current.ShowModal(GameModal.Experience);
                return true;
            }
            if (Matchday.FlowPosition == FlowPosition.Off && CurrentManagedInternationalTeam?.Manager is { IsToBeTold: true } dismissed)
            {
                dismissed.TellUser();
                return true;
            }
            if (CurrentUserManagedAssociation?.RequiresSquadSelection == true)
            {
                loop.PauseGameLoopForInternationalSquadConfirmation();
                return true;
            }
            if (Matchday.FlowPosition == FlowPosition.Off && WeeklyTraining.WaitsForUser && loop.TrainingShown != CurrentDate)
            {
                loop.TrainingShown = CurrentDate;
                loop.PauseGameLoop(Constants.TRAINING_DRILLS_SCREEN);
                return true;
            }
            if (hours >= MaxHoursToProgress && !IsOutOfWork)
            {
                Shell.Current.ShowToast(Translation.GetText("three-days-passed"), ToastKind.Stop);
                loop.PauseGameLoop(-1);
                return true;
            }
            bool isMatchNow = Calendar.UnplayedScheduleDateForCustomer == CurrentDate;
            if (!isMatchNow && Matchday.FlowPosition == FlowPosition.Off)
                CurrentDate = CurrentDate.AddHours(1);
            if (App.ReturningFromMatchday)
                return false;
            Do(
                "match day",
                () =>
                {
                    if (!Matchday.Process())
                        return;
                    Matchday.UpdateAfterProcessFlowPos();
                    isTipDue = false;
                }
            );
            if (App.ReturningFromMatchday)
                return false;
            sendScheduledMessages();
            WorkUpToNow(work);
            if (isMatchNow)
                return true;
            work.Build();
            if (loop.IsDelayed)
            {
                loop.ShowDelayScreen();
                loop.SetIsDelayed(false);
            }
            else if (isTipDue)
            {
                isTipDue = false;
                DrawToolTip();
            }
            Shell.Current.UpdateGameDate();
        }
        return true;
    }

    /// <summary>
    /// Whether a run of many days has reached its end, the game is closing, or a stop at the end of the day was asked for.
    /// </summary>
    private bool IsRunOver
    {
        get
        {
            if (AppState.IsEnding || App.DEBUG_TOOLS_PROCESSING && CurrentDate >= App.DEBUG_TOOLS_PROCESSING_DATE)
                return true;
            if (!AppState.StopGameContinue || CurrentDate.Hour != 0)
                return false;
            AppState.StopGameContinue = false;
            return true;
        }
    }

    /// <summary>
    /// Does the work of every hour up to now, one after the other, also of hours that a match day has skipped. The clock shows each hour
    /// during its work.
    /// </summary>
    private void WorkUpToNow(HourlyWork work)
    {
        var now = CurrentDate;
        while (LastHourWorked < now)
        {
            CurrentDate = LastHourWorked = LastHourWorked.AddHours(1);
            work.Run();
        }
        CurrentDate = now;
    }
}
