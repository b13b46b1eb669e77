namespace ME;

/// <summary>A state of the match as the history keeps it: what its viewer shows, and all that the next state is made from.</summary>
public sealed class cState
{
    /// <summary>A serial number, 1 for the first state.</summary>
    public int stateCount;
    public float time;

    /// <summary>When the next state starts.</summary>
    public float nextStateTime;
    public int currentPeriod;
    public int engineState;
    public int nextEngineState;
    public TeamID teamInPlay;
    public TeamID nextTeamInPlay;

    /// <summary>The seed of the random generator at the end of the state.</summary>
    public int seed;
    public int playerOnBall;
    public int nextPlayerOnBall;
    public cPlayer? playerWithBall;
    public cPlayer? carrier;
    public v3d carriedFrom;
    public StateInfo? engineStateInfo;
    public StateInfo? nextEngineStateInfo;
    public actions action;
    public int prevPlayerOnBall;
    public TeamID prevTeamInPlay;
    public actions prevAction;
    public float prevStateTime;
    public int prevEngineState;
    public StateInfo? prevEngineStateInfo;
    public cPlan? planNext;
    public int planIndex;
    public cPlan? planPrev;
    public v3d lastHoldPos;
    public v3d prevBallPos;
    public v3d ballStartPos;
    public bool halfStart;
    public TeamID attackersID;
    public bool fiftyFiftyState;
    public readonly cMatchGatheredData gatheredData = new();
    public int afterGoalmouthDeadball;
    public bool afterDirectFreekick;
    public int freeKickSidekick;

    /// <summary>The score including a goal in this state, by <see cref="TeamID"/>; the teams are indexed in the same way.</summary>
    public readonly int[] score = new int[2];
    public readonly float[] weights = new float[DecisionWeights.TOTAL];
    public readonly cTeamState[] teams = [new(), new()];

    public StateIncidents incidents;

    /// <summary>What each official is seen doing, in the order of <see cref="cMatch.officials"/>.</summary>
    public readonly List<int> signals = [];

    /// <summary>Whether the state has been shown.</summary>
    public bool liveUpdated;

    // The information as it was when the state had been made; later states write into the records that they are handed.
    public StateInfo? infoThen;
    public StateInfo? nextInfoThen;

    /// <summary>What it takes to go back to the end of this state; dropped once the next one has been shown.</summary>
    public cStateLines? lines;
}
