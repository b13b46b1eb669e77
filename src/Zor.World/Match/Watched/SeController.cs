using ME;

namespace Zor.World;

/// <summary>The user's match while it is played: it drives the engine at the pace of whoever watches, and knows what he may see and do.</summary>
public sealed partial class SeController : IMatchHost
{
    private readonly cSoccerEngine engine;

    /// <exception cref="MatchInputException">The engine cannot play these sides.</exception>
    public SeController(MatchdayData matchdayData)
    {
        matchdayData.Validate();
        MatchdayData = matchdayData;
        homeAway = matchdayData.isHomeTeam ? TeamID.HOME : TeamID.AWAY;
        highlightMode = App.SkipMatch ? HIGHLIGHT_NONE : MatchSettings.HighlightMode;
        engine = new cSoccerEngine(
            new MatchInput
            {
                seed = matchdayData.matchFixture.seed,
                fixture = matchdayData.matchFixture.SeFixture,
                formations = FormationData.Formations.Where(formation => formation.PosData.Length > 0).ToDictionary(formation => formation.Id, formation => formation.PosData),
                clips = ClipTable.BuiltIn,
                subsPermitted = NumberOfSubs.GetMaxSubsInGame(),
            },
            this);
        matchdayData.TriggerControllerInitialised(this);
        matchdayData.TriggerMatchStarted();
    }

    public MatchdayData MatchdayData { get; }

    public cMatch match => engine.match;

    /// <summary>What the viewer knows of the match.</summary>
    public cMatchStats matchStats => engine.matchStats;

    /// <summary>The user's side.</summary>
    public TeamID homeAway { get; }

    /// <summary>The moment shown, in seconds since the teams came out.</summary>
    public float time { get; private set; }

    /// <summary>The end has been shown.</summary>
    public bool HasFinishedMatch => match.finished;

    public DebugSwitches debug { get; } = new();

    public MatchPicture picture { get; } = new();

    /// <summary>One frame of the match.</summary>
    /// <param name="seconds">Real time since the last one.</param>
    public void Update(double seconds)
    {
        if (HasFinishedMatch)
            return;
        timeScale = ChooseTimeScale();
        time += timeScale * Math.Clamp((float)seconds, ShortestFrame, LongestFrame);
        match.aheadTime = highlightMode == HIGHLIGHT_NONE || match.Shown.engineState >= engineStates.SHOOTOUT_PREPARE ? cMatch.AHEAD_TIME_QUICK_PLAY : cMatch.AHEAD_TIME;
        match.update(time);
        CheckForcedTactics();
    }

    /// <summary>Plays on to the end, without breaks, for a user who has seen enough.</summary>
    public void PlayToEnd()
    {
        isHurrying = true;
        EndBreak();
        while (!HasFinishedMatch)
            Update(ShortestFrame);
    }

    /// <summary>The user leaves the match: its result goes into the career.</summary>
    public void LoadBackToMainMenu() => MatchdayData.TriggerMatchCompleted(matchStats);

    public void StateMade(cMatch match)
    {
    }

    public void RolledBack(cMatch match)
    {
    }

    public void LiveUpdate(cState state)
    {
        if (state.engineState == engineStates.HALF_END_DEPART_END && state.prevEngineState == engineStates.HALF_END_DEPART)
            BeginBreak(state);
    }

    public void ChangeEnds()
    {
    }

    public void StartGameIntro()
    {
    }
}
