namespace ME;

/// <summary>One match as a chain of states, made ahead of the moment that is shown. Its fields belong to the state being made.</summary>
public sealed partial class cMatch
{
    public const float AHEAD_TIME = 20.0f;
    public const float AHEAD_TIME_QUICK_PLAY = 10.0f;
    public const float KEPT_TIME = 45.0f;

    /// <summary>Such a match only has to be ahead by the state that a break begins with.</summary>
    private const float AHEAD_TIME_UNWATCHED = 1.0f;

    /// <summary>How long men can be in the middle of something, whoever looks on.</summary>
    private const float LONGEST_ANIMATION = 15.0f;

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

    /// <summary>The men of the latest search along a flight of the ball.</summary>
    internal readonly List<Chaser> chasers = [];
    public readonly cUpdater updater;
    public readonly cBall ball;
    public readonly cFormation formation;
    public readonly DecisionWeights weights;
    public readonly DecisionConfig spaceBall;
    public readonly DecisionConfig throughBall;
    public readonly Stoppages stoppages = new();

    /// <summary>For whoever shows the match.</summary>
    public readonly cPlayerCollision playerCollision = new();

    /// <summary>The goal at x = -52, then the one at x = +52.</summary>
    public readonly cGoal[] goals = [new(-1f), new(1f)];

    /// <summary>Both by <see cref="TeamID"/>.</summary>
    public readonly cTeam[] teams = new cTeam[2];
    public readonly cSquad[] squads = new cSquad[2];

    /// <summary>By <see cref="TeamID"/>. Men who are missing count as 0.</summary>
    public readonly float[] teamAvgRatings = new float[2];

    /// <summary>The user's side.</summary>
    public readonly TeamID managedTeam;

    public float time;
    public int currentPeriod;
    public int engineState;
    public TeamID teamInPlay;

    /// <summary>The number of the man on the ball; 0 is nobody.</summary>
    public int playerOnBall;

    /// <summary>The man on the ball, or while nobody is, the last one.</summary>
    public cPlayer? playerWithBall;
    public bool currentlyPlayerWithBall;

    /// <summary>Who had the ball at his feet last, and where he got it.</summary>
    public cPlayer? carrier;
    public v3d carriedFrom;
    public StateInfo? engineStateInfo;
    public actions action;
    public float nextStateTime;
    public int nextEngineState;
    public StateInfo? nextEngineStateInfo;
    public TeamID nextTeamInPlay;
    public int nextPlayerOnBall;

    public int prevEngineState;
    public StateInfo? prevEngineStateInfo;
    public int prevPlayerOnBall;
    public TeamID prevTeamInPlay;
    public actions prevAction;
    public float prevStateTime;

    /// <summary>What the man on the ball is carrying out, and how far he has got.</summary>
    public cPlan? plan;
    public int planIndex;

    /// <summary>The plan that ended last.</summary>
    public cPlan? planPrev;
    public v3d lastHoldPos;

    /// <summary>What led up to the choice on the ball that is being made.</summary>
    internal actions prevActionTemp;
    internal int prevEngineStateTemp;
    internal StateInfo? engineStateInfoTemp;

    /// <summary>Where the ball was as the last state ended.</summary>
    public v3d prevBallPos;

    /// <summary>Goals by <see cref="TeamID"/>, counted as they fall; <see cref="matchStats"/> learns of them when they are shown.</summary>
    public readonly int[] score = new int[2];

    /// <summary>Who kicked off; the other side starts the next half.</summary>
    public TeamID kickoffTeam;

    /// <summary>A period is about to be kicked off.</summary>
    public bool halfStart;

    /// <summary>The restart that both shapes are waiting for in this state.</summary>
    public eFormationSetPiece currentSetPiece;

    /// <summary>After a corner or a free kick near a goal the direction of the side that took it, else 0.</summary>
    public int afterGoalmouthDeadball;
    public bool afterDirectFreekick;

    /// <summary>The number of the man who stands beside the taker of a free kick, or -1.</summary>
    public int freeKickSidekick = -1;
    public readonly cFormationParams formationParams = new();
    internal readonly cFormationOptions passOptions = new();

    public cTeam? attackers;
    public cTeam? defenders;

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
        formation = new cFormation(this);
        weights = new DecisionWeights(seSetup);
        spaceBall = DecisionConfig.SpaceBall(seSetup.spaceball, weights);
        throughBall = DecisionConfig.ThroughBall(seSetup.spaceball, weights);
        ball = new cBall(this);
        managedTeam = fixtureInfo.home.isAI ? TeamID.AWAY : TeamID.HOME;
    }

    public TeamID oppositionTeam => cSoccerEngine.otherTeam(managedTeam);
}
