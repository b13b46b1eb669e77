namespace ME;

/// <content>Running with the ball.</content>
public sealed partial class cPlayer
{
    private const float StandoffSpeed = 4f;

    /// <summary>How far behind the ball he ends his run.</summary>
    private const float BehindBall = 0.35f;

    /// <summary>An opponent this close to him at the ball challenges him for it; one who is farther away simply takes the ball.</summary>
    private const float DuelRangeSquared = 6.25f;

    private readonly List<int> dribblePoints = [];

    private static ReadOnlySpan<PlayerAnimation> DribbleAnimations =>
        [
            PlayerAnimation.DRIBBLE_LEFT,
            PlayerAnimation.DRIBBLE_RIGHT,
            PlayerAnimation.DRIBBLE_LEFT45,
            PlayerAnimation.DRIBBLE_RIGHT45,
            PlayerAnimation.DRIBBLE_LEFT135,
            PlayerAnimation.DRIBBLE_RIGHT135,
            PlayerAnimation.TURN_180DEG,
            PlayerAnimation.DRIBBLE,
        ];

    /// <summary>One touch: he knocks the ball ahead and runs after it.</summary>
    public cPlayResult dribble(cActionDribble action)
    {
        standOff = action.standoff;
        v3d target = ChooseKnock(action, out bool normal);
        RunAfterBall(action, target, normal);
        float runTime = run.stop;
        RollBall(target, runTime);

        float time = MathF.Max(runTime, ShortestState);
        cBall ball = match.ball;
        v3d[] points = ball.currentP3d.genPoints(ball, time, meConst.gTimeStepDouble, false);
        p3d.prunePoints(points, ball.posListLength, false, dribblePoints);
        int last = dribblePoints.Count - 1;
        cTeam opponents = team.otherTeam;
        var slide = opponents.sliderCheckInterception(points, dribblePoints, meConst.gTimeStepDouble, last, 1f);
        var meeting = standOff
            ? cInterception.None
            : opponents.checkInterception(
                points,
                dribblePoints,
                meConst.gTimeStepDouble,
                last,
                0.05f,
                PlayerTables.TACKLING_STYLE_REACH[opponents.Inst.tacklingstyle.value],
                opponents.getIndependent(false),
                0f,
                0f,
                0f
            );
        bool shielded =
            action.intent is eDribbleIntent.SLOW or eDribbleIntent.HOLD
            && !soccerEngine.inPenaltyArea(ball.getPosition(0f), team.goalDirection);

        int met = meeting.player is null ? 0 : dribblePoints[meeting.index];
        if (slide is not null && !shielded && (meeting.player is null || slide.t <= met * meConst.gTimeStepDouble))
            return LoseToSlide(slide);
        var result =
            shielded || meeting.player is null
                ? KeepBall(target, time, points)
                : MeetOpponent(meeting, points[met], MathF.Max(met * meConst.gTimeStepDouble, 0.001f));
        IncreaseDribbleChain(action.intent, result.t);
        return result;
    }

    /// <summary>Puts the first touch that a dribble needs into a plan, if it needs one.</summary>
    public bool handleDribbleControl(
        cDecisionResult decisionResult,
        cPlan plan,
        DribbleDirection dribbleInfo,
        cControlInfo? info,
        float interval
    )
    {
        if (info is null)
            return false;
        v3d velocity = dribbleInfo.direction;
        switch (info.height)
        {
            case controlHeight.FOOT:
            {
                float relSpeed = info.myGoalDist < 18f ? info.relSpeed / 4f : info.relSpeed;
                float need = Need(relSpeed);
                if (need <= 0f)
                {
                    decisionResult.Reject("No need to control the ball low to the ground");
                    return false;
                }
                float push = 0.2f * need * info.restFactor;
                velocity = (velocity + rand.randXY(rand.Float() * push)) * (MathF.Min(relSpeed, 3f) * push);
                break;
            }
            case controlHeight.KNEE:
            {
                velocity.vz += 0.5f * rand.Float();
                float need = MathF.Max(0f, Need(info.relSpeed));
                velocity =
                    (velocity + rand.randXY(rand.Float() * need)) * (MathF.Min(info.relSpeed, 3f) * info.restFactor * 0.3f * need * 1.5f);
                break;
            }
            case controlHeight.CHEST:
                velocity.vz -= 0.5f * rand.Float();
                break;
            case controlHeight.HEAD:
                velocity.vz += 0.5f * rand.Float();
                break;
        }
        plan.actions.Add(
            new cActionDeflection
            {
                velocity = velocity + info.myVel,
                height = info.height,
                ballPosY = match.ball.getPosition(interval).vz,
            }
        );
        return true;

        float Need(float relSpeed) => (1.5f - info.ballTime) * (relSpeed / 20f) * (1f + 0.5f * info.skillControlAdj) - 0.2f;
    }

    /// <summary>Where he pushes the ball, and whether he does so in his stride.</summary>
    private v3d ChooseKnock(cActionDribble action, out bool normal)
    {
        v3d pos = getPosition(0f),
            vel = getVelocity(0f),
            goal = new(team.goalDirection * cSoccerEngine.pitchHalfLength, 0f);
        v3d direction = action.direction;
        if (direction == default)
            direction = pos.vx * team.goalDirection > 24f ? v3d.normalize(goal - pos) : new v3d(team.goalDirection, 0f);

        normal = false;
        v3d push;
        float along = v3d.dot(vel, direction);
        if (along < -0.1f)
        {
            push = v3d.normalize(v3d.normalize(vel) + direction) * 0.5f;
        }
        else if (action.standoff)
        {
            push = direction * (1f + rand.Float());
        }
        else
        {
            float length = 0.3f * along + action.distance * DribbleKickVariation();
            if (v3d.dist(pos, goal) < 20f)
                length *= 0.6f;
            push = direction * MathF.Max(length, 0.6f);
            normal = true;
        }
        v3d target = pos + push;
        if (!cSoccerEngine.isOnPitch(target, 1f) && rand.Float() < 1f - 0.4f * attributes.dribbling.value)
            target = cMatch.clampToPitch(target, 1f);
        return target;
    }

    private void RunAfterBall(cActionDribble action, v3d target, bool normal)
    {
        v3d pos = getPosition(0f),
            end = target;
        if (normal)
        {
            v3d way = target - pos,
                shorter = way - v3d.normalize(way) * BehindBall;
            if (v3d.dot(shorter, way) >= 0f)
                end = pos + shorter;
        }
        float speed = action.standoff
            ? StandoffSpeed
            : action.intent switch
            {
                eDribbleIntent.SLOW => GetDribbleSpeed(false) * 0.6f,
                eDribbleIntent.HOLD => GetDribbleSpeed(false) * 0.85f,
                eDribbleIntent.KNOCK_AND_RUN => GetDribbleSpeed(true),
                _ => GetDribbleSpeed(team.IsBreaking),
            };
        float arrival = move(end, 1, speed, 0f, 0f, 0.7f);
        float facing = cRot.vectorToAngle(pos, end),
            now = rot.angle(0f);
        if (MathF.Abs(now - facing) > 0.9f)
            rot.moveToTime(now, facing, rot.numSections > 0 ? rot[0].vel : 0f, arrival, 0, 15f, 30f);
        else
            rot.moveTo(now, facing, rot.angvel(0f), 0f, 0, 3f, 30f);
    }

    /// <summary>Plays the ball along the ground so that it is at a point when he gets there.</summary>
    private void RollBall(v3d target, float time)
    {
        v3d from = match.ball.getPosition(0f);
        float friction = from.vz > 0.05f ? 0.1f : 0.5f,
            rate = friction / meConst.BALL_MASS;
        time = MathF.Max(time, ShortestState);
        float speed = MathF.Max(v3d.distXY(from, target) / ((1f - Trig.PowE(-rate * time)) / rate), 0.1f);
        match.ball.kick(calcKick(ref target, new cRange(speed, speed), 0f, default, friction, friction, true, 0f), false, false);
    }

    private cPlayResult LoseToSlide(cPlayResult slide)
    {
        var slider = team.otherTeam.players[slide.playerOnBall];
        slide.engineStateInfo = new StateInfo { type = "tackle", tackleLoser = this };
        createFoulCheck(this, slider, tackleTypes.SLIDE, slide.engineStateInfo);
        fallOver();
        match.fiftyFiftyState = true;
        return slide;
    }

    private cPlayResult KeepBall(v3d target, float time, v3d[] points)
    {
        cBall ball = match.ball;
        if (rand.Float() < 0.15f && !WillPlayerAnimationOverlapOthers(PlayerAnimation.DRIBBLE, DribbleAnimations, match.time + time))
            AddPlayerAnimation(CreateAnimation(PlayerAnimation.DRIBBLE, match.time + time, contactPos: ball.getPosition(0f)));
        if (!soccerEngine.host.debug.debugFormationsFromOppositionPositions)
            team.otherTeam.block(this, 0f);
        var result = new cPlayResult
        {
            t = time,
            engineState = engineStates.PLAYER_IN_CONTROL,
            teamInPlay = team.homeAway,
            action = actions.DRIBBLE,
            playerOnBall = playerNum,
        };
        if (
            !cSoccerEngine.isOnPitch(target, 0f)
            && p3d.collidePoints(points.AsSpan(0, ball.posListLength), ball, ball.posListLength, true, meConst.gTimeStepDouble, 0f)
                is { } collision
        )
        {
            (result.engineState, result.engineStateInfo) = createDeadBallEngineStateInfo(collision);
            result.t = MathF.Max(collision.t, ShortestState);
        }
        return result;
    }
}
