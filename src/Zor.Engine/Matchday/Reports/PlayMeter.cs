namespace ME;

/// <summary>Watches a match as a coach does: who passes back, where goals come from, who waits for a cross.</summary>
public sealed class PlayMeter
{
    /// <summary>This many passes in a row between the same two men look like a fault.</summary>
    private const int TooOften = 5;

    /// <summary>This many headers in a row look like a fault, too.</summary>
    private const int TooManyHeaders = 4;

    /// <summary>A goal kick that comes down nearer than this was played short, in metres.</summary>
    private const float ShortKick = 32f;

    /// <summary>How far beyond the middle of the goal a corner has to reach to have gone to the far post.</summary>
    private const float FarPost = 2.5f;

    /// <summary>A shot this soon after the ball was won is a counter-attack, in seconds.</summary>
    private const float Quick = 12f;

    /// <summary>A man who carries the ball this far has met no opponent, in metres.</summary>
    private const float LongRun = 40f;

    private readonly PlayReport report = new();
    private readonly bool[] lastShotFromAfar = new bool[2];
    private readonly bool[] lastShotFreeKick = new bool[2];
    private readonly float[] attacking = new float[2];
    private readonly float[] defending = new float[2];
    private (TeamID Side, int From, int To) lastPass;
    private TeamID lastOnBall = TeamID.UNDEFINED;
    private int inARow;
    private int headersInARow;
    private cPlan? lastSpaceBall;
    private float wonAt = float.NegativeInfinity;
    private bool attacks;

    /// <summary>Whether the ball was won in the own third and has not been played since.</summary>
    private bool wonLow;

    /// <summary>Where the last long run began.</summary>
    private v3d longRunFrom;

    public PlayReport Finish(cMatch match)
    {
        for (int i = 0; i < 2; i++)
        {
            report.keeperOut[i] /= MathF.Max(attacking[i], 0.01f);
            report.behindBall[i] /= MathF.Max(defending[i], 0.01f);
            report.blockHeight[i] /= MathF.Max(defending[i], 0.01f);
            report.blockWidth[i] /= MathF.Max(defending[i], 0.01f);
            report.condition[i] = match.teams[i].teamPos.Values.Average(player => player.getFitness());
        }
        return report;
    }

    /// <param name="starts">Where the men of each side are at the start of the state.</param>
    public void Measure(cMatch match, cState state, List<v3d>[] starts)
    {
        if (state.engineState == engineStates.GOAL && state.infoThen!.goal is { type: not goalTypes.OWN_GOAL } goal)
        {
            report.goalsFromAfar[(int)goal.side] += lastShotFromAfar[(int)goal.side] ? 1 : 0;
            report.freeKickGoals[(int)goal.side] += lastShotFreeKick[(int)goal.side] ? 1 : 0;
        }
        int side = (int)state.teamInPlay;
        if (side < 0)
            return;
        if (state.engineState == engineStates.PLAYER_IN_CONTROL)
        {
            MeasurePlaces(match, state, side, starts);
            headersInARow = state.ballStartPos.vz > cPlayer.maxHeightChest ? headersInARow + 1 : 0;
            report.headTennis[side] += headersInARow == TooManyHeaders ? 1 : 0;
        }
        if (state.engineState >= engineStates.OUT_OF_PLAY)
            (lastOnBall, headersInARow) = (TeamID.UNDEFINED, 0);
        MeasureKeeper(state, side);
        if (state.planPrev is { intent: subPlan.SPACE_BALL } plan && plan != lastSpaceBall)
        {
            lastSpaceBall = plan;
            report.spaceBalls[side]++;
            report.spaceBallsOut[side] += state.nextEngineState == engineStates.OUT_OF_PLAY ? 1 : 0;
        }
        if (state.action == actions.SHOOT)
            MeasureShot(match, state, side);
        else if (state.nextInfoThen is { PassStart: { } from } next && next != state.infoThen)
            MeasurePass(state, next, from, side);
    }

    /// <summary>Counts a cross that is being struck.</summary>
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
        lastShotFreeKick[side] = state.engineState is engineStates.FREE_KICK or engineStates.FREE_KICK_PREPARE;
        report.freeKicks[side] += lastShotFreeKick[side] ? 1 : 0;
        report.shotsFromAfar[side] += lastShotFromAfar[side] ? 1 : 0;
        report.quickShots[side] += state.time - wonAt < Quick ? 1 : 0;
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
            case engineStates.PLAYER_IN_CONTROL:
                report.playedPasses[side]++;
                report.passMetres[side] += reached;
                MeasureOutlet(next, side);
                break;
        }
        if (state.nextEngineState != engineStates.PLAYER_IN_CONTROL || state.nextTeamInPlay != state.teamInPlay)
            return;
        bool goesBack = lastPass == (state.teamInPlay, state.nextPlayerOnBall, state.playerOnBall);
        inARow = goesBack ? inARow + 1 : 1;
        report.passesBack[side] += goesBack ? 1 : 0;
        report.pingPongs[side] += inARow == TooOften ? 1 : 0;
        lastPass = (state.teamInPlay, state.playerOnBall, state.nextPlayerOnBall);
    }

    /// <summary>Counts how the side plays the first ball after winning it in its own third.</summary>
    private void MeasureOutlet(StateInfo pass, int side)
    {
        if (!wonLow)
            return;
        wonLow = false;
        report.outlets[side]++;
        report.longOutlets[side] += pass.IsPassToMan() ? 0 : 1;
    }

    private void MeasureKeeper(cState state, int side)
    {
        if (
            state.engineState != engineStates.KEEPER_KICK_PREPARE
            || state.infoThen is not { subState: keeperKickSubStates.KICK, kickType: eSetPieceKickType.SHORT }
        )
            return;
        report.keeperRolls[side]++;
        report.keeperRolled[side] += state.nextEngineState == engineStates.KEEPER_KICK_PREPARE ? 0 : 1;
    }

    private void MeasureCarrier(cState state, int side)
    {
        if (state.carriedFrom == longRunFrom || v3d.distXY(state.carriedFrom, state.ballStartPos) < LongRun)
            return;
        longRunFrom = state.carriedFrom;
        report.longRuns[side]++;
    }

    private void MeasurePlaces(cMatch match, cState state, int side, List<v3d>[] starts)
    {
        MeasureCarrier(state, side);
        float taken = state.nextStateTime - state.time;
        int direction = state.teams[side].goalDirection;
        float ball = state.ballStartPos.vx * direction;
        if (lastOnBall != state.teamInPlay)
        {
            report.spells[side]++;
            (wonAt, wonLow) = (float.NegativeInfinity, false);
            if (lastOnBall != TeamID.UNDEFINED)
            {
                wonAt = state.time;
                report.ballsWon[side]++;
                report.ballsWonHigh[side] += ball > 0f ? 1 : 0;
                wonLow = ball < -cSoccerEngine.pitchHalfMinusThird;
            }
            lastOnBall = state.teamInPlay;
            attacks = false;
        }
        if (ball > cSoccerEngine.pitchHalfMinusThird)
        {
            report.attacks[side] += attacks ? 0 : 1;
            attacks = true;
            attacking[side] += taken;
            v3d keeper = match.teams[side].teamPos[1].newRun.position(0f);
            report.keeperOut[side] += taken * (keeper.vx * direction + cSoccerEngine.pitchHalfLength);
        }
        if (MathF.Abs(ball) > cSoccerEngine.pitchHalfMinusThird)
            return;
        int other = 1 - side;
        defending[other] += taken;
        float height = 0f,
            left = float.PositiveInfinity,
            right = float.NegativeInfinity;
        for (int i = 0; i < starts[other].Count; i++)
        {
            v3d place = starts[other][i];
            if (place.vx * direction > ball)
                report.behindBall[other] += taken;
            if (state.teams[other].Men[i].type == formPlayerTypes.keeper)
                continue;
            height += cSoccerEngine.pitchHalfLength - place.vx * direction;
            left = MathF.Min(left, place.vy);
            right = MathF.Max(right, place.vy);
        }
        report.blockHeight[other] += taken * height / Math.Max(state.teams[other].Men.Length - 1, 1);
        report.blockWidth[other] += taken * (right - left);
    }

    /// <param name="attacked">a point in the attacking frame of the side that has the ball</param>
    public static bool IsInArea(cMatch match, v3d attacked)
    {
        v2d area = match.seSetup.dimensions.penaltyarea;
        return cSoccerEngine.pitchHalfLength - attacked.vx <= area.x && MathF.Abs(attacked.vy) <= area.y / 2f;
    }
}
