namespace ME;

/// <content>Striking the ball at goal. What comes of it is settled as it leaves the foot.</content>
public sealed partial class cPlayer
{
    private const float ShotLookAhead = 6f;

    private static readonly PlayerAnimation[] headers =
    [
        PlayerAnimation.STANDING_HEADER,
        PlayerAnimation.HEADER,
        PlayerAnimation.JUMPING_HEADER,
        PlayerAnimation.SHOOT_HEADER,
    ];

    private readonly List<int> lowPoints = [];

    public cPlayResult shoot(cActionShoot action)
    {
        var ball = match.ball;
        v3d from = ball.getPosition(0f);
        int direction = action.goalDirection == 0 ? team.goalDirection : action.goalDirection;
        v3d toGoal = new v3d(cSoccerEngine.pitchHalfLength * direction, 0f) - from;
        float distance = v3d.length(toGoal),
            angle = Trig.Atan2(MathF.Abs(toGoal.vy), MathF.Abs(toGoal.vx)) / meConst.DEG_TO_RAD;
        bool freeKick = action.specialType == specialShotTypes.FREE_KICK,
            penalty = action.specialType == specialShotTypes.PEN;
        var aim = freeKick
            ? selectFreekickAim(direction)
            : selectShotAim(direction, toGoal, distance, selectShotType(0f), action.specialType);
        v3d target = freeKick || penalty ? aim.pos : UnderPressure(aim, from);
        if (match.soccerEngine.host.debug.debugNoShotError)
            target = aim.aimPos;
        if (action.forceMiss)
            target = MissedTarget(target.vy, direction);
        var known = match.engineStateInfo ??= new StateInfo { type = "shot" };
        known.aimPos = aim.aimPos;
        known.shotType = aim.shotType;
        known.shotTaker = this;

        v3d curl =
            distance > 18f && aim.shotType != shotTypes.HEADER && !match.soccerEngine.host.debug.debugNoShotCurl
                ? ShotCurl(freeKick, target, from, angle, direction)
                : default;
        var flight = calcKick(
            ref target,
            new cRange(aim.speed, aim.speed),
            getShotAngle(distance, target - from),
            curl,
            0.1f,
            0.1f,
            false,
            0f
        );
        ball.kick(flight, false, false);
        v3d[] points = flight.genPoints(ball, ShotLookAhead, meConst.gTimeStep, false);
        int length = ball.posListLength;
        var contact = p3d.collidePoints(points.AsSpan(0, length), ball, length, true, meConst.gTimeStep, 0f);
        var shot = new Shot(from, target, direction, penalty, contact is not null && IsOnTarget(contact, direction));
        JudgeShot(shot.onTarget, distance, angle);

        p3d.prunePoints(points, length, false, lowPoints);
        var interception = team.otherTeam.shotCheckInterception(
            points,
            lowPoints,
            meConst.gTimeStep,
            lowPoints.Count - 1,
            0f,
            action.ignorePlayers,
            aim.shotType == shotTypes.HEADER
        );
        var info = new StateInfo { type = "shot" };
        ShowShot(action.foot, from.vz, target, info);
        FaceKick(target);

        bool goesOut = contact is { hitBoundary: true } && contact.boundaryInfo[0] != 2;
        cPlayResult result;
        if (interception.player is { } stopper && !penalty && !goesOut)
            result = Stopped(shot, stopper, points[lowPoints[interception.index]], lowPoints[interception.index] * meConst.gTimeStep, info);
        else if (contact is not null)
            result = DivedFor(shot, contact) ?? GoneDead(shot, contact);
        else
            result = RunFree(shot, flight);
        result.action = actions.SHOOT;
        return result;
    }

    private readonly record struct Shot(v3d from, v3d target, int direction, bool penalty, bool onTarget);

    /// <summary>The nearer an opponent, the more of his error shows; a man who has the ball at his feet places it.</summary>
    private v3d UnderPressure(in cShotAimRes aim, v3d from)
    {
        var keeper = team.otherTeam.teamPos[1];
        float time = MathF.Min(team.otherTeam.firstToPoint(from, [keeper.playerNum], 0f).time, 3f * keeper.getInterceptPointTime(from, 0f));
        float left = match.prevAction is actions.CONTROL or actions.DRIBBLE or actions.STANDOFF or actions.HOLD_BALL
            ? 0.1f
            : 1f + 0.9f * (Math.Clamp(time, 0.2f, 0.8f) - 0.2f) / -0.6f;
        v3d target = aim.aimPos + (aim.pos - aim.aimPos) * (0.6f * left);
        target.vz = MathF.Max(target.vz, 0f);
        if (MathF.Abs(target.vy) > ShotAim.HalfGoal + 1f)
            target.vy = MathF.CopySign(3.76f + rand.Float(), target.vy);
        if (target.vz > cSoccerEngine.goalZ + 1f)
            target.vz = 2.54f + 2f * rand.Float();
        return target;
    }

    /// <summary>A point over the bar or past a post.</summary>
    private v3d MissedTarget(float y, int direction)
    {
        float z;
        if (rand.Float() > 0.5f)
        {
            z = 2.52f + 0.5f * rand.Float();
        }
        else
        {
            y = 3.8f + 0.5f * rand.Float();
            z = 3f * rand.Float();
        }
        return new v3d(cSoccerEngine.pitchHalfLength * direction, rand.Float() > 0.5f ? -y : y, z);
    }

    private v3d ShotCurl(bool freeKick, v3d target, v3d from, float angle, int direction)
    {
        float skill = 0.6f * attributes.finishing.value * rand.Float();
        if (freeKick)
            return new v3d(15f * (skill - 0.6f * MathF.Sign(direction * from.vy)), 0f);
        int side = angle < 70f ? MathF.Sign(target.vy) : MathF.Sign(from.vy) * team.goalDirection;
        return new v3d(15f * side * (0.4f + skill), 0f);
    }

    /// <summary>Whether a shot goes into the goal, or hits the frame on its way there.</summary>
    private static bool IsOnTarget(cCollisionInfo contact, int direction)
    {
        if (contact.hitBoundary)
            return contact.boundaryInfo[0] == 2;
        bool inwards = contact.postIndex == KEY.postsBar ? contact.pVel.vz < 0f : contact.pVel.vy * contact.pPos.vy < 0f;
        return contact.postIndex >= 0 && contact.pVel.vx * direction > 0f && inwards;
    }

    private void JudgeShot(bool onTarget, float distance, float angle)
    {
        if (onTarget)
            form.AddWin(formPlayerTypes.forward, cConfidenceConstants.shotOnTarget, cFormConstants.shotOnTarget);
        else if (distance < 10f && (distance < 4f || angle < 70f))
            form.AddLoss(formPlayerTypes.forward, cConfidenceConstants.shotEasyMiss, cFormConstants.shotEasyMiss);
        else
            form.AddWin(formPlayerTypes.forward, cConfidenceConstants.shotNotOnTarget, cFormConstants.shotNotOnTarget);
    }

    private void ShowShot(Foot foot, float height, v3d target, StateInfo info)
    {
        PlayerAnimation animation;
        if (height > playerHeight)
            animation = PlayerAnimation.HEADER;
        else if (height > 0.622f * playerHeight)
            animation = PlayerAnimation.SHOOT_HEADER;
        else if (height > 0.3f)
            animation = PlayerAnimation.VOLLEY;
        else
            animation = rand.Float() > 0.5f ? PlayerAnimation.KICK_FOLLOWTHROUGH : PlayerAnimation.SHOOT;
        if (animation == PlayerAnimation.SHOOT_HEADER && WillPlayerAnimationOverlapOthers(animation, headers, match.time))
            return;
        ShowKick(animation, foot, target);
        info.Animation = animation;
    }

    /// <summary>What happens when a man gets in the way: a defender blocks the ball, the goalkeeper runs to it and saves.</summary>
    private cPlayResult Stopped(in Shot shot, cPlayer stopper, v3d point, float time, StateInfo info)
    {
        const float tooFast = 2f;
        float top = stopper.maxSpeed(true);
        stopper.removeRun();
        stopper.move(point, 2, top, time, 0f, 1f);
        if (v3d.length(stopper.getVelocity(time)) > top + tooFast)
        {
            stopper.removeRun();
            stopper.move(point, 1, top, time, 0f, 1f);
        }
        if (stopper.IsGoalkeeper)
        {
            info.goal = match.CreditGoal(team);
            info.shotPos = shot.from;
            stopper.run.slowToStop(18f, 0.01f);
            var stand = stopper.SpareRun();
            stand.standStill(stopper.run.position(stopper.run.stop), 0.1f);
            stopper.run.combine(stand);
            stopper.setIndependent(indyTypes.DIVING, 0f, 0f);
            match.fiftyFiftyState = true;
        }
        else
        {
            info.type = "tackle";
            info.interceptVel = default(v3d);
        }
        info.shotBlocked = !stopper.IsGoalkeeper;
        info.shotOnTarget = shot.onTarget;
        info.shooterPosition = shot.from;
        // The end of a saved shot is where the ball would have gone, that of a blocked one where it was stopped.
        info.shotEndPos = stopper.IsGoalkeeper ? shot.target : point;
        return new cPlayResult
        {
            t = time,
            engineState = stopper.IsGoalkeeper ? engineStates.KEEPER_MAKING_SAVE : engineStates.INTERCEPT,
            engineStateInfo = info,
            teamInPlay = team.otherTeam.homeAway,
            playerOnBall = stopper.playerNum,
        };
    }

    /// <summary>The goalkeeper's dive, unless he stands before the kicker already or does not get there.</summary>
    private cPlayResult? DivedFor(in Shot shot, cCollisionInfo contact)
    {
        const float atTheBall = 3f;
        var keeper = team.otherTeam.teamPos[1];
        bool room = v3d.dist(keeper.getPosition(0f), shot.from) > atTheBall;
        bool dives = team.otherTeam.keeperCharging < 1 ? room : rand.Float() < 0.5f || room;
        var result = new cPlayResult();
        if (!dives || !keeper.checkDive(this, contact, result, shot.direction, shot.target, shot.penalty, shot.onTarget))
            return null;
        var info = result.engineStateInfo ??= new StateInfo { type = "shot" };
        info.shotInfo = 1;
        info.shotBlocked = false;
        info.shotOnTarget = shot.onTarget;
        info.shooterPosition = shot.from;
        info.shotEndPos = shot.target;
        return result;
    }

    private cPlayResult GoneDead(in Shot shot, cCollisionInfo contact)
    {
        var (state, info) = createDeadBallEngineStateInfo(contact);
        info.shotInfo = shot.penalty ? 1 : null;
        info.shotBlocked = false;
        info.shotOnTarget = shot.onTarget;
        info.shooterPosition = shot.from;
        info.shotEndPos = shot.target;
        if (state == engineStates.OUT_OF_PLAY)
            AddPlayerAnimation(PlayerAnimation.GET_UPSET, match.time + contact.t);
        return new cPlayResult
        {
            t = contact.t,
            engineState = state,
            engineStateInfo = info,
            teamInPlay = team.homeAway,
            playerOnBall = playerNum,
        };
    }

    private cPlayResult RunFree(in Shot shot, in p3d flight)
    {
        var result = interceptFreeBallNew(new InterceptFreeBallConfig { projectile = flight });
        var info = result.engineStateInfo ??= new StateInfo { type = "shot" };
        if (shot.penalty)
            info.shotInfo = 1;
        info.shotBlocked = false;
        info.shotOnTarget = shot.onTarget;
        return result;
    }
}
