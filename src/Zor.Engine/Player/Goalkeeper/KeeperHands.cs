namespace ME;

/// <summary>Holding, parrying and punching the ball.</summary>
public sealed class KeeperHands(cPlayer player) : PlayerPart(player)
{
    /// <summary>A shot this fast from this near cannot be held.</summary>
    private const float HardShot = 25f;
    private const float CloseRange = 8f;

    /// <summary>How far from the middle of the goal a parried ball must pass it, posts and a ball's width included.</summary>
    private const float SafelyWide = 3.8f;

    /// <summary>
    /// This near to the goal line, in metres from the halfway line, a ball between the posts can only be parried forwards, and no slower
    /// than this.
    /// </summary>
    private const float NoWayRound = 50f;
    private const float SlowestParry = 3f;

    private const int MostCarryPoints = 598;

    /// <summary>Holds a shot that he has got to, or parries it; null when the other side has the ball.</summary>
    /// <param name="goalDir">which way he faces in a shoot-out; 0 is his team's direction</param>
    public cPlayResult? processKeeperMakingSave(bool shootout = false, int goalDir = 0)
    {
        if (!shootout && match.teamInPlay != team.homeAway)
            return null;
        cBall ball = match.ball;
        v3d velocity = ball.getVelocity(0f);
        float speed = v3d.dist(velocity, man.getVelocity(0f)),
            sinceKick = match.time - ball.currentP3d.t;
        float control =
            ((1f - man.attributes.handling.value) * 1.5f + setup.KEEPER_PARRY)
                * MathF.Min(speed / 20f, 1f)
                * (1.5f - MathF.Min(sinceKick, 0.5f))
            - (1.5f * rand.Float() + 0.6f);
        var shot = match.engineStateInfo ??= new StateInfo();
        bool tooHard = v3d.length(velocity) > HardShot && v3d.dist(ball.getPosition(0f), shot.shotPos ?? default) < CloseRange;
        var result =
            control > 0f || tooHard || shootout
                ? keeperDeflectBall(control > 0f ? control : 0.1f, goalDir)
                : keeperCatchBall(goalDir, true);

        if (!shootout)
        {
            v3d ballPos = ball.getPosition(result.t);
            if (man.soccerEngine.host.debug.debugFormationsFromOppositionPositions)
                match.formationParams.Set(match.teams[(int)result.teamInPlay], result.t, ballPos, result.teamInPlay, 0f, 0f);
            else
                man.formationsToPos(ballPos, result.teamInPlay, new cFormationOptions { maxTime = result.t });
        }
        var info = result.engineStateInfo ??= new StateInfo();
        if (info.shotInfo is not null)
            info.shotInfo = shot.shotInfo;
        info.saveMethod = shot.saveMethod ?? info.saveMethod;
        shot.keeper = team.getKeeperNum();
        return result;
    }

    /// <param name="deflect">whether he parries the ball, rather than decide again, when he would carry it out of his area</param>
    public cPlayResult keeperCatchBall(int goalDir = 0, bool deflect = false)
    {
        int direction = goalDir == 0 ? team.goalDirection : goalDir;
        v3d inFront = new(-42f * direction, 0f),
            pos = man.getPosition(0f);
        v3d target = match.clampToPenaltyArea(pos + v3d.normalize(inFront - pos) * 2f, 1f, -direction);
        float t = man.move(target, 1, 2f, 0f, 0f, 1f);
        if (t == 0f)
            t = man.run.stop;
        man.rot.moveTo(man.rot.angle(0f), direction * Trig.PI / 2f, man.rot.angvel(0f), 0f, 0, 3f, 30f);
        if (match.prevTeamInPlay != team.homeAway)
            match.fiftyFiftyState = true;
        if (!StaysInArea(t, direction))
        {
            if (!man.isIndependent(0f))
                man.removeRun();
            match.ball.player = null;
            return deflect ? keeperDeflectBall(0.1f, goalDir) : man.selectKeeperAction();
        }

        cBall ball = match.ball;
        float height = ball.getPosition(0f).vz;
        v3d velocity = ball.getVelocity(0f);
        ball.player = man;
        ball.kickP3d(man.getBallPos(0f), velocity, false, false);
        man.form.AddWinOrLoss(formPlayerTypes.keeper, true, cConfidenceConstants.keeperCatchBall, cFormConstants.keeperCatchBall);
        var info = new StateInfo();
        var animation = height < man.attributes.height ? PlayerAnimation.GK_CHEST_CATCH : PlayerAnimation.GK_JUMP_CATCH;
        if (height < 0.8f)
        {
            animation = PlayerAnimation.GK_SCOOP;
            match.RecordScoop();
            info.Smother = true;
        }
        man.AddPlayerAnimation(animation, match.time);
        return new cPlayResult
        {
            t = t,
            engineState = engineStates.KEEPER_KICK_PREPARE,
            engineStateInfo = info,
            teamInPlay = team.homeAway,
            playerOnBall = man.playerNum,
        };
    }

    /// <summary>Parries the ball: away from the goal, round the post or over the bar.</summary>
    public cPlayResult keeperDeflectBall(float controlTotal, int goalDir = 0)
    {
        int direction = goalDir == 0 ? team.goalDirection : goalDir;
        v3d ballPos = match.ball.getPosition(0f);
        v3d parried = v3d.pitchPos(
            direction,
            Parry(
                v3d.pitchPos(direction, ballPos),
                v3d.pitchPos(direction, match.ball.getVelocity(0f)),
                v3d.pitchPos(direction, man.getVelocity(0f)),
                controlTotal
            )
        );
        var shooter =
            match.prevEngineStateInfo?.shotTaker
            ?? match.teams[Math.Max((int)match.prevTeamInPlay, 0)].playerCache.GetValueOrDefault(match.prevPlayerOnBall)
            ?? man;
        cPlayer.AddKeeperDiveAnimation(man, cPlayer.CalculateDiveVector(shooter.startPosition, man.startPosition, ballPos), match.time);
        man.form.AddWinOrLoss(formPlayerTypes.keeper, true, cConfidenceConstants.keeperDeflectBall, cFormConstants.keeperDeflectBall);
        return man.SetBallLoose(parried, meConst.gTimeStep);
    }

    public cPlayResult keeperPunchBall(cActionPunchBall action)
    {
        var result = man.SetBallLoose(action.velocity, meConst.gTimeStepDouble);
        result.action = actions.PUNCH_BALL;
        man.AddPlayerAnimation(
            man.CreateAnimation(PlayerAnimation.GK_PUNCH, match.time, man.UsingLeftFoot, contactPos: match.ball.getPosition(0f))
        );
        return man.OffsideOr(result);
    }

    /// <summary>The velocity of a punched ball: up the pitch, high and a little to one side.</summary>
    public v3d getPunchVelocity()
    {
        float speed = 14f + 6f * rand.Float(),
            elevation = (30f + 30f * rand.Float()) * meConst.DEG_TO_RAD;
        v3d straight = new(speed * Trig.Cos(elevation) * team.goalDirection, 0f, speed * Trig.Sin(elevation));
        return v3d.rotateXY(straight, (60f * rand.Float() - 30f) * meConst.DEG_TO_RAD);
    }

    /// <summary>How the ball leaves his hands. Everything is seen from his goal, which lies at x = -52.</summary>
    private v3d Parry(v3d ballPos, v3d velocity, v3d own, float controlTotal)
    {
        float bounce = 1f + Math.Clamp(0.2f * controlTotal, 0.1f, 0.5f);
        v3d relative = velocity - own,
            along = v3d.normalize(velocity);
        v3d hands = v3d.normalize(v3d.normalize(new v3d(-relative.vx, -relative.vy)) + rand.randXY(0.7f * rand.Float()));
        v3d parried = hands * (-bounce * v3d.dot(hands, relative)) + velocity + (own - along * v3d.dot(along, own)) * 1.2f;
        if (ballPos.vx < -NoWayRound && MathF.Abs(ballPos.vy) < ShotAim.HalfGoal)
            parried.vx = MathF.Max(MathF.Abs(parried.vx), SlowestParry);
        else if (parried.vx > 0f && rand.Float() < setup.KEEPER_PARRY_BEHIND)
            parried.vx = -parried.vx;
        parried.vz = MathF.Min(parried.vz, 12f);
        if (parried.vx >= 0f)
            return parried;
        float crossing = (-cSoccerEngine.pitchHalfLength - ballPos.vx) * parried.vy / parried.vx + ballPos.vy;
        if (MathF.Abs(crossing) >= SafelyWide)
            return parried;
        if (ballPos.vz > 1f)
            return new v3d(parried.vx, parried.vy, MathF.Max(parried.vz, 0f) + 8f);
        return new v3d(parried.vx / 2f, parried.vy + MathF.CopySign(15f, parried.vy), parried.vz);
    }

    /// <summary>Whether he would keep a ball in his hands inside his area until a time.</summary>
    private bool StaysInArea(float until, int direction)
    {
        var area = man.soccerEngine.places.penaltyArea[direction > 0 ? 0 : 1];
        var points = match.ball.posList;
        int count = 0;
        for (float time = 0f; time <= until && count < MostCarryPoints; time += meConst.gTimeStep)
        {
            points[count] = man.getBallPos(time);
            if (p3d.IsBeyondLines(points[count++]))
                break;
        }
        return p3d.stayInBox(points, count, new(area.topLeft.vx, area.topLeft.vy), new(area.bottomRight.vx, area.bottomRight.vy));
    }
}
