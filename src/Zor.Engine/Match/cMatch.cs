namespace ME;

/// <summary>One match as a chain of states, made ahead of the moment that is shown. Its fields belong to the state being made.</summary>
public sealed partial class cMatch
{
    public const float AHEAD_TIME = 20.0f;
    public const float AHEAD_TIME_QUICK_PLAY = 10.0f;
    public const float KEPT_TIME = 45.0f;

    /// <summary>How far a match that nobody watches is made ahead: it only needs the state that a break begins with.</summary>
    private const float AHEAD_TIME_UNWATCHED = 1.0f;

    /// <summary>The longest that a player's animation lasts, in seconds.</summary>
    private const float LONGEST_ANIMATION = 15.0f;

    public readonly cSoccerEngine soccerEngine;
    public readonly cMatchSetup seSetup;
    public readonly SeFixtureInfoData fixtureInfo;
    public readonly cMatchStats matchStats;

    /// <summary>The present moment, which all time lines of this match share.</summary>
    public readonly SimTime sim = new();

    /// <summary>The moment from which relative times count: the start of the state being made.</summary>
    public float simTime
    {
        get => sim.now;
        set => sim.now = value;
    }

    /// <summary>Everyone who moves on the pitch, in the order in which they were created.</summary>
    public readonly List<cPerson> persons = [];

    /// <summary>The players who took part in the latest search for who gets to the ball first.</summary>
    internal readonly List<Chaser> chasers = [];
    public readonly cUpdater updater;
    public readonly cBall ball;
    public readonly cFormation formation;
    public readonly DecisionWeights weights;
    public readonly DecisionConfig spaceBall;
    public readonly DecisionConfig throughBall;
    public readonly Stoppages stoppages = new();

    /// <summary>Keeps players apart in the picture. Only the match view uses it.</summary>
    public readonly cPlayerCollision playerCollision = new();

    /// <summary>The goal at x = -52, then the one at x = +52.</summary>
    public readonly cGoal[] goals = [new(-1f), new(1f)];

    /// <summary>Both arrays are indexed by <see cref="TeamID"/>.</summary>
    public readonly cTeam[] teams = new cTeam[2];
    public readonly cSquad[] squads = new cSquad[2];

    /// <summary>The average rating of each side, by <see cref="TeamID"/>. Missing men count as 0.</summary>
    public readonly float[] teamAvgRatings = new float[2];

    /// <summary>The user's side.</summary>
    public readonly TeamID managedTeam;

    public float time;
    public int currentPeriod;
    public int engineState;
    public TeamID teamInPlay;

    /// <summary>The number of the man on the ball; 0 is nobody.</summary>
    public int playerOnBall;

    /// <summary>The man on the ball or, while nobody has it, the last man who had it.</summary>
    public cPlayer? playerWithBall;
    public bool currentlyPlayerWithBall;

    /// <summary>The last man who had the ball at his feet, and where he got it.</summary>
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

    /// <summary>The plan that the man on the ball is carrying out, and how far he has got with it.</summary>
    public cPlan? plan;
    public int planIndex;

    /// <summary>The plan that ended last.</summary>
    public cPlan? planPrev;
    public v3d lastHoldPos;

    /// <summary>The action and the state that led up to the decision on the ball being made.</summary>
    internal actions prevActionTemp;
    internal int prevEngineStateTemp;
    internal StateInfo? engineStateInfoTemp;

    /// <summary>Where the ball was as the last state ended.</summary>
    public v3d prevBallPos;

    /// <summary>
    /// Goals by <see cref="TeamID"/>, counted as soon as they are made; <see cref="matchStats"/> counts them when they are shown.
    /// </summary>
    public readonly int[] score = new int[2];

    /// <summary>The side that kicked off; the other one starts the next half.</summary>
    public TeamID kickoffTeam;

    /// <summary>A period is about to be kicked off.</summary>
    public bool halfStart;

    /// <summary>The restart for which both teams take up their places in this state.</summary>
    public eFormationSetPiece currentSetPiece;

    /// <summary>After a corner or a free kick near a goal, the direction in which the side that took it attacks; else 0.</summary>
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
