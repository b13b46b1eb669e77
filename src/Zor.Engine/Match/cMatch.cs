namespace ME;

/// <summary>One match as a chain of states, made ahead of the moment that is shown. Its fields belong to the state being made.</summary>
public sealed partial class cMatch(cSoccerEngine soccerEngine)
{
    public const float AHEAD_TIME = 20.0f;
    public const float AHEAD_TIME_QUICK_PLAY = 10.0f;

    public readonly cSoccerEngine soccerEngine = soccerEngine;
    public readonly cMatchSetup seSetup = soccerEngine.matchSetup;
    public readonly SeFixtureInfoData fixtureInfo = soccerEngine.input.fixture;
    public readonly cMatchStats matchStats = soccerEngine.matchStats;

    /// <summary>What relative times count from: the start of the state being made.</summary>
    public float simTime;

    /// <summary>Everyone who moves, in the order in which he was made.</summary>
    public readonly List<cPerson> persons = [];
    public readonly cUpdater updater = new();
    public cBall ball = null!;

    /// <summary>Both by <see cref="TeamID"/>.</summary>
    public readonly cTeam[] teams = new cTeam[2];
    public readonly cSquad[] squads = new cSquad[2];
    public TeamID managedTeam;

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

    public void init()
    {
    }

    public float simTimeToMatchTime(float t) => t;
}
