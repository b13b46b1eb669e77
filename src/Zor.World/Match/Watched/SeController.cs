using ME;

namespace Zor.World;

/// <summary>The user's match while it is played: it drives the engine at the pace of whoever watches, and knows what he may see and do.</summary>
public sealed partial class SeController : IMatchHost
{
    private readonly cSoccerEngine engine;
    private readonly Dictionary<int, FormationPosData[]> formations;
    private bool madeSub;

    /// <param name="setup">The rules of the match; those of all matches that are watched unless given.</param>
    /// <exception cref="MatchInputException">The engine cannot play these sides.</exception>
    public SeController(MatchdayData matchdayData, cMatchSetup? setup = null)
    {
        matchdayData.Validate();
        MatchdayData = matchdayData;
        homeAway = matchdayData.isHomeTeam ? TeamID.HOME : TeamID.AWAY;
        formations = FormationData
            .Formations.Where(formation => formation.PosData.Length > 0)
            .ToDictionary(formation => formation.Id, formation => formation.PosData);
        SetHighlightMode(App.SkipMatch ? HIGHLIGHT_NONE : MatchSettings.HighlightMode);
        picture.speedLevel = SpeedLevel;
        picture.quickMatchReplays = MatchSettings.QuickReplays;
        engine = new cSoccerEngine(
            new MatchInput
            {
                seed = matchdayData.matchFixture.seed,
                fixture = matchdayData.matchFixture.SeFixture,
                formations = formations,
                clips = ClipTable.BuiltIn,
                setup = setup ?? Tuning,
                subsPermitted = NumberOfSubs.GetMaxSubsInGame(),
                manager = new OpponentManager(),
            },
            this
        );
        Replay = new GoalReplay(match, matchdayData.matchFixture.seed);
        Events = new MatchEventManager(match);
        Assistant = new AssistantManager(
            match,
            Events,
            matchdayData.matchFixture,
            homeAway,
            player => Game.playerData(player.id).DisplayRating
        );
        LiveDay = new LiveDay(matchdayData);
    }

    /// <summary>What a developer changes in it holds for every match until the game ends.</summary>
    public static cMatchSetup Tuning { get; } = new();

    public MatchdayData MatchdayData { get; }

    public cMatch match => engine.match;

    /// <summary>What the viewer knows of the match.</summary>
    public cMatchStats matchStats => engine.matchStats;

    /// <summary>What has been seen, event by event and man by man.</summary>
    public MatchEventManager Events { get; }

    /// <summary>Who sits beside the user and tells him what he sees.</summary>
    public AssistantManager Assistant { get; }

    /// <summary>The other matches of the day, and the table as it stands.</summary>
    public LiveDay LiveDay { get; }

    /// <summary>The user's side.</summary>
    public TeamID homeAway { get; }

    /// <summary>The moment shown, in seconds since the teams came out.</summary>
    public float time { get; private set; }

    /// <summary>The end has been shown.</summary>
    public bool HasFinishedMatch => match.finished;

    /// <summary>How the user has set up his side by hand in this match; nothing as long as he has not.</summary>
    internal cInstructions? OwnWay { get; set; }

    public DebugSwitches debug { get; } = new();

    public MatchPicture picture { get; } = new();

    /// <summary>One frame of the match.</summary>
    /// <param name="seconds">Real time since the last one.</param>
    public void Update(double seconds)
    {
        seconds *= debug.debugGameSpeed;
        // People stay on the pitch for as long as somebody looks at them.
        if (!HasFinishedMatch && UpdateReplay(seconds))
            return;
        picture.TimeScale = timeScale = ChooseTimeScale();
        float target = time + timeScale * Math.Clamp((float)seconds, ShortestFrame, LongestFrame);
        // At the fastest pace a card would be put away before anybody has read whose it is.
        if (!isHurrying && match.Shown.nextEngineState is >= engineStates.YELLOW_CARD and <= engineStates.SECOND_YELLOW_CARD)
            target = MathF.Min(target, MathF.Max(match.Shown.nextStateTime, time + ShortestFrame));
        do Stride(MathF.Min(target, time + LongestStride));
        while (time < target && IsRunning && (InFastMode || timeScale > 1f && !IsInHighlight));
    }

    /// <summary>The user may have made a formation since the match began.</summary>
    internal void LearnFormation(int id) => formations[id] = FormationData.Formations[id].PosData;

    /// <summary>The first man whom the user sends on is written down.</summary>
    internal void NoteSub()
    {
        if (!madeSub)
            AnalyticsController.LogEvent("matchSubMade");
        madeSub = true;
    }

    /// <summary>Plays on to the end, without breaks, for a user who has seen enough.</summary>
    /// <param name="isLeftAlone">The user has gone, and his assistant replaces who can't go on.</param>
    public void PlayToEnd(bool isLeftAlone = false)
    {
        (isHurrying, hasAssistantInCharge) = (true, isLeftAlone);
        (debug.debugSpeedThrough, debug.debugGameSpeed) = (true, 1f);
        // He may have left just when the match had stopped for a man who is down.
        if (isLeftAlone && Break == MatchBreak.Injury)
            ReplaceInjured();
        EndBreak();
        while (!HasFinishedMatch)
            Update(LongestFrame);
    }

    /// <summary>Plays what is left, and takes the result back into the career.</summary>
    public void Finish()
    {
        try
        {
            PlayToEnd(isLeftAlone: true);
        }
        catch (Exception fault)
        {
            // A match that cannot be played on must not keep the calendar from it.
            Debug.LogException(fault);
            Shell.Current.ShowToast(Translation.GetText("match-broken"), ToastKind.Bad);
            Game.GetInstance().Matchday.DecideQuickly();
            return;
        }
        Events.OnMatchFinish();
        MatchdayData.TriggerMatchCompleted(matchStats);
        PlayedFormations.ForgetTrials();
        match.LetGoOfPast();
    }

    public void StateMade(cMatch match) { }

    public void RolledBack(cMatch match) { }

    public void LiveUpdate(cState state)
    {
        // The first state is shown before there is anybody to remember it.
        Events?.ProcessStatChanges(state);
        if (state.infoThen?.timeAndShot is { Count: > 0 } kicks)
            ShootoutStory = kicks;
        // Nobody is spoken to who does not watch.
        if (!isHurrying && !IsQuickPlay)
            Assistant?.AdviceCheck();
        // Whoever lets the match run by has no eye for tired legs either.
        if ((hasAssistantInCharge || IsQuickPlay) && state.engineState == engineStates.PLAYER_IN_CONTROL)
            ReplaceTired();
        if (state.engineState == engineStates.GOAL)
            LiveDay?.UpdateOwn(matchStats);
    }

    public void ChangeEnds() { }

    public void StartGameIntro() { }

    /// <summary>Goes on in steps in which nothing worth watching is passed over.</summary>
    private void Stride(float next)
    {
        if (!isHurrying && !IsInHighlight)
            next = MathF.Max(time, match.checkHighlightTime(next, markAsShown: true));
        time = next;
        match.aheadTime =
            IsQuickPlay || match.Shown.engineState >= engineStates.SHOOTOUT_PREPARE ? cMatch.AHEAD_TIME_QUICK_PLAY : cMatch.AHEAD_TIME;
        match.update(time);
        LiveDay.Update((int)(Clock / 60f));
        CheckHighlights();
        CheckForcedTactics();
        if (HasFinishedMatch && float.IsPositiveInfinity(endTime))
            EndMatch();
    }
}
