namespace ME;

/// <content>Takes a team from one state to the next.</content>
public sealed partial class cTeam
{
    /// <summary>Makes the players and puts those who start on the pitch.</summary>
    public void initState(int goalDirection)
    {
        setGoalDirection(goalDirection);
        for (int number = 1; number < teamInfo.players.Length; number++)
        {
            if (teamInfo.players[number] is null)
                continue;
            var player = new cPlayer(this, teamInfo, number, soccerEngine);
            playerCache.Add(number, player);
            player.initState();
            if (number > numStarting || !squad.isAvailable(number - 1))
                continue;
            players.Add(number, player);
            teamPos.Add(number, player);
            player.onPitch = true;
        }
        inst = squad.getCurrentInst();
        TakeTacticsInForce();
        setFormation(inst.formationid);
        processLineup();
        // This draw is not used, but every later one depends on it.
        soccerEngine.rand.Float();
    }

    public void setGoalDirection(int goalDirection)
    {
        this.goalDirection = goalDirection;
        dirIndex = goalDirection > 0 ? 0 : 1;
    }

    public void changeEnds() => setGoalDirection(-goalDirection);

    /// <summary>Starts the next state from where this one leaves everyone.</summary>
    public void prepareNextState(float nextStateInterval)
    {
        keeperCharging--;
        players.Clear();
        teamPos.Clear();
        TakeTacticsInForce();
        for (int i = 0; i < totalPlayers; i++)
        {
            if (squad.IsOnPitch(i))
                Field(i, nextStateInterval);
        }
        if (lastFreshnessUpdate < match.time - cMatchSetup.FRESHNESS_UPDATE_TICK)
        {
            lastFreshnessUpdate = match.time;
            foreach (var player in players.Values)
                player.calcFreshness();
        }
        prevFormationToX = formationToX;
        prevFormationFromX = formationFromX;
        formationToX = formationFromX = -1f;

        // A man who has to go is still on the pitch in the state that shows it.
        if (
            match.nextEngineState is engineStates.RED_CARD or engineStates.SENDING_OFF or engineStates.INJURY_WITHDRAWAL
            && match.nextEngineStateInfo is { } info
            && info.team == homeAway
            && info.playerNum is { } leaving
            && squad.currentLineUp[leaving - 1] < numStarting
            && !players.ContainsKey(leaving)
        )
            Field(leaving - 1, nextStateInterval);
        playedSafeCount = MathF.Max(playedSafeCount * 0.9f, 0f);
        holdUpCount = MathF.Max(holdUpCount * 0.9f, 0f);
    }

    public void runState()
    {
        inst = squad.getCurrentInst();
        if (formationID != inst.formationid)
            setFormation(inst.formationid);
        switch (match.engineState)
        {
            case engineStates.PLAYER_IN_CONTROL or engineStates.INTERCEPT or engineStates.KEEPER_MAKING_SAVE:
                processPlayerInControl();
                break;
            case engineStates.KICK_OFF or engineStates.KICK_OFF_PREPARE or engineStates.KICK_OFF_DECISION:
                setPieces.KickOffs.processKickOff();
                break;
            case engineStates.THROW_IN or engineStates.THROW_IN_PREPARE:
                setPieces.ThrowIns.processThrowIn();
                break;
            case engineStates.GOAL_KICK or engineStates.GOAL_KICK_PREPARE:
                setPieces.GoalKicks.processGoalKick();
                break;
            case engineStates.CORNER or engineStates.CORNER_PREPARE:
                setPieces.Corners.processCornerKick();
                break;
            case engineStates.FREE_KICK or engineStates.FREE_KICK_PREPARE:
                setPieces.FreeKicks.processFreeKick();
                break;
            case engineStates.PENALTY or engineStates.PENALTY_PREPARE:
                setPieces.Penalties.processPenalty();
                break;
            case engineStates.KEEPER_KICK or engineStates.KEEPER_KICK_PREPARE:
                setPieces.KeeperKicks.processKeeperKick();
                break;
            case engineStates.TACTICS_CHANCE:
                processTacticsCheck();
                break;
            case engineStates.YELLOW_CARD
            or engineStates.RED_CARD
            or engineStates.CARD_DECISION
            or engineStates.NO_CARD
            or engineStates.SECOND_YELLOW_CARD:
                processCard();
                break;
            case engineStates.SENDING_OFF:
                processSendingOff();
                break;
            case (>= engineStates.INJURY_ASSESS and <= engineStates.INJURY_NO_WITHDRAWAL)
            or engineStates.INJURY_WITHDRAWAL
            or engineStates.INJURY_TEMP_WITHDRAWAL:
                processInjury();
                break;
            case engineStates.TACTICS_START or (>= engineStates.TACTICS_FAIL and <= engineStates.INST_END):
                processInstructions();
                break;
            case engineStates.MATCH_FIRST_STATE or engineStates.KICKOFF_LINEUP_SHAKE or engineStates.KICKOFF_LINEUP_TO_FORMATION:
                processLineup();
                break;
        }
    }

    /// <summary>Passes the outcome of a state on to the match.</summary>
    public void setMatchState(cPlayResult result)
    {
        match.nextEngineState = result.engineState;
        match.nextEngineStateInfo = result.engineStateInfo;
        match.nextStateTime = match.time + result.t;
        match.nextTeamInPlay = result.teamInPlay;
        match.action = result.action;
        match.nextPlayerOnBall = result.playerOnBall;
    }

    /// <summary>The captain, or the first man on the pitch when his place is empty.</summary>
    public cPlayer? GetCaptain()
    {
        if (teamPos.TryGetValue(inst.captain.value + 1, out var captain))
            return captain;
        return teamPos.Count > 0 ? teamPos.Values[0] : null;
    }

    private void processPlayerInControl()
    {
        if (match.teamInPlay != homeAway)
            return;
        var player = players[match.playerOnBall];
        var result = match.engineState == engineStates.KEEPER_MAKING_SAVE ? player.processKeeperMakingSave()! : player.orchestrate();
        setMatchState(result);
        v3d pos = v3d.pitchPos(goalDirection, player.getPosition(0f));
        float attackBias = MathF.Abs(pos.vy) > 20f && pos.vx > 0f ? 0.3f : 0f;
        if (
            match.engineState is engineStates.PLAYER_IN_CONTROL or engineStates.INTERCEPT
            && match.nextEngineState != engineStates.CARD_DECISION
        )
            match.formationParams.Set(this, result.t, match.ball.getPosition(result.t), result.teamInPlay, attackBias, 0f);
    }

    /// <summary>A pause at every dead ball, in which changes of tactics can be made.</summary>
    private void processTacticsCheck()
    {
        int next = match.engineStateInfo?.setPieceState ?? match.prevEngineStateInfo?.setPieceState ?? engineStates.KICK_OFF_PREPARE;
        foreach (var team in match.teams)
        {
            foreach (var player in team.players.Values)
            {
                player.syncToState();
                player.standStill(0.1f);
            }
        }
        Follow(next, 0.5f);
    }

    /// <summary>
    /// Takes over the side's tactics in force, without changes that still wait. The copy is kept until the squad's tactics change.
    /// </summary>
    private void TakeTacticsInForce()
    {
        if (
            squad.currentInst == tacticsSource
            && currentStateTactics is not null
            && currentStateTactics.lineUp.AsSpan().SequenceEqual(squad.currentLineUp)
        )
            return;
        tacticsSource = squad.currentInst;
        currentStateTactics = match.getTeamTactics(homeAway, true);
        var cells = GetFormation(currentStateTactics.inst!.formationid);
        tacticalPositions = Array.ConvertAll(cells, cell => MatchdayTacticsData.GetTacticalPosFromPosition(cell.pos));
    }

    private void Field(int squadIndex, float nextStateInterval)
    {
        var player = playerCache[squadIndex + 1];
        int place = squad.currentLineUp[squadIndex] + 1;
        players.Add(player.playerNum, player);
        // A man who has just come on has not been made ready yet.
        if (!player.onPitch)
            player.initState();
        player.onPitch = true;
        player.prepareNextState(nextStateInterval, place);
        teamPos.Add(place, player);
    }
}
