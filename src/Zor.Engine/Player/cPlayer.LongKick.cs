namespace ME;

/// <content>Strikes every lofted ball, and balls into space.</content>
public sealed partial class cPlayer
{
    private const float LowestLoft = 0.2617994f;
    private const float HighestLoft = 0.5235988f;

    public cPlayResult longKick(LongKickConfig config)
    {
        var ball = match.ball;
        v3d start = ball.getPosition(0f);
        v3d target = config.vTarget + rand.randXY(rand.Float() * config.radius);
        if (MathF.Abs(target.vx) > cSoccerEngine.pitchHalfLength)
            target.vx -= 2f * (target.vx - config.vTarget.vx);
        if (config.clampWidth && MathF.Abs(target.vy) > cSoccerEngine.pitchHalfWidth)
            target.vy = MathF.CopySign(cSoccerEngine.pitchHalfWidth - 1f, target.vy);
        float distance = v3d.dist(start, target);
        if (config.angle < 0f)
            config.angle = LoftFor(distance);
        if (distance > config.distLimit)
            target = v3d.distanceFrom(start, config.distLimit, target);
        var flight = config.throwin
            ? ThrowFlight(config.angle, start, target)
            : calcKickFromAngle(config.angle, start, target, config.curl);
        ball.kick(flight, false, false);
        if (match.engineState != engineStates.KEEPER_KICK && !config.throwin)
            ShowLongKick(config.vTarget, start);

        var result = interceptFreeBallNew(
            new InterceptFreeBallConfig
            {
                projectile = flight,
                pruneUp = config.pruneUp,
                ignore = config.ignorePlayers,
                throwin = config.throwin,
                intendedTarget = config.intendedPlayer,
            }
        );
        var info = result.engineStateInfo ??= new StateInfo { type = "" };
        info.PassStart = start;
        info.PassEnd = ball.getPosition(result.t);
        return result;
    }

    public cPlayResult longKick(
        v3d vTarget,
        float angle,
        float radius,
        TeamID pruneUp,
        List<cPlayer>? ignorePlayers,
        v3d curl,
        bool clampWidth,
        float distLimit,
        bool throwin
    ) =>
        longKick(
            new LongKickConfig
            {
                vTarget = vTarget,
                angle = angle,
                radius = radius,
                pruneUp = pruneUp,
                ignorePlayers = ignorePlayers,
                curl = curl,
                clampWidth = clampWidth,
                distLimit = distLimit,
                throwin = throwin,
            }
        );

    /// <summary>Turns the kicker after his ball, and notes in his form whether it arrived.</summary>
    public cPlayResult longBallAftermath(cPlayResult result, v3d passPos)
    {
        if (match.nextTeamInPlay != match.teamInPlay && match.nextPlayerOnBall == 1)
            match.fiftyFiftyState = true;
        TurnAfterKick(passPos);
        ShowLongKick(passPos, match.ball.getPosition(0f));
        form.AddWinOrLoss(
            formPlayerTypes.midfield | formPlayerTypes.forward,
            Arrived(result),
            cConfidenceConstants.longBall,
            cFormConstants.longBall
        );
        return team.checkOffsideNew(this, result.playerOnBall, result.teamInPlay, result.t) ?? result;
    }

    /// <summary>Plays the ball where a runner will be.</summary>
    public cPlayResult spaceBall(cActionSpaceball action)
    {
        if (action.alongGround)
            return spaceBallAlongGround(action);
        action.pruneUp = TeamID.BOTH;
        team.otherTeam.SetSpaceBallInterceptSpeeds();
        var result = longKick(
            new LongKickConfig
            {
                vTarget = action.passPos,
                angle = action.angle,
                radius = action.errorRadius * ((1f - confidence.get(0f)) * 0.2f + 1f),
                pruneUp = TeamID.BOTH,
                curl = action.curl,
                distLimit = action.distLimit,
                intendedPlayer = action.receiver,
            }
        );
        result = longBallAftermath(result, action.passPos);
        if (result.engineState == engineStates.OUT_OF_PLAY)
            result.engineStateInfo!.targetedPlayer = action.receiver;
        return result;
    }

    private cPlayResult spaceBallAlongGround(cActionSpaceball action)
    {
        const float friction = 0.2f;
        action.passPos += rand.randXY(action.errorRadius);
        var flight = calcKick(ref action.passPos, action.speedRange, 0f, default, friction, friction, true, 0f);
        match.ball.kick(flight, false, false);
        var result = interceptFreeBallNew(new InterceptFreeBallConfig { projectile = flight });
        ShowKick(PlayerAnimation.PASS_SHORT, KickingFoot, action.passPos);
        bool succeeded = Arrived(result);
        form.AddWinOrLoss(
            formPlayerTypes.midfield | formPlayerTypes.forward,
            succeeded,
            cConfidenceConstants.spaceBall,
            cFormConstants.spaceBall
        );
        if (!succeeded)
            return result;
        if (team.checkOffsideNew(this, result.playerOnBall, result.teamInPlay, result.t) is { } offside)
            return offside;
        result.backpass = true;
        return result;
    }

    /// <summary>A throw leaves above his head, so he aims it short to have it come down at a mate's feet.</summary>
    internal p3d ThrowFlight(float angle, v3d from, v3d target)
    {
        const float drop = 1.3f;
        float rise = v3d.distXY(from, target) * Trig.Tan(angle);
        from.vz = playerHeight;
        return calcKickFromAngle(angle, from, v3d.Lerp(from, target, rise / (rise + drop)), default);
    }

    /// <summary>A longer ball goes higher, within limits.</summary>
    internal static float LoftFor(float distance) => Math.Clamp((distance - 15f) / 40f * Trig.PI / 6f, LowestLoft, HighestLoft);

    private Foot KickingFoot => UsingLeftFoot ? Foot.LEFT : Foot.RIGHT;

    private void ShowLongKick(v3d target, v3d from) =>
        AddPlayerAnimation(CreateAnimation(PlayerAnimation.PASS_LONG, match.time, UsingLeftFoot, target, from));
}
