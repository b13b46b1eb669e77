namespace ME;

/// <summary>One match as a chain of states, made ahead of the moment that is shown. Its fields belong to the state being made.</summary>
public sealed partial class cMatch
{
    public const float AHEAD_TIME = 20.0f;
    public const float AHEAD_TIME_QUICK_PLAY = 10.0f;

    public readonly cSoccerEngine soccerEngine;
    public readonly cMatchSetup seSetup;
    public readonly SeFixtureInfoData fixtureInfo;
    public readonly cMatchStats matchStats;

    /// <summary>The present of every time line of this match.</summary>
    public readonly SimTime sim = new();

    /// <summary>What relative times count from: the start of the state being made.</summary>
    public float simTime
    {
        get => sim.now;
        set => sim.now = value;
    }

    /// <summary>Everyone who moves, in the order in which he was made.</summary>
    public readonly List<cPerson> persons = [];
    public readonly cUpdater updater;
    public cBall ball = null!;

    /// <summary>The goal at x = -52, then the one at x = +52.</summary>
    public readonly cGoal[] goals = [new(-1f), new(1f)];

    /// <summary>Both by <see cref="TeamID"/>.</summary>
    public readonly cTeam[] teams = new cTeam[2];
    public readonly cSquad[] squads = new cSquad[2];
    public TeamID managedTeam;

    /// <summary>What the referee adds to each period.</summary>
    public readonly Stoppages stoppages = new();

    public float time;
    public int currentPeriod;
    public int engineState = engineStates.KICK_OFF_PREPARE;
    public TeamID teamInPlay;
    public int playerOnBall;
    public cPlayer? playerWithBall;
    public bool currentlyPlayerWithBall;
    public StateInfo? engineStateInfo;
    public actions action;
    public float nextStateTime;
    public int nextEngineState = engineStates.KICK_OFF_DECISION;
    public StateInfo? nextEngineStateInfo;
    public TeamID nextTeamInPlay;
    public int nextPlayerOnBall;
    public cPlan? plan;
    public int planIndex;
    public v3d lastHoldPos;
    public int prevEngineState;
    public StateInfo? prevEngineStateInfo;
    public int prevPlayerOnBall;
    public TeamID prevTeamInPlay;
    public actions prevAction;
    public float prevStateTime;

    public readonly cFormationParams formationParams = new();

    public cTeam? attackers;
    public cTeam? defenders;
    public v3d prevBallPos;

    /// <summary>When and where the ball crossed the line for each goal.</summary>
    public readonly List<float> goalTimes = [];
    public readonly List<v3d> goalPositions = [];

    public cMatch(cSoccerEngine soccerEngine)
    {
        this.soccerEngine = soccerEngine;
        seSetup = soccerEngine.matchSetup;
        fixtureInfo = soccerEngine.input.fixture;
        matchStats = soccerEngine.matchStats;
        updater = new cUpdater(this);
    }

    public void init()
    {
    }

    /// <summary>Makes the next state; the match's own event calls it.</summary>
    public void generateState()
    {
    }

    public float simTimeToMatchTime(float t) => t;
}
