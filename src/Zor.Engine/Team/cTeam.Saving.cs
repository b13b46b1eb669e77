namespace ME;

/// <content>Saves the state of a team and goes back to it.</content>
public sealed partial class cTeam
{
    /// <summary>Writes the team into a record, which may have held an older state.</summary>
    public void saveState(cTeamState state)
    {
        state.playerCount = 0;
        foreach (var player in players.Values)
        {
            if (state.playerCount == state.players.Count)
                state.players.Add(new cPlayerState());
            player.saveState(state.players[state.playerCount++]);
        }
        state.goalDirection = goalDirection;
        state.formationID = formationID;
        state.lastFreshnessUpdate = lastFreshnessUpdate;
        state.prevFromX = prevFormationFromX;
        state.prevToX = prevFormationToX;
        state.fromX = formationFromX;
        state.toX = formationToX;
        state.backline = formationReport.formationEdges.backline;
        state.frontline = formationReport.formationEdges.frontline;
        state.factors = formationReport.factors;
        state.counts = formationCounts;
        state.lastOffsideLine = lastOffsideLine;
        state.patience = patience;
        state.structure = structure;
        state.energy = energy;
        state.ballWonTime = ballWonTime;
        state.playedSafeCount = playedSafeCount;
        state.holdUpCount = holdUpCount;
        state.slideDribbleCount = slideDribbleCount;
        state.shotsFaced = shotsFaced;
        state.keeperCharging = keeperCharging;
        state.hasRunMaker = playerIsMakingRun;
        state.runMaker = runMaker;
        state.runEndTime = runEndTime;
        state.previousPlayer = previousTeammate;
        state.teammateBefore = teammateBefore;
    }

    public void loadState(cTeamState state)
    {
        players.Clear();
        teamPos.Clear();
        foreach (var player in playerCache.Values)
            player.onPitch = false;
        for (int i = 0; i < state.playerCount; i++)
        {
            var player = playerCache[state.players[i].playerNum];
            players.Add(player.playerNum, player);
            player.onPitch = true;
            player.loadState(state.players[i]);
            teamPos.Add(player.teamPos, player);
        }
        setGoalDirection(state.goalDirection);
        if (formationID != state.formationID)
            setFormation(state.formationID);
        lastFreshnessUpdate = state.lastFreshnessUpdate;
        prevFormationFromX = state.prevFromX;
        prevFormationToX = state.prevToX;
        formationFromX = state.fromX;
        formationToX = state.toX;
        formationReport.formationEdges.backline = state.backline;
        formationReport.formationEdges.frontline = state.frontline;
        formationReport.factors = state.factors;
        formationCounts = state.counts;
        lastOffsideLine = state.lastOffsideLine;
        patience = state.patience;
        structure = state.structure;
        energy = state.energy;
        ballWonTime = state.ballWonTime;
        playedSafeCount = state.playedSafeCount;
        holdUpCount = state.holdUpCount;
        slideDribbleCount = state.slideDribbleCount;
        shotsFaced = state.shotsFaced;
        keeperCharging = state.keeperCharging;
        playerIsMakingRun = state.hasRunMaker;
        runMaker = state.runMaker;
        runEndTime = state.runEndTime;
        previousTeammate = state.previousPlayer;
        teammateBefore = state.teammateBefore;
    }
}
