namespace ME;

/// <content>Carrying out a plan: every action starts while the ball is on its way to him and is done in a state of its own.</content>
public sealed partial class cPlayer
{
    /// <summary>How hard he brakes once he has played the ball.</summary>
    private const float KickBrake = 20f;

    /// <summary>Gets ready for the action that is due when he has the ball.</summary>
    public void runPlan(cPlan plan, float interval)
    {
        if (match.planIndex < plan.actions.Count)
            plan.actions[match.planIndex].startAction(this, interval);
    }

    /// <summary>Goes to where he strikes the ball from, if a place was chosen.</summary>
    public void lineUpForKick(v3d? kickPos, float interval)
    {
        if (kickPos is { } pos)
            move(pos, 2, 0f, interval, 0f, 1f);
    }

    /// <summary>Carries out the next action of his plan, unless something has happened that stops play.</summary>
    public cPlayResult orchestrate()
    {
        team.otherTeam.botSlideTackle();
        standOff = false;
        if (match.engineStateInfo?.fallOver is { onPitch: true } falling)
            falling.fallOver();
        if (checkDelayedEvents() is { } stopped)
        {
            endPlan();
            return stopped;
        }
        if (match.soccerEngine.host.debug.orderedKick is { } target)
            return OrderedKick(target);
        if (match.soccerEngine.host.debug.debugSpot is { } spot && KickFor(spot) is { } wanted)
            return OrderedKick(wanted);

        var plan = match.plan!;
        var result = Execute(plan.actions[match.planIndex]);
        if (match.plan == plan && ++match.planIndex >= plan.actions.Count)
            endPlan();
        return result;
    }

    /// <summary>Whether he already had the ball at his feet before this state.</summary>
    public bool inControl() => match.prevAction is actions.DRIBBLE or actions.CONTROL;

    /// <summary>Lets the ball roll beside him until his team-mates have come up.</summary>
    public cPlayResult holdBall(cActionHoldBall action)
    {
        const float slowing = 1.25f,
            friction = 0.5f,
            sampled = 0.0666666f;
        match.lastHoldPos = action.pos;
        moveAndRotate(action.pos, 1, 0f, 0f, 0f, 1f);
        float time = MathF.Max(action.time, 0.1f);
        var ball = match.ball;
        v3d target = action.pos;
        float speed = MathF.Max(v3d.dist(ball.getPosition(0f), target) / ((1f - Trig.PowE(-slowing * time)) / slowing), 0.1f);
        ball.kick(calcKick(ref target, new cRange(speed, speed), 0f, default, friction, friction, true, 0f), false, false);
        if (v3d.length(ball.getVelocity(time)) < 1f)
            time += 0.5f + rand.Float();
        if (action.block.player is { } blocker && !match.soccerEngine.host.debug.debugFormationsFromOppositionPositions)
        {
            blocker.move(action.pos, 1, blocker.maxSpeed(true), 0f, 0f, 1f);
            time = MathF.Max(MathF.Min(time, blocker.run.stop - 0.2f), 0.1f);
        }

        var result = new cPlayResult
        {
            t = time,
            engineState = engineStates.PLAYER_IN_CONTROL,
            teamInPlay = team.homeAway,
            action = actions.HOLD_BALL,
            playerOnBall = playerNum,
        };
        v3d[] points = ball.currentP3d.genPoints(ball, time, sampled, false);
        if (p3d.collidePoints(points, ball, ball.posListLength, true, sampled, 0f) is { } collision)
        {
            result.t = collision.t;
            (result.engineState, result.engineStateInfo) = createDeadBallEngineStateInfo(collision);
        }
        return result;
    }

    /// <summary>Shields the ball by dribbling across an opponent's way rather than at him.</summary>
    public cPlayResult standoff(cActionStandoff action)
    {
        v3d toGoal = v3d.normalize(new v3d(cSoccerEngine.pitchHalfLength * team.goalDirection, 0f) - getPosition(0f));
        v3d side = new v3d(-toGoal.vy, toGoal.vx) * rand.Toss(0.5f);
        return dribble(new cActionDribble(v3d.normalize(side + toGoal * 1.75f)) { standoff = true });
    }

    private cPlayResult Execute(cAction action)
    {
        switch (action)
        {
            case cActionPass kick:
                return AfterKick(pass(kick), 0.5f);
            case cActionLongball kick:
                if (kick.pruneUp == TeamID.UNDEFINED)
                    kick.pruneUp = team.homeAway;
                return AfterKick(longBall(kick), 0.7f);
            case cActionSpaceball kick:
                return AfterKick(spaceBall(kick), kick.alongGround ? 0f : 0.7f);
            case cActionShoot shot:
                return AfterShot(shoot(shot));
            case cActionTackle challenge:
                return AfterLastTouch(tackle(challenge));
            case cActionDribble run:
                return AfterLastTouch(dribble(run));
            case cActionTurn turn:
                return AfterTouch(turnToAngle(turn));
            case cActionControl touch:
                return AfterTouch(control(touch));
            case cActionDeflection touch:
                return AfterTouch(deflection(touch));
            case cActionHoldBall hold:
                return AfterTouch(holdBall(hold));
            case cActionStandoff shield:
                return AfterTouch(standoff(shield));
            case cActionPositionBall touch:
                return positionBall(touch);
            case cActionPunchBall punch:
                return keeperPunchBall(punch);
            case cActionCatchBall:
                return keeperCatchBall(0, false);
            default:
                throw new ArgumentException($"Nobody knows how to carry out {action.type}.", nameof(action));
        }
    }

    private cPlayResult AfterTouch(cPlayResult result)
    {
        CheckAndInsertControlAnim();
        return result;
    }

    private cPlayResult AfterLastTouch(cPlayResult result)
    {
        CheckAndInsertControlAnim();
        endPlan();
        return result;
    }

    private cPlayResult AfterKick(cPlayResult result, float stands)
    {
        CheckAndInsertControlAnim();
        if (!moved && stands > 0f)
            pause(stands, indyTypes.PASSING);
        endPlan();
        return result;
    }

    private cPlayResult AfterShot(cPlayResult result)
    {
        CheckAndInsertControlAnim();
        if (!moved)
        {
            syncToState();
            newRun.runToStandstill(KickBrake);
            standStill(0.1f);
            setIndependent(indyTypes.PASSING, 0f, 0f);
        }
        endPlan();
        return result;
    }

    /// <summary>
    /// Where he has to send the ball to bring about a restart that a developer forces; null when his side cannot bring it about.
    /// </summary>
    private v3d? KickFor(DebugSpot spot)
    {
        const float beyond = 6f,
            besideGoal = 20f;
        var debug = match.soccerEngine.host.debug;
        if (spot == DebugSpot.FreeKick || debug.debugSpotSide == team.homeAway)
            return null;
        debug.debugSpot = null;
        v3d pos = getPosition(0f);
        float side = pos.vy < 0f ? -1f : 1f,
            line = (cSoccerEngine.pitchHalfLength + beyond) * team.goalDirection;
        return spot switch
        {
            DebugSpot.Corner => new v3d(-line, besideGoal * side),
            DebugSpot.GoalKick => new v3d(line, besideGoal * side),
            DebugSpot.ThrowIn => new v3d(pos.vx, (cSoccerEngine.pitchHalfWidth + beyond) * side),
            _ => team.otherTeam.players[team.otherTeam.getClosePlayer(pos, 0f, null)].getPosition(0f),
        };
    }

    /// <summary>
    /// Kicks the ball to the point that a developer has ordered. Nobody can stop it on its way off the pitch or into a goal.
    /// </summary>
    private cPlayResult OrderedKick(v3d target)
    {
        match.soccerEngine.host.debug.orderedKick = null;
        endPlan();
        var ball = match.ball;
        var flight = calcKick(ref target, setup.kick.strike, 0f, default, 0f, 0f, true, 0f);
        ball.kick(flight, false, false);
        v3d[] points = flight.genPoints(ball, cMatch.AHEAD_TIME, meConst.gTimeStep, false);
        if (p3d.collidePoints(points, ball, ball.posListLength, true, meConst.gTimeStep, 0f) is not { } collision)
            return interceptFreeBallNew(new InterceptFreeBallConfig { projectile = flight });
        var (state, info) = createDeadBallEngineStateInfo(collision);
        return new cPlayResult
        {
            t = collision.t,
            engineState = state,
            engineStateInfo = info,
            teamInPlay = team.homeAway,
            action = actions.PASS,
            playerOnBall = playerNum,
        };
    }
}
