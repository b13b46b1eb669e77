namespace ME;

/// <content>Throws away the states made ahead, so that they are made again with the change that a side has asked for.</content>
public sealed partial class cMatch
{
    /// <summary>Whether the next state made carries out the changes that wait.</summary>
    private bool instructionsDue;

    private readonly Stack<cStateLines> spareLines = [];

    /// <summary>
    /// Throws away the states that start at a match time or later and have not been shown. The next ones come out the same unless something
    /// has changed.
    /// </summary>
    public void RollBackStates(float time)
    {
        int first = stateHistory.FindIndex(state => state.time >= time && !state.liveUpdated);
        if (first < 1)
            return;
        time = stateHistory[first].time;
        for (int i = stateHistory.Count - 1; i >= first; i--)
        {
            LetGoOfLines(stateHistory[i]);
            freedStates.Push(stateHistory[i]);
        }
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

    /// <summary>
    /// Whether a side's change is carried out at the state that is about to be shown: at a dead ball, or at once if forceSub says so.
    /// </summary>
    private bool OpensInstructions(cState state)
    {
        bool deadBall =
            state.engineState is engineStates.KICK_OFF_PREPARE or engineStates.TACTICS_CHANCE
            || isUserWaiting && squads[(int)managedTeam].hasPendingInstructions() && IsBallLaidDown(state);
        if (!CanBeMadeAnew(state) || !(forceSub || deadBall))
            return false;
        forceSub = false;
        return squads[0].hasPendingInstructions() || squads[1].hasPendingInstructions();
    }

    /// <summary>Whether the ball has just been laid down for a free kick. Its taker has not stepped back yet.</summary>
    private static bool IsBallLaidDown(cState state) =>
        state
            is {
                engineState: engineStates.FREE_KICK_PREPARE,
                prevEngineState: engineStates.FREE_KICK_PREPARE,
                infoThen.endDeadballSpeedUp: not true,
                nextInfoThen.endDeadballSpeedUp: true
            };

    private bool IsTrial(cState state) =>
        soccerEngine.host.debug.debugRollBacks is > 0 and var every && state.stateCount % every == 0 && CanBeMadeAnew(state);

    /// <summary>
    /// Whether this state may be thrown away. Not during a break, which lasts as long as it is shown, nor while another change is carried
    /// out.
    /// </summary>
    private static bool CanBeMadeAnew(cState state) =>
        !state.liveUpdated && !IsBreak(state.engineState) && !isSubState(state.prevEngineState);

    private void KeepLines(cState state)
    {
        state.infoThen = engineStateInfo?.Copy();
        state.nextInfoThen = nextEngineStateInfo == engineStateInfo ? state.infoThen : nextEngineStateInfo?.Copy();
        var lines = state.lines = spareLines.TryPop(out var spare) ? spare : new cStateLines();
        ball.Keep(lines.ball, state.time);
        stoppages.Keep(lines.stoppages);
        for (int i = 0; i < periods.Length; i++)
            periods[i].CopyTo(lines.periods[i], 0);
        lines.goals = goalTimes.Count;
        lines.kickoffTeam = kickoffTeam;
        lines.highlightShotLockPos = highlightShotLockPos;
        lines.plan = plan?.Copy();
        updater.Keep(lines.events);
        lines.ClearMen();
        foreach (var team in teams)
        {
            foreach (var player in team.players.Values)
                player.KeepLines(lines, state.time);
        }
        foreach (var official in officials)
            official.KeepLines(lines, state.time);
    }

    private void RestoreLines(cState state)
    {
        bool one = state.nextInfoThen == state.infoThen;
        state.engineStateInfo = state.infoThen?.Copy();
        state.nextEngineStateInfo = one ? state.engineStateInfo : state.nextInfoThen?.Copy();
        var lines = state.lines!;
        state.planNext = lines.plan?.Copy();
        ball.Restore(lines.ball, state.time);
        stoppages.Restore(lines.stoppages);
        for (int i = 0; i < periods.Length; i++)
            lines.periods[i].CopyTo(periods[i], 0);
        goalTimes.RemoveRange(lines.goals, goalTimes.Count - lines.goals);
        goalPositions.RemoveRange(lines.goals, goalPositions.Count - lines.goals);
        kickoffTeam = lines.kickoffTeam;
        highlightShotLockPos = lines.highlightShotLockPos;
        updater.Restore(lines.events);
        int line = 0;
        foreach (var team in teams)
        {
            foreach (var man in state.teams[team.index].Men)
                team.playerCache[man.playerNum].RestoreLines(lines, line++, state.time);
        }
        foreach (var official in officials)
            official.RestoreLines(lines, line++, state.time);
    }

    private void LetGoOfLines(cState state)
    {
        if (state.lines is { } lines)
            spareLines.Push(lines);
        state.lines = null;
    }
}
