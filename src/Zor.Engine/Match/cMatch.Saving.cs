namespace ME;

/// <content>Saves a state and goes back to it.</content>
public sealed partial class cMatch
{
    /// <summary>The saved state that the match's fields now hold.</summary>
    private cState? currentState;

    /// <summary>The serial number of the newest state.</summary>
    public int stateCount { get; private set; }

    private cState Newest => stateHistory[historyLength - 1];

    private void saveState()
    {
        var state = TakeStateRecord();
        state.stateCount = ++stateCount;
        state.time = time;
        state.nextStateTime = nextStateTime;
        state.currentPeriod = currentPeriod;
        state.engineState = engineState;
        state.nextEngineState = nextEngineState;
        state.teamInPlay = teamInPlay;
        state.nextTeamInPlay = nextTeamInPlay;
        state.seed = soccerEngine.rand.getSeed();
        state.playerOnBall = playerOnBall;
        state.nextPlayerOnBall = nextPlayerOnBall;
        state.playerWithBall = playerWithBall;
        state.carrier = carrier;
        state.carriedFrom = carriedFrom;
        state.engineStateInfo = engineStateInfo;
        state.nextEngineStateInfo = nextEngineStateInfo;
        state.action = action;
        state.prevPlayerOnBall = prevPlayerOnBall;
        state.prevTeamInPlay = prevTeamInPlay;
        state.prevAction = prevAction;
        state.prevStateTime = prevStateTime;
        state.prevEngineState = prevEngineState;
        state.prevEngineStateInfo = prevEngineStateInfo;
        state.planNext = plan;
        state.planIndex = planIndex;
        state.planPrev = planPrev;
        state.lastHoldPos = lastHoldPos;
        state.prevBallPos = prevBallPos;
        state.ballStartPos = ball.startPosition;
        state.halfStart = halfStart;
        weights.Save(state.weights);
        state.attackersID = attackersID;
        state.fiftyFiftyState = fiftyFiftyState;
        state.gatheredData.copyFrom(gatheredData);
        state.afterGoalmouthDeadball = afterGoalmouthDeadball;
        state.afterDirectFreekick = afterDirectFreekick;
        state.freeKickSidekick = freeKickSidekick;
        state.incidents = incidents;
        incidents = default;
        state.liveUpdated = false;
        SaveSignals(state);
        for (int i = 0; i < teams.Length; i++)
        {
            state.score[i] = score[i];
            teams[i].saveState(state.teams[i]);
        }
        currentState = state;
    }

    /// <summary>Makes the match what it was when a state had been made, so that the next one comes out the same.</summary>
    private void loadState(cState state)
    {
        currentState = state;
        stateCount = state.stateCount;
        time = simTime = state.time;
        nextStateTime = state.nextStateTime;
        currentPeriod = state.currentPeriod;
        engineState = state.engineState;
        nextEngineState = state.nextEngineState;
        teamInPlay = state.teamInPlay;
        nextTeamInPlay = state.nextTeamInPlay;
        playerOnBall = state.playerOnBall;
        nextPlayerOnBall = state.nextPlayerOnBall;
        playerWithBall = state.playerWithBall;
        carrier = state.carrier;
        carriedFrom = state.carriedFrom;
        engineStateInfo = state.engineStateInfo;
        nextEngineStateInfo = state.nextEngineStateInfo;
        action = state.action;
        prevPlayerOnBall = state.prevPlayerOnBall;
        prevTeamInPlay = state.prevTeamInPlay;
        prevAction = state.prevAction;
        prevStateTime = state.prevStateTime;
        prevEngineState = state.prevEngineState;
        prevEngineStateInfo = state.prevEngineStateInfo;
        plan = state.planNext;
        planIndex = state.planIndex;
        planPrev = state.planPrev;
        lastHoldPos = state.lastHoldPos;
        prevBallPos = state.prevBallPos;
        ball.startPosition = state.ballStartPos;
        halfStart = state.halfStart;
        weights.Load(state.weights);
        attackersID = state.attackersID;
        fiftyFiftyState = state.fiftyFiftyState;
        gatheredData.copyFrom(state.gatheredData);
        afterGoalmouthDeadball = state.afterGoalmouthDeadball;
        afterDirectFreekick = state.afterDirectFreekick;
        freeKickSidekick = state.freeKickSidekick;
        LoadSignals(state);
        for (int i = 0; i < teams.Length; i++)
        {
            score[i] = state.score[i];
            teams[i].squad.update(time);
            teams[i].loadState(state.teams[i]);
        }
        soccerEngine.rand.setSeed(state.seed);
    }

    /// <summary>Drops states far behind the newest one, but not during a break, which can last as long as it is shown.</summary>
    private void FreeOldStates()
    {
        if (endOfHalf() || stateHistory.Count < 3)
            return;
        float limit = MathF.Min(time - 0.1f, nextStateTime - aheadTime - keptTime);
        while (liveStateIndex > 1 && stateHistory[1].nextStateTime < limit)
        {
            freeOneState();
            liveStateIndex--;
        }
        float over = MathF.Min(stateHistory[1].time, nextStateTime - LONGEST_ANIMATION);
        foreach (var team in teams)
        {
            foreach (var player in team.players.Values)
                player.RemoveOldAnimations(over);
        }
    }
}
