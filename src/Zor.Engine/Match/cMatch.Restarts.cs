namespace ME;

/// <content>What follows when the ball has left the pitch or lies in the net.</content>
public sealed partial class cMatch
{
    /// <summary>Brings a point at least so far inside the lines; a negative distance lets it lie outside.</summary>
    public static v3d clampToPitch(v3d pos, float delta)
    {
        float x = cSoccerEngine.pitchHalfLength - delta,
            y = cSoccerEngine.pitchHalfWidth - delta;
        return new v3d(Math.Clamp(pos.vx, -x, x), Math.Clamp(pos.vy, -y, y), pos.vz);
    }

    /// <summary>Brings a point inside the walls round the pitch, which stand further back on the tunnel's side.</summary>
    public static v3d clampInsideWalls(v3d pos, float delta) =>
        new(Math.Clamp(pos.vx, delta - 55.7f, 55.7f - delta), Math.Clamp(pos.vy, delta - 47.3f, 42.7f - delta), pos.vz);

    /// <summary>
    /// Brings a point into the penalty area that is attacked in a direction; a point behind the goal line stays behind it.
    /// </summary>
    public v3d clampToPenaltyArea(v3d point, float delta, int goalDirection)
    {
        var area = seSetup.dimensions.penaltyarea;
        float x = MathF.Max(point.vx * goalDirection, cSoccerEngine.pitchHalfLength - area.x + delta),
            y = area.y / 2f - delta;
        return new v3d(x * goalDirection, Math.Clamp(point.vy, -y, y), point.vz);
    }

    /// <summary>The team that attacks a goal line: end 0 lies at x = -52, end 1 at x = +52.</summary>
    public TeamID whoseGoal(int end)
    {
        bool homeAttacksPositive = teams[(int)TeamID.HOME].goalDirection > 0;
        return homeAttacksPositive == (end == 1) ? TeamID.HOME : TeamID.AWAY;
    }

    /// <summary>Each team's nearest man to a point, the nearer one first.</summary>
    public cPlayer?[] findNearestPlayer(v3d point, float time)
    {
        var home = teams[(int)TeamID.HOME].getClosePlayer2(point, time, null);
        var away = teams[(int)TeamID.AWAY].getClosePlayer2(point, time, null);
        return away.dist < home.dist ? [away.player, home.player] : [home.player, away.player];
    }

    private cPlayResult processOutOfPlay() =>
        engineState switch
        {
            engineStates.GOAL => ProcessGoal(),
            engineStates.END_GOAL_CELEBRATION => HandOverForKickOff(),
            engineStates.KICKOFF_RETURN => ReturnForKickOff(),
            _ => ProcessBallOut(),
        };

    /// <summary>
    /// Who is credited with the goal if the ball that is played now goes in. After a touch by the goalkeeper or the woodwork it still
    /// counts for the man who played it, and so it does when a defender only diverts the ball.
    /// </summary>
    public GoalCredit CreditGoal(cTeam scorers)
    {
        if (engineState is engineStates.KEEPER_MAKING_SAVE or engineStates.HITTING_POST && engineStateInfo?.goal is { } onItsWay)
            return onItsWay;
        var nobody = new cPlayerID(0, TeamID.UNDEFINED);
        var side = scorers.homeAway;
        cPlayerID scorer = new(playerOnBall, teamInPlay),
            mate = scorers.previousTeammate is { } last ? new(last.playerNum, side) : nobody;
        if (scorer.team != side)
        {
            bool isDiverted = mate != nobody && engineState != engineStates.PLAYER_IN_CONTROL;
            return isDiverted ? new(side, mate, nobody, goalTypes.OPEN_PLAY) : new(side, scorer, nobody, goalTypes.OWN_GOAL);
        }
        // A penalty has no assist.
        if (engineState is engineStates.PENALTY or engineStates.PENALTY_PREPARE)
            return new(side, scorer, nobody, goalTypes.PENALTY);
        var assister = prevTeamInPlay == side ? new(prevPlayerOnBall, side) : mate;
        return new(side, scorer, assister == scorer ? nobody : assister, goalTypes.OPEN_PLAY);
    }

    private cPlayResult ProcessGoal()
    {
        var info = engineStateInfo!;
        var goal = info.goal!.Value;
        var scorers = teams[(int)goal.side];
        var conceded = scorers.otherTeam;
        score[scorers.index]++;
        if (info.type == "deadBall")
            ball.kickP3d(info.pPos!.Value, info.pVel!.Value, true, false);

        int scorer = goal.scorer.playerNum;
        bool ownGoal = goal.type == goalTypes.OWN_GOAL;
        bool celebrate = !ownGoal && scorers.getGoalDifference() > -3;
        info.celebrate = celebrate;
        var next = new StateInfo
        {
            type = "celebrate",
            owngoal = ownGoal ? true : null,
            shotPosition = scorers.players.TryGetValue(scorer, out var shooter)
                ? shooter.getPosition(0f)
                : new v3d(40f * scorers.goalDirection, 0f, 0f),
            celebrator = ownGoal ? 0 : scorer,
            goalDirection = scorers.goalDirection,
            team = scorers.homeAway,
        };

        float t = 3f;
        if (celebrate)
        {
            t = scorers.celebrateGoal(next);
            scorers.returnPlayersToKickOffPositions(1, conceded.homeAway, false, false, false);
            conceded.returnPlayersToKickOffPositions(1, conceded.homeAway, false, false, false);
            adjustRunSpeeds(t);
        }
        else
        {
            scorers.returnPlayersToKickOffPositions(2, conceded.homeAway, false, false, false);
            conceded.returnPlayersToKickOffPositions(3, conceded.homeAway, false, false, false);
        }

        v3d inNet = ball.getPosition(t);
        var fetcher = celebrate ? conceded.players[conceded.getClosePlayer(inNet, 0f, null)] : conceded.teamPos[1];
        fetcher.appendRun(inNet, 1, 6f, 0f);
        fetcher.run.stopAtEnd(9f);
        if (celebrate)
            t = MathF.Max(t, fetcher.run.stop);
        stoppages.recordStoppage(time + t, seSetup.timings.goalStoppageTime, currentPeriod);
        LiftForm(goal);
        return new cPlayResult
        {
            t = t,
            engineState = fetcher == conceded.getKickoffTaker() ? engineStates.KICKOFF_RETURN : engineStates.END_GOAL_CELEBRATION,
            engineStateInfo = next,
            teamInPlay = scorers.homeAway,
            action = actions.NONE,
            playerOnBall = scorer,
        };
    }

    private void LiftForm(GoalCredit goal)
    {
        cPlayer Man(cPlayerID id) => teams[(int)id.team].playerCache[id.playerNum];

        var scorers = teams[(int)goal.side];
        if (goal.type == goalTypes.OWN_GOAL)
        {
            Man(goal.scorer).form.updateAddons(formAddonTypes.OWN_GOAL);
        }
        else
        {
            Man(goal.scorer).form.updateAddons(formAddonTypes.GOAL);
            scorers.otherTeam.teamPos[1].form.updateAddons(formAddonTypes.OWN_GOAL);
            scorers.teamFormAddons(0.7f, 0.5f);
            teams[1 - (int)teamInPlay].teamFormAddons(0.7f, -0.5f);
        }
        if (goal.assister.playerNum > 0)
            Man(goal.assister).form.updateAddons(formAddonTypes.GOAL);
    }

    private cPlayResult HandOverForKickOff()
    {
        var scorers = teams[(int)teamInPlay];
        var conceded = scorers.otherTeam;
        var taker = conceded.getKickoffTaker()!;
        float t = conceded.giveBallToPlayer(taker, taker, default, 0.01f);
        scorers.returnPlayersToKickOffPositions(3, conceded.homeAway, false, false, false);
        conceded.returnPlayersToKickOffPositions(3, conceded.homeAway, false, false, false);
        return new cPlayResult
        {
            t = t,
            engineState = engineStates.KICKOFF_RETURN,
            engineStateInfo = new StateInfo { type = "" },
            teamInPlay = teamInPlay,
            action = actions.NONE,
            playerOnBall = taker.playerNum,
        };
    }

    private cPlayResult ReturnForKickOff()
    {
        var scorers = teams[(int)teamInPlay];
        var conceded = scorers.otherTeam;
        var taker = conceded.getKickoffTaker()!;
        ball.player = taker;
        LetBallRoll();
        taker.move(new v3d(-0.85f * conceded.goalDirection, 0f, 0f), 1, 2f, 0f, 0f, 1f);
        taker.run.stopAtEnd(9f);
        float t = taker.run.stop;
        t = MathF.Max(t, scorers.returnPlayersToKickOffPositions(3, conceded.homeAway, false, false, false).time);
        t = MathF.Max(t, conceded.returnPlayersToKickOffPositions(3, conceded.homeAway, false, false, false).time);
        adjustRunSpeeds(t);
        return new cPlayResult
        {
            t = t,
            engineState = engineStates.KICK_OFF_PREPARE,
            engineStateInfo = new StateInfo { type = "kickOffPrepare", phase = 4 },
            teamInPlay = conceded.homeAway,
            action = actions.NONE,
            playerOnBall = conceded.getKeeperNum(),
        };
    }

    private cPlayResult ProcessBallOut()
    {
        var info = engineStateInfo;
        var timings = seSetup.timings;
        var result = new cPlayResult { engineState = engineStates.TACTICS_CHANCE, action = actions.NONE };
        if (info?.type != "deadBall" || info.boundaryInfo![0] == 2)
        {
            result.t = 0.1f;
            result.teamInPlay = TeamID.UNDEFINED;
            result.engineStateInfo = new StateInfo { type = "", setPieceState = engineStates.PLAYER_IN_CONTROL };
            return result;
        }
        var lastTouch = teams[(int)teamInPlay];
        var restarts = lastTouch.otherTeam;
        float patience = GetTimeWastingMultiplier(),
            drawn = soccerEngine.rand.Float();
        v3d pos = info.pPos!.Value,
            vel = info.pVel!.Value;
        if (info.boundaryInfo[0] == 1)
        {
            result.t = (timings.throwInReturn[0] + timings.throwInReturn[1] * drawn) * patience;
            result.playerOnBall = restarts.getClosestPlayers(pos, [1], null, float.PositiveInfinity).closest;
            info.setPieceState = engineStates.THROW_IN_PREPARE;
            currentSetPiece = eFormationSetPiece.THROW_IN;
            formationParams.Set(lastTouch, result.t, pos, restarts.homeAway, 0f, 0f);
            adjustRunSpeeds(result.t);
            ball.kickP3d(pos, vel, false, true);
        }
        else
        {
            if (whoseGoal(info.boundaryInfo[1]) == lastTouch.homeAway)
            {
                result.t = (timings.goalKickReturn[0] + timings.goalKickReturn[1] * drawn) * patience;
                result.playerOnBall = restarts.getKeeperNum();
                info.setPieceState = engineStates.GOAL_KICK_PREPARE;
                formationParams.Set(lastTouch, result.t, default, lastTouch.homeAway, 0f, 0f);
            }
            else
            {
                result.t = (timings.cornerReturn[0] + timings.cornerReturn[1] * drawn) * patience;
                result.playerOnBall = lastTouch.getKeeperNum();
                info.setPieceState = engineStates.CORNER_PREPARE;
                formationParams.Set(restarts, result.t, soccerEngine.places.penaltySpot[1 - restarts.dirIndex], restarts.homeAway, 0f, 0f);
            }
            ball.kickP3d(pos, vel, MathF.Abs(pos.vy) > seSetup.dimensions.goal.vy / 2f, true);
            info.cornerIdx = soccerEngine.rand.Int(2);
        }
        result.teamInPlay = restarts.homeAway;
        result.engineStateInfo = info;
        return result;
    }

    /// <summary>By what factor the side that restarts play takes more or less time over it.</summary>
    private float GetTimeWastingMultiplier()
    {
        var restarts = teams[1 - Math.Max((int)prevTeamInPlay, 0)];
        return restarts.currentStateTactics!.inst!.timewasting.value switch
        {
            TimeWastingLow => 0.8f,
            TimeWastingHigh => 1.25f,
            _ => 1f,
        };
    }

    internal void adjustRunSpeeds(float timeTaken)
    {
        foreach (var team in teams)
            team.adjustRunSpeeds(timeTaken);
    }
}
