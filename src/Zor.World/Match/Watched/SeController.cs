using ME;

namespace Zor.World;

/// <summary>
/// Controls the user's match while it is played: runs the engine at the chosen speed, and knows what the user can see and do.
/// </summary>
public sealed partial class SeController : IMatchHost
{
    private readonly cSoccerEngine engine;
    private readonly Dictionary<int, FormationPosData[]> formations;
    private bool madeSub;

    /// <param name="setup">The rules of the match; null for those that all watched matches use.</param>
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

    /// <summary>The rules that all watched matches use. Changes by a developer apply until the game closes.</summary>
    public static cMatchSetup Tuning { get; } = new();

    public MatchdayData MatchdayData { get; }

    public cMatch match => engine.match;

    /// <summary>The statistics up to the moment shown.</summary>
    public cMatchStats matchStats => engine.matchStats;

    /// <summary>The events shown so far, and the statistics of each player.</summary>
    public MatchEventManager Events { get; }

    /// <summary>The assistant who comments on the match for the user.</summary>
    public AssistantManager Assistant { get; }

    /// <summary>The other matches of the day, and the table as it stands.</summary>
    public LiveDay LiveDay { get; }

    /// <summary>The user's side.</summary>
    public TeamID homeAway { get; }

    /// <summary>The moment shown, in seconds since the teams came out.</summary>
    public float time { get; private set; }

    /// <summary>The end has been shown.</summary>
    public bool HasFinishedMatch => match.finished;

    /// <summary>The instructions that the user has set by hand in this match; null before he has.</summary>
    internal cInstructions? OwnWay { get; set; }

    public DebugSwitches debug { get; } = new();

    public MatchPicture picture { get; } = new();

    /// <summary>Advances the match by one frame.</summary>
    /// <param name="seconds">Real time since the last one.</param>
    public void Update(double seconds)
    {
        seconds *= debug.debugGameSpeed;
        // After the end there are no more replays, but the players stay visible as long as the page is open.
        if (!HasFinishedMatch && UpdateReplay(seconds))
            return;
        picture.TimeScale = timeScale = ChooseTimeScale();
        float target = time + timeScale * Math.Clamp((float)seconds, ShortestFrame, LongestFrame);
        // At high speed the time stops at a card, so that the user can read whose it is.
        if (!isHurrying && match.Shown.nextEngineState is >= engineStates.YELLOW_CARD and <= engineStates.SECOND_YELLOW_CARD)
            target = MathF.Min(target, MathF.Max(match.Shown.nextStateTime, time + ShortestFrame));
        do Stride(MathF.Min(target, time + LongestStride));
        while (time < target && IsRunning && (InFastMode || timeScale > 1f && !IsInHighlight));
    }

    /// <summary>Tells the match about a formation that the user may have created after it began.</summary>
    internal void LearnFormation(int id) => formations[id] = FormationData.Formations[id].PosData;

    /// <summary>Reports the user's first substitution to the statistics.</summary>
    internal void NoteSub()
    {
        if (!madeSub)
            AnalyticsController.LogEvent("matchSubMade");
        madeSub = true;
    }

    /// <summary>Plays the match to its end without breaks, for a user who does not want to see more.</summary>
    /// <param name="isLeftAlone">Whether the user has left the match. The assistant then replaces injured players.</param>
    public void PlayToEnd(bool isLeftAlone = false)
    {
        (isHurrying, hasAssistantInCharge) = (true, isLeftAlone);
        (debug.debugSpeedThrough, debug.debugGameSpeed) = (true, 1f);
        // The match may have been stopped for an injured player when the user left.
        if (isLeftAlone && Break == MatchBreak.Injury)
            ReplaceInjured();
        EndBreak();
        while (!HasFinishedMatch)
            Update(LongestFrame);
    }

    /// <summary>Plays the rest of the match and writes the result into the career.</summary>
    public void Finish()
    {
        try
        {
            PlayToEnd(isLeftAlone: true);
        }
        catch (Exception fault)
        {
            // If the engine fails, the match is decided quickly, so that the calendar can go on.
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
        // The first state is shown while this object is still being created, before there are statistics.
        Events?.ProcessStatChanges(state);
        if (state.infoThen?.timeAndShot is { Count: > 0 } kicks)
            ShootoutStory = kicks;
        // The assistant is silent while the match is not shown.
        if (!isHurrying && !IsQuickPlay)
            Assistant?.AdviceCheck();
        if (hasAssistantInCharge && state.engineState == engineStates.PLAYER_IN_CONTROL)
            ReplaceTired();
        if (state.engineState == engineStates.GOAL)
            LiveDay?.UpdateOwn(matchStats);
    }

    public void ChangeEnds() { }

    public void StartGameIntro() { }

    /// <summary>Advances the match to a moment, or only to the start of a highlight on the way there.</summary>
    private void Stride(float next)
    {
        if (!isHurrying && !IsInHighlight)
            next = MathF.Max(time, match.checkHighlightTime(next, markAsShown: true));
        time = next;
        match.aheadTime =
            IsQuickPlay || match.Shown.engineState >= engineStates.SHOOTOUT_PREPARE ? cMatch.AHEAD_TIME_QUICK_PLAY : cMatch.AHEAD_TIME;
        bool hadChanges = match.squads[(int)homeAway].hasPendingInstructions();
        match.update(time);
        LiveDay.Update((int)(Clock / 60f));
        CheckHighlights();
        CheckForcedTactics(hadChanges);
        if (HasFinishedMatch && float.IsPositiveInfinity(endTime))
            EndMatch();
    }
}
