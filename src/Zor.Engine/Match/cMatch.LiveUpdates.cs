namespace ME;

/// <content>What happens when a state is shown: the record of the match is updated and the match view is called.</content>
public sealed partial class cMatch
{
    private const float MinutesBeforeExtraTime = 89f;
    private const float MinutesBeforeExtraHalf = 103f;

    /// <summary>Why the user may want to look at his tactics now: "injury", "sendingOff", "halfTime", "extraTime" or "extraHalfTime"; else empty.</summary>
    private string tacticsChangeSuggested = "";

    /// <summary>Enters a state into the record of the match, once, and lets the computer's managers react to it.</summary>
    public void doLiveUpdates(int idx)
    {
        liveStateIndex = idx;
        var state = stateHistory[idx];
        if (state.liveUpdated)
            return;
        state.liveUpdated = true;
        // What happens after the end of the match is not recorded.
        if (finished)
            return;
        foreach (var squad in squads)
            squad.update(state.time);
        using (sim.At(state.time))
        {
            RecordState(state);
            RecordCondition(state);
            finished |= state.engineState == engineStates.MATCH_END_DEPART;
            SuggestChange(state);
            foreach (var team in teams)
                team.AnswerState(state);
            soccerEngine.host.LiveUpdate(state);
        }
        if (idx > 0)
            LetGoOfLines(stateHistory[idx - 1]);
    }

    public string isTacticsChangeSuggested() => tacticsChangeSuggested;

    public void clearSuggestedTacticsChange() => tacticsChangeSuggested = "";

    /// <summary>Whether another man has the ball than in the state before.</summary>
    public bool newPOB() => Shown.prevPlayerOnBall != Shown.playerOnBall || Shown.prevTeamInPlay != Shown.teamInPlay;

    /// <summary>How a goal came about, judged by the restarts in a stretch of time before it.</summary>
    public GoalBuildup GetGoalBuildupType(float startTime, float endTime)
    {
        foreach (var state in stateHistory)
        {
            if (state.time < startTime || state.nextStateTime > endTime)
                continue;
            if (state.engineState is engineStates.CORNER or engineStates.CORNER_PREPARE)
                return new(eGoalBuildup.CORNER, state.prevBallPos.vy > 0f);
            if (state.engineState is engineStates.PENALTY or engineStates.PENALTY_PREPARE)
                return new(eGoalBuildup.PENALTY, false);
        }
        return new(eGoalBuildup.OPEN_PLAY, false);
    }

    private void SuggestChange(cState state)
    {
        switch (state.engineState)
        {
            // The last state of the break repeats until the break has been shown; only the first counts here.
            case engineStates.HALF_END_DEPART_END when state.prevEngineState == engineStates.HALF_END_DEPART:
                float minutes = periods[state.currentPeriod][periodVar.CLOCK_START] / 60f;
                tacticsChangeSuggested =
                    minutes > MinutesBeforeExtraHalf ? "extraHalfTime"
                    : minutes > MinutesBeforeExtraTime ? "extraTime"
                    : "halfTime";
                soccerEngine.host.ChangeEnds();
                break;
            case var code when cInjuries.isInjuryRecordState(code):
                StopForMan(state.infoThen!.team!.Value, "injury", playsOn: code != engineStates.INJURY_WITHDRAWAL);
                break;
            case engineStates.SENDING_OFF:
                StopForMan(state.infoThen!.team!.Value, "sendingOff", playsOn: false);
                break;
        }
    }

    /// <summary>
    /// When a side loses a man, the changes that it had asked for no longer fit and are dropped. If he plays on, those that the user waits
    /// for stay.
    /// </summary>
    private void StopForMan(TeamID side, string reason, bool playsOn)
    {
        var squad = squads[(int)side];
        if (!playsOn || !isUserWaiting || side != managedTeam)
            squad.clearPendingChanges();
        if (!squad.isAI)
            tacticsChangeSuggested = reason;
    }
}
