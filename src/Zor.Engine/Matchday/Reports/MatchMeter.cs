namespace ME;

/// <summary>Counts and measures a match as its states are shown; states that were made ahead and then replaced do not count.</summary>
public sealed class MatchMeter
{
    private const float RunStep = 0.5f;

    private readonly MatchReport counted = new();
    private readonly PlayMeter play = new();
    private readonly MenMeter men = new();
    private readonly float[] onBall = new float[2];
    private readonly float[] shapeTime = new float[2];
    private readonly ShapeReport[] shapeSum = new ShapeReport[2];

    /// <summary>How long the other side had the ball in the middle of the pitch, where a back line holds instead of following play.</summary>
    private readonly float[] holdingTime = new float[2];
    private bool hadShootout;

    /// <summary>Where the men of each side are at the start of the state.</summary>
    private readonly List<v3d>[] starts =
    [
        [],
        [],
    ];

    /// <summary>Where the men of the side that is being measured are at the end of the state.</summary>
    private readonly List<v3d> places = [];

    public void Measure(cMatch match, cState state)
    {
        counted.states++;
        foreach (var team in match.teams)
        {
            starts[team.index].Clear();
            foreach (var man in state.teams[team.index].Men)
                starts[team.index].Add(team.playerCache[man.playerNum].newRun.position(0f));
        }
        MeasurePeriods(match, state);
        MeasureBall(match, state);
        play.Measure(match, state, starts);
        men.Measure(match, state, starts);
        foreach (var team in match.teams)
        {
            MeasureRuns(state, team);
            if (state.engineState == engineStates.PLAYER_IN_CONTROL)
                MeasureShape(match, state, team);
        }
    }

    public void Fill(MatchReport report, cMatch match)
    {
        report.states = counted.states;
        report.play = play.Finish(match);
        report.men = men.Finish();
        report.periods.AddRange(counted.periods);
        report.deadBall = counted.deadBall;
        report.throwIns = counted.throwIns;
        report.goalKicks = counted.goalKicks;
        report.corners = counted.corners;
        if (hadShootout)
            report.shootout = [match.matchStats.teams[0].shootout, match.matchStats.teams[1].shootout];
        float total = MathF.Max(onBall[0] + onBall[1], 0.01f);
        for (int i = 0; i < 2; i++)
        {
            report.score[i] = match.score[i];
            report.passes[i] = counted.passes[i];
            report.arrived[i] = counted.arrived[i];
            report.shots[i] = counted.shots[i];
            report.shotsOnTarget[i] = counted.shotsOnTarget[i];
            report.shotMetres[i] = counted.shotMetres[i];
            report.crosses[i] = counted.crosses[i];
            report.crossMetres[i] = counted.crossMetres[i];
            report.crossesByBacks[i] = counted.crossesByBacks[i];
            report.dribbles[i] = counted.dribbles[i];
            report.longBalls[i] = counted.longBalls[i];
            report.ballWide[i] = counted.ballWide[i] / MathF.Max(onBall[i], 0.01f);
            report.ballLeft[i] = counted.ballLeft[i] / MathF.Max(onBall[i], 0.01f);
            report.ownHalf[i] = 100f * counted.ownHalf[i] / MathF.Max(onBall[i], 0.01f);
            report.restartTime[i] = counted.restartTime[i];
            report.saves[i] = counted.saves[i];
            report.catches[i] = counted.catches[i];
            report.woodwork[i] = counted.woodwork[i];
            report.fouls[i] = counted.fouls[i];
            report.offsides[i] = counted.offsides[i];
            report.yellowCards[i] = match.matchStats.teams[i].yc;
            report.redCards[i] = match.matchStats.teams[i].rc;
            report.penalties[i] = counted.penalties[i];
            report.penaltyGoals[i] = counted.penaltyGoals[i];
            report.injuries[i] = match.matchStats.teams[i].injIDs.Count;
            var changes = match.matchStats.teams[i].sub;
            foreach (var (number, player) in match.teams[i].playerCache)
            {
                int first = number;
                for (int change = changes.Count - 1; change >= 0; change--)
                    if (changes[change].playerOn == first)
                        first = changes[change].playerOff;
                int starter = (match.teams[i].playerCache.GetValueOrDefault(first) ?? player).playerSetup.id;
                report.scorers.AddRange(Enumerable.Repeat(starter, match.matchStats.teams[i].playerStats[number].goalsScored));
            }
            report.possession[i] = 100f * onBall[i] / total;
            report.subs[i].AddRange(match.matchStats.teams[i].sub);
            float time = MathF.Max(shapeTime[i], 0.01f);
            report.shape[i] = new(
                shapeSum[i].backLine / MathF.Max(holdingTime[i], 0.01f),
                shapeSum[i].frontLine / time,
                shapeSum[i].width / time,
                shapeSum[i].keeper / time
            );
            foreach (var (number, metres) in counted.metres[i])
                report.metres[i][number] = metres;
            report.ratings[i].AddRange(match.teams[i].players.Values.Select(player => player.form.get(match.simTime)));
            for (int place = 0; place < report.form[i].Length; place++)
                report.form[i][place] = match.teams[i].teamPos.GetValueOrDefault(place + 1)?.form.get(match.simTime) ?? 0f;
        }
    }

    private void MeasurePeriods(cMatch match, cState state)
    {
        switch (state.engineState)
        {
            case engineStates.KICK_OFF when state.prevEngineStateInfo is not null && StartsPeriod():
                counted.periods.Add(new PeriodReport(state.time, state.teamInPlay, state.teams[0].goalDirection));
                break;
            case engineStates.FIRST_HALF_END
            or engineStates.SECOND_HALF_END
            or engineStates.ET_FIRST_HALF_END
            or engineStates.ET_SECOND_HALF_END:
                var period = counted.periods[^1];
                period.end = state.time;
                period.clockEnd = match.simTimeToMatchTime(state.time);
                break;
            case engineStates.SHOOTOUT_PREPARE:
                hadShootout = true;
                break;
        }
    }

    private bool StartsPeriod() => counted.periods.Count == 0 || counted.periods[^1].end > 0f;

    private void MeasureBall(cMatch match, cState state)
    {
        int side = (int)state.teamInPlay;
        if (state.engineState >= engineStates.OUT_OF_PLAY)
            counted.deadBall += state.time - state.prevStateTime;
        float taken = state.nextStateTime - state.time;
        if (state.engineState <= engineStates.FREE_BALL && side >= 0)
        {
            onBall[side] += taken;
            v3d ball = v3d.pitchPos(state.teams[side].goalDirection, state.ballStartPos);
            counted.ballWide[side] += taken * MathF.Abs(ball.vy);
            counted.ballLeft[side] -= taken * ball.vy;
            counted.ownHalf[side] += ball.vx < 0f ? taken : 0f;
        }
        if (side >= 0)
            MeasureKick(match, state, side);
        if (side >= 0 && state.engineState == engineStates.HITTING_POST)
            counted.woodwork[side]++;
        if (state.engineState == engineStates.GOAL && state.infoThen!.goal is { type: goalTypes.PENALTY } scored)
            counted.penaltyGoals[(int)scored.side]++;
        // A goalkeeper who still has the ball in his hands after a save has caught it.
        if (state.engineState == engineStates.KEEPER_MAKING_SAVE && match.ball.getPlayerAbs(state.time) is cPlayer keeper)
            counted.catches[(int)keeper.team.homeAway]++;
        if (state.engineState != engineStates.OUT_OF_PLAY)
            return;
        if (state.nextTeamInPlay >= 0)
            counted.restartTime[(int)state.nextTeamInPlay] += taken;
        switch (state.nextInfoThen?.setPieceState)
        {
            case engineStates.THROW_IN_PREPARE:
                counted.throwIns++;
                break;
            case engineStates.GOAL_KICK_PREPARE:
                counted.goalKicks++;
                break;
            case engineStates.CORNER_PREPARE:
                counted.corners++;
                break;
        }
    }

    /// <summary>Counts what became of the ball that was played in this state, judged by what the state hands on to the next.</summary>
    private void MeasureKick(cMatch match, cState state, int side)
    {
        var next = state.nextInfoThen;
        switch (state.action)
        {
            case actions.SHOOT:
                counted.shots[side]++;
                counted.shotMetres[side] +=
                    cSoccerEngine.pitchHalfLength - v3d.pitchPos(state.teams[side].goalDirection, state.ballStartPos).vx;
                if (next is { shotOnTarget: true, shotBlocked: not true })
                {
                    counted.shotsOnTarget[side]++;
                    counted.saves[1 - side] += state.nextEngineState == engineStates.KEEPER_MAKING_SAVE ? 1 : 0;
                }
                if (state.engineState == engineStates.PENALTY_PREPARE)
                    counted.penalties[side]++;
                break;
            case actions.FOUL:
                counted.fouls[1 - (int)state.nextTeamInPlay]++;
                break;
            case actions.OFFSIDE:
                counted.offsides[side]++;
                break;
            case actions.DRIBBLE:
                counted.dribbles[side]++;
                break;
            default:
                if (next == state.infoThen || next?.PassStart is null)
                    break;
                counted.passes[side]++;
                if (state.engineState == engineStates.PLAYER_IN_CONTROL && !next.IsPassToMan())
                    MeasureLongBall(match, state, next, side);
                if (state.nextEngineState == engineStates.PLAYER_IN_CONTROL && state.nextTeamInPlay == state.teamInPlay)
                    counted.arrived[side]++;
                break;
        }
    }

    private void MeasureLongBall(cMatch match, cState state, StateInfo next, int side)
    {
        const float wing = 15f,
            farFromGoal = 40f;
        counted.longBalls[side]++;
        int direction = state.teams[side].goalDirection;
        v3d from = v3d.pitchPos(direction, state.ballStartPos),
            to = v3d.pitchPos(direction, next.PassEnd!.Value);
        float metres = cSoccerEngine.pitchHalfLength - from.vx;
        bool comesInside =
            MathF.Abs(to.vy) < MathF.Abs(from.vy) && cSoccerEngine.pitchHalfLength - to.vx < match.seSetup.dimensions.penaltyarea.x;
        bool isCross = MathF.Abs(from.vy) >= wing && metres <= farFromGoal && comesInside;
        men.MeasureLongBall(match, state, isCross);
        if (!isCross)
            return;
        counted.crosses[side]++;
        play.MeasureCross(match, state, side);
        counted.crossMetres[side] += metres;
        if (match.teams[side].playerCache[state.playerOnBall].currentTacticalPos is TacticalPos.DLR or TacticalPos.DMLR)
            counted.crossesByBacks[side]++;
    }

    private void MeasureRuns(cState state, cTeam team)
    {
        float end = state.nextStateTime - state.time;
        var metres = counted.metres[team.index];
        places.Clear();
        foreach (var man in state.teams[team.index].Men)
        {
            var player = team.playerCache[man.playerNum];
            float run = 0f;
            v3d from = starts[team.index][places.Count];
            for (float t = RunStep; t < end + RunStep; t += RunStep)
            {
                v3d to = player.newRun.position(MathF.Min(t, end));
                run += v3d.distXY(from, to);
                from = to;
            }
            places.Add(from);
            if (!metres.TryAdd(player.playerNum, run, out int place))
                metres.SetAt(place, metres.GetAt(place).Value + run);
        }
    }

    private void MeasureShape(cMatch match, cState state, cTeam team)
    {
        int i = team.index,
            direction = state.teams[i].goalDirection;
        float end = state.nextStateTime - state.time,
            back = 0f,
            front = 0f,
            keeper = 0f,
            left = float.NegativeInfinity,
            right = float.PositiveInfinity;
        int defenders = 0,
            forwards = 0;
        for (int man = 0; man < places.Count; man++)
        {
            v3d pos = v3d.pitchPos(direction, places[man]);
            var type = state.teams[i].players[man].type;
            if (type == formPlayerTypes.keeper)
            {
                keeper = pos.vx + cSoccerEngine.pitchHalfLength;
                continue;
            }
            left = MathF.Max(left, pos.vy);
            right = MathF.Min(right, pos.vy);
            if (type == formPlayerTypes.defender)
            {
                back += pos.vx + cSoccerEngine.pitchHalfLength;
                defenders++;
            }
            else if (type == formPlayerTypes.forward)
            {
                front += pos.vx + cSoccerEngine.pitchHalfLength;
                forwards++;
            }
        }
        float ball = match.ball.getPosition(end).vx * direction + cSoccerEngine.pitchHalfLength;
        bool holds = state.teamInPlay != team.homeAway && ball is > 35f and < 70f;
        float holding = holds ? end : 0f;
        holdingTime[i] += holding;
        shapeTime[i] += end;
        shapeSum[i] = new(
            shapeSum[i].backLine + holding * back / Math.Max(defenders, 1),
            shapeSum[i].frontLine + end * front / Math.Max(forwards, 1),
            shapeSum[i].width + end * (left - right),
            shapeSum[i].keeper + end * keeper
        );
    }
}
