namespace ME;

/// <summary>Watches a match as a coach does: who passes back, where goals come from, who waits for a cross.</summary>
public sealed class PlayMeter
{
    /// <summary>So many passes in a row between the same two men look like a fault.</summary>
    private const int TooOften = 5;

    /// <summary>A goal kick that comes down nearer than this was played short, in metres.</summary>
    private const float ShortKick = 32f;

    /// <summary>How far beyond the middle of the goal a corner has to reach to have gone to the far post.</summary>
    private const float FarPost = 2.5f;

    private readonly PlayReport report = new();
    private readonly bool[] lastShotFromAfar = new bool[2];
    private readonly float[] attacking = new float[2];
    private readonly float[] defending = new float[2];
    private (TeamID Side, int From, int To) lastPass;
    private TeamID lastOnBall = TeamID.UNDEFINED;
    private int inARow;

    public PlayReport Finish(cMatch match)
    {
        for (int i = 0; i < 2; i++)
        {
            report.keeperOut[i] /= MathF.Max(attacking[i], 0.01f);
            report.behindBall[i] /= MathF.Max(defending[i], 0.01f);
            report.condition[i] = match.teams[i].teamPos.Values.Average(player => player.getFitness());
        }
        return report;
    }

    public void Measure(cMatch match, cState state)
    {
        if (state.engineState == engineStates.GOAL && state.infoThen!.goal is { type: not goalTypes.OWN_GOAL } goal)
            report.goalsFromAfar[(int)goal.side] += lastShotFromAfar[(int)goal.side] ? 1 : 0;
        int side = (int)state.teamInPlay;
        if (side < 0)
            return;
        if (state.engineState == engineStates.PLAYER_IN_CONTROL)
            MeasurePlaces(match, state, side);
        if (state.engineState >= engineStates.OUT_OF_PLAY)
            lastOnBall = TeamID.UNDEFINED;
        if (state.action == actions.SHOOT)
            MeasureShot(match, state, side);
        else if (state.nextInfoThen is { PassStart: { } from } next && next != state.infoThen)
            MeasurePass(state, next, from, side);
    }

    /// <summary>A cross that is being struck.</summary>
    public void MeasureCross(cMatch match, cState state, int side)
    {
        foreach (var man in state.teams[side].Men)
        {
            v3d pos = match.teams[side].playerCache[man.playerNum].newRun.position(state.nextStateTime - state.time);
            if (man.playerNum != state.playerOnBall && IsInArea(match, v3d.pitchPos(state.teams[side].goalDirection, pos)))
                report.matesAtCrosses[side]++;
        }
    }

    private void MeasureShot(cMatch match, cState state, int side)
    {
        lastShotFromAfar[side] = !IsInArea(match, v3d.pitchPos(state.teams[side].goalDirection, state.ballStartPos));
        report.shotsFromAfar[side] += lastShotFromAfar[side] ? 1 : 0;
    }

    private void MeasurePass(cState state, StateInfo next, v3d from, int side)
    {
        float reached = next.PassEnd is { } end ? v3d.distXY(from, end) : 0f;
        switch (state.engineState)
        {
            case engineStates.CORNER or engineStates.CORNER_PREPARE:
                report.corners[side]++;
                report.cornersToFarPost[side] += next.PassEnd is { } there && there.vy * MathF.Sign(from.vy) < -FarPost ? 1 : 0;
                return;
            case engineStates.GOAL_KICK or engineStates.GOAL_KICK_PREPARE:
                report.goalKicks[side]++;
                report.shortGoalKicks[side] += reached < ShortKick ? 1 : 0;
                return;
        }
        if (state.nextEngineState != engineStates.PLAYER_IN_CONTROL || state.nextTeamInPlay != state.teamInPlay)
            return;
        bool goesBack = lastPass == (state.teamInPlay, state.nextPlayerOnBall, state.playerOnBall);
        inARow = goesBack ? inARow + 1 : 1;
        report.passesBack[side] += goesBack ? 1 : 0;
        report.pingPongs[side] += inARow == TooOften ? 1 : 0;
        lastPass = (state.teamInPlay, state.playerOnBall, state.nextPlayerOnBall);
    }

    private void MeasurePlaces(cMatch match, cState state, int side)
    {
        float taken = state.nextStateTime - state.time;
        int direction = state.teams[side].goalDirection;
        float ball = state.ballStartPos.vx * direction;
        if (lastOnBall != state.teamInPlay)
        {
            if (lastOnBall != TeamID.UNDEFINED)
            {
                report.ballsWon[side]++;
                report.ballsWonHigh[side] += ball > 0f ? 1 : 0;
            }
            lastOnBall = state.teamInPlay;
        }
        if (ball > cSoccerEngine.pitchHalfMinusThird)
        {
            attacking[side] += taken;
            v3d keeper = match.teams[side].teamPos[1].newRun.position(0f);
            report.keeperOut[side] += taken * (keeper.vx * direction + cSoccerEngine.pitchHalfLength);
        }
        if (MathF.Abs(ball) > cSoccerEngine.pitchHalfMinusThird)
            return;
        int other = 1 - side;
        defending[other] += taken;
        foreach (var man in state.teams[other].Men)
        {
            if (match.teams[other].playerCache[man.playerNum].newRun.position(0f).vx * direction > ball)
                report.behindBall[other] += taken;
        }
    }

    private static bool IsInArea(cMatch match, v3d attacked)
    {
        v2d area = match.seSetup.dimensions.penaltyarea;
        return cSoccerEngine.pitchHalfLength - attacked.vx <= area.x && MathF.Abs(attacked.vy) <= area.y / 2f;
    }
}
