namespace Zor.World;

/// <summary>Stops the running calendar when the user is needed, and remembers which page he should see then.</summary>
public sealed class GameLoopController
{
    /// <summary>Pages up to this priority give way to news in the inbox.</summary>
    private const int Ordinary = 2;

    private const float FixturesDelay = 1;
    private const float ResultsDelay = 2;

    private ChangeScreenCommand? changeScreenCommand;
    private ChangeScreenCommand? delayScreenCommand;
    private DateTime lastMessageDate;

    /// <summary>The controller of the open career.</summary>
    public static GameLoopController Instance
    {
        get => Game.GetInstance().LoopController;
        set => Game.GetInstance().LoopController = value;
    }

    /// <summary>The page from which the user continued, or one that the calendar has opened since.</summary>
    public int Page { get; internal set; }

    /// <summary>Whether the calendar stops after this hour.</summary>
    public bool IsPaused { get; private set; }

    /// <summary>Whether a panel waits to be shown while the days go on.</summary>
    public bool IsDelayed { get; private set; }

    /// <summary>How many seconds that panel stays.</summary>
    public float DelayInSecs { get; private set; } = 5;

    /// <summary>When the user was last led to the training ground for the session of the week.</summary>
    public DateTime TrainingShown { get; internal set; }

    private static int HomeScreen =>
        Shell.Mode == GameMode.International ? Constants.INTERNATIONAL_OVERVIEW_SCREEN : Constants.CLUB_OVERVIEW_SCREEN;

    public void SetIsDelayed(bool set) => IsDelayed = set;

    /// <param name="screenID">-1 for the home screen.</param>
    public void PauseGameLoop(int screenID)
    {
        Shell.Current.UpdateGameDate();
        PauseGameLoop(new ChangeScreenGenericCommand(screenID == -1 ? HomeScreen : screenID));
    }

    public void PauseGameLoop(ChangeScreenCommand changeScreenCommand)
    {
        IsPaused = true;
        OverrideNextScreenIfHigherPriority(changeScreenCommand);
    }

    public void PauseGameLoopForResponseMessage(int messageID) => PauseGameLoop(new ChangeScreenInboxResponseCommand(messageID));

    public void PauseGameLoopForContinentalDraw(Competition continentalComp) =>
        PauseGameLoop(new ChangeScreenContinentalDrawCommand(continentalComp));

    public void PauseGameLoopForCupDraw(Cup cup) => PauseGameLoop(new ChangeScreenCupDrawCommand(cup));

    public void PauseGameLoopForInternationalSquadConfirmation() => PauseGameLoop(new ChangeScreenInternationalSquadSelectionCommand());

    public void PauseGameLoopForPreseasonComp() => PauseGameLoop(new ChangeScreenPreseasonCompModalCommand());

    public void PauseGameLoopForInvestorObjectives() => PauseGameLoop(new ChangeScreenInvestorObjectiveModalCommand());

    public void PauseGameLoopForMatchdayResultsScreen() => PauseGameLoop(new ChangeScreenResultsCommand());

    public void PauseGameLoopForMatchdayFixturesScreen() => PauseGameLoop(new ChangeScreenFixturesCommand());

    public void PauseGameLoopForMatchdayPreviewScreen() => PauseGameLoop(new ChangeScreenMatchPreviewCommand());

    public void PauseGameLoopForMatchdaySquadNumberModal() => PauseGameLoop(new ChangeScreenSquadNumbersCommand());

    public void PauseGameLoopEndOfSeason(EndOfSeasonData endOfSeasonData) =>
        PauseGameLoop(new ChangeScreenEndSeasonCommand(endOfSeasonData));

    /// <summary>Stops at home before the user's own match. On other days he sees the matches in passing.</summary>
    public void PauseMatchDay(bool fixtureNow)
    {
        if (fixtureNow)
            PauseGameLoop(-1);
        else
            DelayGameLoopForMatchdayFixturesScreen();
    }

    public void TryPauseGameLoopForMatchdayResultsScreen()
    {
        if (Game.GetInstance().g_matchday_nextfix != null)
            PauseGameLoopForMatchdayResultsScreen();
        else
            DelayGameLoopForMatchdayResultsScreen();
    }

    public void DelayGameLoop(ChangeScreenCommand changeScreenCommand)
    {
        IsDelayed = true;
        delayScreenCommand = changeScreenCommand;
    }

    public void DelayGameLoopForMatchdayFixturesScreen()
    {
        DelayGameLoop(new ChangeScreenFixturesCommand_Delay());
        DelayInSecs = FixturesDelay;
    }

    public void DelayGameLoopForMatchdayResultsScreen()
    {
        DelayGameLoop(new ChangeScreenResultsCommand_Delay());
        DelayInSecs = ResultsDelay;
    }

    /// <summary>
    /// Replaces the page that the user sees next, if another one is more important. Of two equally important pages the first stays.
    /// </summary>
    public void OverrideNextScreenIfHigherPriority(ChangeScreenCommand nextScreenCommand)
    {
        if (changeScreenCommand == null || GetScreenPriority(nextScreenCommand.ScreenID) > GetScreenPriority(changeScreenCommand.ScreenID))
            changeScreenCommand = nextScreenCommand;
    }

    /// <summary>Shows the home page, where news are seen, instead of an ordinary page if a message has come.</summary>
    public void ShowInboxIfApplicable()
    {
        if (changeScreenCommand != null && GetScreenPriority(changeScreenCommand.ScreenID) <= Ordinary && NewUnreadMessageAvailable())
            changeScreenCommand = new ChangeScreenGenericCommand(HomeScreen);
    }

    /// <summary>Whether a message has come since the calendar began to run, read or not.</summary>
    public bool NewUnreadMessageAvailable() => Messages.GetNewestMessage() is { } newest && newest.Date > lastMessageDate;

    public void ShowNextScreen() => Show(changeScreenCommand);

    public void ShowDelayScreen() => Show(delayScreenCommand);

    /// <summary>Called before the calendar runs. Keeps a panel that still waits.</summary>
    public void Reset()
    {
        IsPaused = false;
        changeScreenCommand = null;
        lastMessageDate = Messages.GetNewestMessage()?.Date ?? DateTime.MinValue;
    }

    public static int GetScreenPriority(int screenID) =>
        screenID switch
        {
            -1 => 0,
            Constants.CLUB_OVERVIEW_SCREEN => 1,
            // The squad trains an hour later, so news do not take the place of its drills.
            Constants.INBOX_SCREEN or Constants.TRAINING_DRILLS_SCREEN => 3,
            Constants.MATCHDAY_RESULTS_SCREEN => 4,
            Constants.MATCH_PREVIEW_SCREEEN => 5,
            Constants.CUP_DRAW_SCREEN => 6,
            Constants.END_OF_SEASON_SCREEN => 7,
            Constants.PRESEASON_COMP_SCREEN => 8,
            Constants.INTERNATIONAL_SQUAD_SELECTION_SCREEN => 9,
            Constants.SACKING_SCREEN => 10,
            _ => Ordinary,
        };

    private static void Show(ChangeScreenCommand? command)
    {
        if (command == null || Game.GetInstance().App.ReturningFromMatchday)
            return;
        command.Execute();
        Shell.Current.UpdateGameDate();
    }
}
