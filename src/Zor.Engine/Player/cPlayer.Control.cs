namespace ME;

/// <content>Receiving the ball: bringing it under control, laying it ready and turning with it.</content>
public sealed partial class cPlayer
{
    /// <summary>Settles the ball so that he stands ready for what follows.</summary>
    public cPlayResult control(cActionControl action)
    {
        SetUpTouch(action.velocity, action.endPosition, action.targetPos, action.targetPlayer, action.time, action.ballOffset);
        NoteTouch(action.time);
        return Touched(action.time);
    }

    /// <summary>Lays the ball ready for a long kick.</summary>
    public cPlayResult positionBall(cActionPositionBall action)
    {
        SetUpTouch(action.velocity, action.position, action.targetPos, action.targetPlayer, action.time, action.ballOffset);
        return Touched(action.time);
    }

    /// <summary>Turns with the ball at his feet.</summary>
    public cPlayResult turnToAngle(cActionTurn action)
    {
        var info = action.turnInfo;
        float time = info.turn.time;
        rot.moveToTime(rot.angle(0f), info.turn.targetAngle, rot.angvel(0f), time, 0, 30f, 60f);
        rot.flag = true;
        move(info.playerPos, 2, 0f, time, 0f, 1f);
        RollBall(v3d.flattenZ(info.playerPos + info.offsetFromBall), run.stop);

        var result = new cPlayResult
        {
            t = time,
            engineState = engineStates.PLAYER_IN_CONTROL,
            teamInPlay = team.homeAway,
            action = actions.TURN,
            playerOnBall = playerNum,
        };
        cBall ball = match.ball;
        v3d end = ball.getPosition(time);
        if (
            !cSoccerEngine.isOnPitch(end, 0f)
            && p3d.collidePoints([ball.getPosition(0f), end], ball, 2, true, meConst.gTimeStep, 0f) is { } collision
        )
        {
            (result.engineState, result.engineStateInfo) = createDeadBallEngineStateInfo(collision);
            result.t = MathF.Max(collision.t, ShortestState);
            result.action = actions.NONE;
            return result;
        }
        if (info.receiver is { } receiver)
        {
            receiver.playerMoved(false, false);
            if (receiver.interceptPoint(info.receiverPos, info.interceptTime, 0f, 0f))
                receiver.move(info.receiverPos, 2, 0f, info.interceptTime, 0f, 1f);
            else
                receiver.move(info.receiverPos, 1, receiver.maxSpeed(true), 0f, 0f, 1f);
        }
        return result;
    }

    /// <summary>Touches the ball, goes to where he meets it again and turns to what he wants to do with it.</summary>
    private void SetUpTouch(v3d velocity, v3d endPosition, v3d targetPos, cPlayer? targetPlayer, float time, v3d ballOffset)
    {
        match.ball.kick(calcFreeBall(velocity, meConst.BALL_GRAVITY, default, 0f), false, false);
        syncToState();
        moveToTime(match.ball.getPosition(time) - ballOffset, time);
        if (targetPlayer is not null)
        {
            targetPlayer.syncToState();
            targetPlayer.newRun.runToStandstill(2f);
            targetPlayer.setNewRun();
        }
        rot.moveToTime(rot.angle(0f), cRot.vectorToAngle(endPosition, targetPos), rot.angvel(0f), time, 0, 30f, 60f);
    }

    private cPlayResult Touched(float time) =>
        OffsideOr(
            new cPlayResult
            {
                t = time,
                engineState = engineStates.PLAYER_IN_CONTROL,
                teamInPlay = team.homeAway,
                action = actions.POSITION_BALL,
                playerOnBall = playerNum,
            }
        );

    /// <summary>Notes a touch, so that the next action can show it.</summary>
    private void NoteTouch(float time)
    {
        var info = match.engineStateInfo ??= new StateInfo();
        info.playervel = v3d.lengthSquared(getVelocity(0f));
        info.controltime = match.time + time;
        info.controlpos = match.ball.getPosition(time);
        info.controltarget = (match.playerWithBall ?? this).startPosition;
    }

    /// <summary>The result, or an offside if his ball reaches a man who stands offside, in his own team or the other.</summary>
    internal cPlayResult OffsideOr(cPlayResult result) =>
        team.checkOffsideNew(this, result.playerOnBall, result.teamInPlay, result.t)
        ?? team.otherTeam.checkOffsideNew(this, result.playerOnBall, result.teamInPlay, result.t)
        ?? result;
}
