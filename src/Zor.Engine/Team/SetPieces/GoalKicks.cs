namespace ME;

/// <summary>Goal kicks.</summary>
public sealed class GoalKicks(cTeam side) : SetPiece(side)
{
    public void processGoalKick()
    {
        if (match.teamInPlay != team.homeAway)
            return;
        var info = match.engineStateInfo;
        var keeper = team.teamPos[1];
        match.currentSetPiece = eFormationSetPiece.GOAL_KICK;
        v3d spot = info?.kickPos ?? getGoalKickPos(info?.pPos ?? default);
        var kind = info?.kickType ?? eSetPieceKickType.LONG;
        v3d target;
        if (info?.targetPos is { } chosen)
            target = chosen;
        else
            getGoalKickTargetPos(out kind, out target);

        var next = new StateInfo { type = "goalKick" };
        var step = PrepareKick(keeper, spot, info, next);
        var result =
            step.phase == KickPhase.AtBall
                ? TakeGoalKick(keeper, kind, ref target)
                : NextStep(engineStates.GOAL_KICK_PREPARE, next, step.time, step.playerOnBall);
        match.formationParams.Set(match.teams[(int)TeamID.HOME], result.t, target, match.teamInPlay, 0f, 0f);
        next.kickPos = spot;
        next.kickType = kind;
        next.targetPos = target;
        team.setMatchState(result);
    }

    /// <summary>The corner of the goal area on the side on which the ball went out.</summary>
    public v3d getGoalKickPos(v3d deadBallSide)
    {
        v2d area = match.seSetup.dimensions.goalarea;
        float y = area.y * 0.5f - 1f;
        return new v3d((area.x - cSoccerEngine.pitchHalfLength) * team.goalDirection, deadBallSide.vy < 0f ? -y : y);
    }

    /// <summary>
    /// Where a goal kick goes: every other one short, else just past the halfway line, on the side that the team attacks on.
    /// </summary>
    public void getGoalKickTargetPos(out eSetPieceKickType kickType, out v3d targetPos)
    {
        var rand = soccerEngine.rand;
        if (rand.Float() < ByBuildUp(0.9f, 0.5f, 0f))
        {
            kickType = eSetPieceKickType.SHORT;
            targetPos = default;
            return;
        }
        kickType = eSetPieceKickType.LONG;
        float x = 5f + rand.minMax(-2.5f, 2.5f);
        targetPos = v3d.pitchPos(team.goalDirection, new v3d(x, DrawFlank(30f)));
    }

    /// <summary>Plays the goal kick to the man who is nearest to a place.</summary>
    public cPlayResult longGoalKick(v3d targetPos, cPlayer kickTaker, out cPlayer targetPlayer, float errorRadius)
    {
        targetPlayer = team.players[team.getClosePlayer(targetPos, 0f, [1])];
        v3d pos = targetPlayer.getPosition(0f);
        return kickTaker.longKick(
            pos,
            -1f,
            errorRadius,
            TeamID.UNDEFINED,
            [kickTaker],
            kickTaker.getCrossCurl(pos, 0f),
            false,
            1000f,
            false
        );
    }

    private cPlayResult TakeGoalKick(cPlayer keeper, eSetPieceKickType kind, ref v3d target)
    {
        match.currentSetPiece = eFormationSetPiece.NONE;
        v3d ballPos = match.ball.getPosition(0f);
        cPlayer? receiver;
        cPlayResult result;
        if (kind != eSetPieceKickType.SHORT)
        {
            result = longGoalKick(target, keeper, out receiver, 1f);
        }
        else if (
            BestRestartPass(keeper, specialShotTypes.OPEN_PLAY) is { receiver: { } free } pass
            && otherTeam.firstToPoint(free.getPosition(0f), null, 0f).time > 2f
        )
        {
            receiver = free;
            pass.freeKick = true;
            result = keeper.pass(pass);
        }
        else
        {
            target = new v3d(5f * team.goalDirection, 0f);
            result = longGoalKick(target, keeper, out receiver, 4f);
        }
        keeper.AddPlayerAnimation(keeper.CreateAnimation(PlayerAnimation.PASS_LONG, match.time, keeper.UsingLeftFoot, target, ballPos));
        otherTeam.block(receiver, result.t);
        return result;
    }
}
