namespace ME;

/// <content>Passes and long balls.</content>
public sealed partial class cPlayer
{
    /// <summary>How much the grass slows a ball that is passed along it.</summary>
    public const float PASS_GROUND_FRICTION = 0.32f;
    internal const float PassAirFriction = 0.2f;

    /// <summary>A man who has an opponent nearer than this has no time to choose a team-mate from his own penalty area.</summary>
    private const float PressingRange = 8f;

    public cPlayResult pass(cActionPass action)
    {
        if (action.backpass)
            team.playedSafeCount += 1f;
        var ball = match.ball;
        v3d start = ball.getPosition(0f);
        var strike = setup.kick.strike;
        var speeds = action.passType is { } type
            ? new cRange(MathF.Max(type.min, 0f), type.max)
            : new cRange(strike.min + 4f, strike.max - 2f);
        v3d target = action.passPos ?? action.receiver!.receiveBallPos(start, speeds.min, speeds.max, 0f);
        float plannedDistance = v3d.dist(target, start);
        target = cMatch.clampToPitch(target, 0.1f);
        float distance = v3d.dist(target, start);
        bool ground = action.alongGround || (distance < 18f && start.vz < 1f);
        if (!match.soccerEngine.host.debug.debugNoPassError)
            target += PassError(action, distance);
        if (!ground)
            target.vz = LoftedHeight(target, v3d.dist(target, start));
        action.passPos = target;

        var flight =
            ground && action.passType is not null
                ? calcKick(ref target, speeds, 0f, default, PASS_GROUND_FRICTION, PassAirFriction, true, 0f)
                : calcKick(ref target, speeds, 0f, default, meConst.BALL_FRICTION, meConst.BALL_AIR_FRICTION, false, 0f);
        ball.kick(flight, false, false);
        TurnAfterKick(target);
        var result = interceptFreeBallNew(new InterceptFreeBallConfig { projectile = flight, backPass = action.backpass });
        if (ball.getPosition(0f).vz < playerHeight - 0.5f)
            ShowKick(action.animID == PlayerAnimation.NONE ? PlayerAnimation.PASS_SHORT : action.animID, action.foot, target);

        bool succeeded = Arrived(result);
        form.AddWinOrLoss(formPlayerTypes.midfield | formPlayerTypes.forward, succeeded, cConfidenceConstants.pass, cFormConstants.pass);
        if (succeeded)
        {
            if (team.checkOffsideNew(this, result.playerOnBall, result.teamInPlay, result.t) is { } offside)
                return offside;
            result.backpass |= action.backpass;
        }
        NotePass(result, start, target, plannedDistance < 10f ? 1 : 0);
        return result;
    }

    public cPlayResult longBall(cActionLongball action)
    {
        if (action.clearance || IsPressedInOwnArea)
            match.RecordClearance();
        float radius = action.errorRadius * (1f + 0.2f * (1f - confidence.get(0f)));
        var result = longKick(action.passPos, action.angle, radius, action.pruneUp, null, action.curl, false, action.distLimit, false);
        NotePass(result, action.playerKickPos, action.passPos, 2);
        return longBallAftermath(result, action.passPos);
    }

    /// <summary>The foot that lies on the far side of the target; straight ahead it is the right.</summary>
    public Foot chooseFoot(v3d ballPos, v3d kickTarget)
    {
        v3d facing = cRot.angleToVector(rot.angle(0f));
        return SideOf(facing, v3d.normalize(kickTarget - ballPos));
    }

    public v3d getVecToGoal(float interval) =>
        new v3d(cSoccerEngine.pitchHalfLength * team.goalDirection, 0f) - match.ball.getPosition(interval);

    private bool IsInOwnArea => soccerEngine.inPenaltyArea(match.ball.getPosition(0f), -team.goalDirection);

    private bool IsPressedInOwnArea =>
        !IsGoalkeeper && IsInOwnArea && team.otherTeam.GetPlayersInCircle(getPosition(0f), PressingRange, 0f).Count > 0;

    private static Foot SideOf(v3d facing, v3d way) => way.vx * facing.vy - way.vy * facing.vx < 0f ? Foot.LEFT : Foot.RIGHT;

    private bool Arrived(cPlayResult result) => result.action == actions.PASS && result.teamInPlay == team.homeAway;

    /// <summary>By how much he misses: more over a distance, less for a good passer who is sure of himself and fresh. A free kick forward finds its man.</summary>
    private v3d PassError(cActionPass action, float distance)
    {
        float radius = distance * (1.8f - 1.3f * attributes.passing.value) * setup.PASS_ERROR;
        if (action.backpass)
            return rand.randXY(radius * rand.Float());
        if (action.freeKick)
            return default;
        radius *= 1f + 0.2f * (1f - confidence.get(0f));
        if (team.inst.passingstyleid.value == PassingStyleLongBall)
            radius *= 1.2f;
        float drawn = rand.Float();
        return rand.randXY(radius * drawn * (2f - (0.85f + 0.14999998f * freshness)));
    }

    /// <summary>The longer a ball is in the air, the less cleanly it comes down.</summary>
    private float LoftedHeight(v3d target, float distance) =>
        distance switch
        {
            > 40f => rand.Float(),
            > 30f => 0.4f * rand.Float(),
            > 20f => 0.2f * rand.Float(),
            _ => target.vz,
        };

    /// <summary>Turns after the ball that he has played and then stays as he is.</summary>
    private void TurnAfterKick(v3d target)
    {
        FaceKick(target);
        rot.addSection(rot.angle(rot.stop), 0f, 0f, 2f, 0f);
        rot.flag = true;
    }

    private void FaceKick(v3d target) => rot.turnTo(cRot.vectorToAngle(getPosition(0f), target));

    private void ShowKick(PlayerAnimation animation, Foot foot, v3d target) =>
        AddPlayerAnimation(CreateAnimation(animation, match.time, foot == Foot.LEFT, target, match.ball.getPosition(0f)));

    private static void NotePass(cPlayResult result, v3d? start, v3d end, int type)
    {
        var info = result.engineStateInfo ??= new StateInfo { type = "" };
        info.PassStart ??= start;
        info.PassEnd ??= end;
        info.PassTypeVal ??= type;
    }
}
