namespace ME;

/// <summary>Counts and measures a match as its states are made.</summary>
public sealed class MatchMeter
{
    private const float RunStep = 0.5f;

    private readonly MatchReport counted = new();
    private readonly float[] onBall = new float[2];
    private readonly float[] shapeTime = new float[2];
    private readonly ShapeReport[] shapeSum = new ShapeReport[2];

    /// <summary>How long the other side had the ball in the middle of the pitch, where a back line holds instead of following play.</summary>
    private readonly float[] holdingTime = new float[2];
    private bool needsShootout;

    public void Measure(cMatch match)
    {
        counted.states++;
        MeasurePeriods(match);
        MeasureBall(match);
        foreach (var team in match.teams)
        {
            MeasureRuns(match, team);
            if (match.engineState == engineStates.PLAYER_IN_CONTROL)
                MeasureShape(match, team);
        }
    }

    public void Fill(MatchReport report, cMatch match)
    {
        report.states = counted.states;
        report.periods.AddRange(counted.periods);
        report.deadBall = counted.deadBall;
        report.throwIns = counted.throwIns;
        report.goalKicks = counted.goalKicks;
        report.corners = counted.corners;
        report.needsShootout = needsShootout;
        float total = MathF.Max(onBall[0] + onBall[1], 0.01f);
        for (int i = 0; i < 2; i++)
        {
            report.score[i] = match.score[i];
            report.passes[i] = counted.passes[i];
            report.arrived[i] = counted.arrived[i];
            report.shots[i] = counted.shots[i];
            report.shotsOnTarget[i] = counted.shotsOnTarget[i];
            report.saves[i] = counted.saves[i];
            report.fouls[i] = counted.fouls[i];
            report.offsides[i] = counted.offsides[i];
            report.yellowCards[i] = match.matchStats.teams[i].yc;
            report.redCards[i] = match.matchStats.teams[i].rc;
            report.possession[i] = 100f * onBall[i] / total;
            float time = MathF.Max(shapeTime[i], 0.01f);
            report.shape[i] = new(shapeSum[i].backLine / MathF.Max(holdingTime[i], 0.01f), shapeSum[i].frontLine / time, shapeSum[i].width / time);
            foreach (var (number, metres) in counted.metres[i])
                report.metres[i][number] = metres;
        }
    }

    private void MeasurePeriods(cMatch match)
    {
        switch (match.engineState)
        {
            case engineStates.KICK_OFF when match.prevEngineStateInfo is not null && StartsPeriod(match):
                counted.periods.Add(new PeriodReport(match.time, match.teamInPlay, match.teams[0].goalDirection));
                break;
            case engineStates.FIRST_HALF_END or engineStates.SECOND_HALF_END or engineStates.ET_FIRST_HALF_END or engineStates.ET_SECOND_HALF_END:
                var period = counted.periods[^1];
                period.end = match.time;
                period.clockEnd = match.simTimeToMatchTime(match.time);
                break;
            case engineStates.SHOOTOUT_PREPARE:
                needsShootout = true;
                break;
        }
    }

    private bool StartsPeriod(cMatch match) => counted.periods.Count == 0 || counted.periods[^1].end > 0f;

    private void MeasureBall(cMatch match)
    {
        int side = (int)match.teamInPlay;
        if (match.engineState >= engineStates.OUT_OF_PLAY)
            counted.deadBall += match.time - match.prevStateTime;
        if (match.engineState <= engineStates.FREE_BALL && side >= 0)
            onBall[side] += match.nextStateTime - match.time;
        if (side >= 0)
            MeasureKick(match, side);
        if (match.engineState != engineStates.OUT_OF_PLAY)
            return;
        switch (match.nextEngineStateInfo?.setPieceState)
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

    /// <summary>What became of the ball that was played in this state, judged by what the next one is told.</summary>
    private void MeasureKick(cMatch match, int side)
    {
        var next = match.nextEngineStateInfo;
        switch (match.action)
        {
            case actions.SHOOT:
                counted.shots[side]++;
                if (next?.shotOnTarget == true)
                    counted.shotsOnTarget[side]++;
                if (match.nextEngineState == engineStates.KEEPER_MAKING_SAVE)
                    counted.saves[1 - side]++;
                break;
            case actions.FOUL:
                counted.fouls[1 - (int)match.nextTeamInPlay]++;
                break;
            case actions.OFFSIDE:
                counted.offsides[side]++;
                break;
            default:
                if (next == match.engineStateInfo || next?.PassStart is null)
                    break;
                counted.passes[side]++;
                if (match.nextEngineState == engineStates.PLAYER_IN_CONTROL && match.nextTeamInPlay == match.teamInPlay)
                    counted.arrived[side]++;
                break;
        }
    }

    private void MeasureRuns(cMatch match, cTeam team)
    {
        float end = match.nextStateTime - match.time;
        var metres = counted.metres[team.index];
        foreach (var player in team.players.Values)
        {
            float run = 0f;
            v3d from = player.getPosition(0f);
            for (float t = RunStep; t < end + RunStep; t += RunStep)
            {
                v3d to = player.getPosition(MathF.Min(t, end));
                run += v3d.distXY(from, to);
                from = to;
            }
            metres[player.playerNum] = metres.GetValueOrDefault(player.playerNum) + run;
        }
    }

    private void MeasureShape(cMatch match, cTeam team)
    {
        float end = match.nextStateTime - match.time, back = 0f, front = 0f, left = float.NegativeInfinity, right = float.PositiveInfinity;
        int defenders = 0, forwards = 0;
        foreach (var player in team.players.Values)
        {
            if (player.IsGoalkeeper)
                continue;
            v3d pos = v3d.pitchPos(team.goalDirection, player.getPosition(end));
            left = MathF.Max(left, pos.vy);
            right = MathF.Min(right, pos.vy);
            if (player.type == formPlayerTypes.defender)
            {
                back += pos.vx + cSoccerEngine.pitchHalfLength;
                defenders++;
            }
            else if (player.type == formPlayerTypes.forward)
            {
                front += pos.vx + cSoccerEngine.pitchHalfLength;
                forwards++;
            }
        }
        int i = team.index;
        float ball = match.ball.getPosition(end).vx * team.goalDirection + cSoccerEngine.pitchHalfLength;
        bool holds = match.engineState == engineStates.PLAYER_IN_CONTROL && match.teamInPlay != team.homeAway && ball is > 35f and < 70f;
        float holding = holds ? end : 0f;
        holdingTime[i] += holding;
        shapeTime[i] += end;
        shapeSum[i] = new(
            shapeSum[i].backLine + holding * back / Math.Max(defenders, 1),
            shapeSum[i].frontLine + end * front / Math.Max(forwards, 1),
            shapeSum[i].width + end * (left - right));
    }
}
