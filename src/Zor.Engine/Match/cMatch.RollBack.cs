namespace ME;

/// <content>Going back: what was made ahead is thrown away and made anew, now with the change that a side has asked for.</content>
public sealed partial class cMatch
{
    /// <summary>The next state made is the one at which waiting changes are carried out.</summary>
    private bool instructionsDue;

    /// <summary>Throws away the states that start at a match time or later. The next ones come out the same unless something has changed.</summary>
    public void RollBackStates(float time)
    {
        int first = stateHistory.FindIndex(state => state.time >= time);
        if (first < 1)
            return;
        time = stateHistory[first].time;
        for (int i = stateHistory.Count - 1; i >= first; i--)
            freedStates.Push(stateHistory[i]);
        stateHistory.RemoveRange(first, stateHistory.Count - first);
        cPerson.syncPersonsToTime(this, time);
        foreach (var squad in squads)
            squad.invalidateFuture(time);
        minorityReport.ChopEnd(time);
        RestoreLines(Newest);
        loadState(Newest);
        updater.removeType(cEvent.Type.MATCH);
        updater.add(time, cEvent.Type.MATCH);
        soccerEngine.host.RolledBack(this);
    }

    /// <summary>Whether a side's change is to be carried out at a state that is about to be shown: at a dead ball, or at once if that was asked for.</summary>
    private bool OpensInstructions(cState state)
    {
        bool deadBall = state.engineState is engineStates.KICK_OFF_PREPARE or engineStates.TACTICS_CHANCE;
        if (!CanBeMadeAnew(state) || !(forceSub || deadBall))
            return false;
        forceSub = false;
        return squads[0].hasPendingInstructions() || squads[1].hasPendingInstructions();
    }

    private bool IsTrial(cState state) =>
        soccerEngine.host.debug.debugRollBacks is > 0 and var every && state.stateCount % every == 0 && CanBeMadeAnew(state);

    /// <summary>A break lasts as long as it is shown, and one change is carried out before the next.</summary>
    private static bool CanBeMadeAnew(cState state) => !state.liveUpdated && !IsBreak(state.engineState) && !isSubState(state.prevEngineState);

    /// <summary>
    /// Keeps how the lists and lines that last the whole match stand after a state. Later states add to them and cut them,
    /// and write into the records that they are handed.
    /// </summary>
    private void KeepLines(cState state)
    {
        ball.Keep(state.ball, state.time);
        stoppages.Keep(state.stoppages);
        state.goals = goalTimes.Count;
        state.kickoffTeam = kickoffTeam;
        state.highlightShotLockPos = highlightShotLockPos;
        for (int i = 0; i < periods.Length; i++)
            periods[i].CopyTo(state.periods[i], 0);
        state.infoThen = engineStateInfo?.Copy();
        state.nextInfoThen = nextEngineStateInfo == engineStateInfo ? state.infoThen : nextEngineStateInfo?.Copy();
        state.planThen = plan?.Copy();
        foreach (var team in state.teams)
        {
            for (int i = 0; i < team.playerCount; i++)
                PlayerOf(state, team, i).KeepLines(team.players[i], state.time);
        }
    }

    private void RestoreLines(cState state)
    {
        ball.Restore(state.ball, state.time);
        stoppages.Restore(state.stoppages);
        goalTimes.RemoveRange(state.goals, goalTimes.Count - state.goals);
        goalPositions.RemoveRange(state.goals, goalPositions.Count - state.goals);
        kickoffTeam = state.kickoffTeam;
        highlightShotLockPos = state.highlightShotLockPos;
        for (int i = 0; i < periods.Length; i++)
            state.periods[i].CopyTo(periods[i], 0);
        state.planNext = state.planThen?.Copy();
        bool one = state.nextInfoThen == state.infoThen;
        state.engineStateInfo = state.infoThen?.Copy();
        state.nextEngineStateInfo = one ? state.engineStateInfo : state.nextInfoThen?.Copy();
        foreach (var team in state.teams)
        {
            for (int i = 0; i < team.playerCount; i++)
                PlayerOf(state, team, i).RestoreLines(team.players[i], state.time);
        }
    }

    private cPlayer PlayerOf(cState state, cTeamState team, int i) =>
        teams[team == state.teams[0] ? 0 : 1].playerCache[team.players[i].playerNum];
}
