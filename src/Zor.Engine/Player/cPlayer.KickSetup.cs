using System.Diagnostics.CodeAnalysis;

namespace ME;

/// <content>What comes before a kick: the touch that sets it up, the foot and the turn.</content>
public sealed partial class cPlayer
{
    /// <summary>How far before him a first touch lays the ball.</summary>
    private const float TouchDistance = 4f;

    private static readonly bool[] EveryoneHeads = [true, true];

    private readonly List<cPlayer> touchRivals = [];

    /// <summary>Whether the ball has to be brought under control before a kick.</summary>
    internal static bool NeedsTouch([NotNullWhen(true)] cControlInfo? info) => info is not null && getKickControlTotal(info) > 0f;

    /// <summary>How hard it is to get the ball under control before a kick; up to 0 it needs no touch.</summary>
    public static float getKickControlTotal(cControlInfo info)
    {
        float speed = info.height == controlHeight.FOOT && info.myGoalDist < 18f ? info.relSpeed * 0.25f : info.relSpeed;
        float total = speed / 20f * ((1.5f - info.ballTime) * (info.skillControlAdj * 0.5f + 1f)) - 0.2f;
        return info.height switch
        {
            controlHeight.FOOT => total,
            controlHeight.KNEE => MathF.Max(0f, total),
            _ => Math.Clamp(total, 0f, 0.3f),
        };
    }

    public PlayerAnimation PassDistanceToAnimation(v3d target, float interval)
    {
        const float ahead = 0.62831855f;
        v3d pos = getPosition(interval);
        if (MathF.Abs(cRot.clamp(cRot.vectorToAngle(pos, target) - rot.angle(interval))) <= ahead)
            return PlayerAnimation.RUNNING_PASS45;
        if (v3d.lengthSquared(getVelocity(interval)) > setup.movements.sprint)
            return PlayerAnimation.RUNNING_PASS;
        float drawn = rand.Float();
        if (v3d.dist(pos, target) <= 4f)
            return drawn < 0.5f ? PlayerAnimation.PASS_CURL : PlayerAnimation.PASS_SIDEFOOT;
        return drawn < 0.33f ? PlayerAnimation.PASS_CUT
            : drawn < 0.66f ? PlayerAnimation.PASS_SLICE
            : PlayerAnimation.PASS_STRAIGHT;
    }

    /// <summary>The touch that lays the ball ready for a kick to a target.</summary>
    public cActionControl handleKickControl(
        v3d targetPos,
        cControlInfo info,
        float interval,
        PlayerAnimation anim,
        Foot foot,
        cPlayer? targetPlayer
    )
    {
        var touch = LayBall(targetPos, TouchDistance, Trig.PI / 4f, interval, anim, foot);
        return new cActionControl
        {
            velocity = touch.velocity,
            endPosition = touch.place,
            targetPos = targetPos,
            time = touch.time,
            targetPlayer = targetPlayer,
            ballOffset = touch.offset,
            height = info.height,
            ballPosY = match.ball.getPosition(interval).vz,
        };
    }

    /// <summary>When he has the touched ball again, or -1 when an opponent is there as soon.</summary>
    public float getControlInterceptTime(cActionControl actionControl, float timestep, float interval)
    {
        var flight = calcFreeBall(actionControl.velocity, meConst.BALL_GRAVITY, default, interval);
        touchRivals.Clear();
        touchRivals.Add(this);
        touchRivals.AddRange(team.otherTeam.players.Values.AsSpan());
        var first = interceptPointGen(flight, touchRivals, timestep, 0f, EveryoneHeads, TeamID.UNDEFINED, false, interval, 0f);
        return first.player0 == this && first.player1 is null ? first.index0 * timestep : -1f;
    }

    /// <summary>The foot and the turn for a pass that allows him to face a little past its direction.</summary>
    /// <param name="kickArc">how far he may face to either side of it</param>
    public cFootTurnRes chooseFootAndTurnPass(v3d startPos, v3d passDest, cArc kickArc, float interval, PlayerAnimation anim)
    {
        var (angle, time) = TurnInto(cRot.vectorToAngle(startPos, passDest), kickArc, interval);
        var res = new cFootTurnRes { foot = SideOf(cRot.angleToVector(angle), v3d.normalize(passDest - startPos)) };
        res.turn = StepUp(res, angle, time, interval, anim);
        return res;
    }

    public cFootTurnRes chooseFootAndTurn(v3d startPos, v3d passDest, cArc kickArc, float interval, PlayerAnimation anim)
    {
        var res = new cFootTurnRes { foot = chooseFoot(startPos, passDest) };
        res.turn = turnToFaceTarget(startPos, passDest, kickArc, interval, res, anim);
        return res;
    }

    /// <summary>Turns so far that he can strike the ball towards a point with the foot chosen; where he then stands is noted with it.</summary>
    public cTurnRes turnToFaceTarget(v3d start, v3d end, cArc kickArc, float interval, cFootTurnRes res, PlayerAnimation anim)
    {
        if (res.foot == Foot.LEFT)
            kickArc = new(kickArc.to, kickArc.from);
        var (angle, time) = TurnInto(cRot.vectorToAngle(start, end), kickArc, interval);
        return StepUp(res, angle, time, interval, anim);
    }

    public Foot longBallChooseFoot(v3d ballPos, v3d kickTarget) =>
        preferredFoot == Foot.BOTH ? chooseFoot(ballPos, kickTarget) : preferredFoot;

    /// <summary>The touch that lays the ball beside him, so that he can step into a long kick.</summary>
    public cActionPositionBall getLongKickOffsetInfo(Foot foot, v3d targetPos, float interval, PlayerAnimation anim, cPlayer? targetPlayer)
    {
        var touch = LayBall(targetPos, setup.KICK_OFFSET_DISTANCE, setup.KICK_OFFSET_ANGLE * meConst.DEG_TO_RAD, interval, anim, foot);
        return new cActionPositionBall
        {
            velocity = touch.velocity,
            position = touch.place,
            time = touch.time,
            height = controlHeight.FOOT,
            targetPos = targetPos,
            targetPlayer = targetPlayer,
            ballOffset = touch.offset,
        };
    }

    /// <summary>How long laying the ball ready takes, or -1 when an opponent is there first.</summary>
    public float checkPositionBallIntercept(cActionPositionBall actionPosition, float interval) =>
        team.otherTeam.GetsToPoint(actionPosition.position, actionPosition.time - 0.01f, interval) ? -1f : actionPosition.time;

    /// <summary>Where a receiver meets a pass: he lets it run while it is fast and still within his reach.</summary>
    public static v3d getBestInterceptPoint(v3d[] ballPoints, int firstIdx, int lastIdx, float timeStep, out float bestTime)
    {
        const float fast = 6f;
        int i = firstIdx;
        while (i < Math.Max(firstIdx, lastIdx - 3) && v3d.dist(ballPoints[i], ballPoints[i + 1]) > fast * timeStep)
            i++;
        bestTime = i * timeStep;
        return ballPoints[i];
    }

    /// <summary>Where the ball lies, seen from him, when an animation touches it.</summary>
    public v3d getOffsetFromBall(float angle, Foot foot, PlayerAnimation anim)
    {
        if (soccerEngine.clips.GetClipDataReference(anim)?.contactPos is not { } contact)
            return default;
        float across = foot == Foot.LEFT ? -contact[0] : contact[0];
        return v3d.rotateXY(new v3d(across, -contact[2]), angle);
    }

    /// <summary>Whether a pass would cross the front of a goal.</summary>
    public static bool passGoesThroughBox(v3d ourGoal, v3d passStart, v3d passDest)
    {
        v3d way = ourGoal - passDest;
        if (4f * way.vx * way.vx + way.vy * way.vy + way.vz * way.vz < 81f)
            return true;
        float along = 0f;
        return cGameutil.pointLinesegDistance(ourGoal, passStart, passDest, ref along) < 7f && along > 0f;
    }

    /// <summary>By how many metres he may misjudge the offside line of a pass.</summary>
    public float getOffsideError() => MathF.Max(0f, setup.OFFSIDE_ERROR - 3.5f * attributes.passing.value);

    /// <summary>A ball hit on the run swerves back against the way he runs.</summary>
    public v3d getCrossCurl(v3d passPos, float interval)
    {
        float side = v3d.xyDirectionTo(getVelocity(interval), passPos - getPosition(interval));
        return new v3d(7f * rand.Float() * -MathF.Sign(side), 0f);
    }

    /// <summary>A touch to a place beside the way to a target: where, how fast the ball goes there, when he is there and how it then lies.</summary>
    private (v3d place, v3d velocity, float time, v3d offset) LayBall(
        v3d target,
        float distance,
        float aside,
        float interval,
        PlayerAnimation anim,
        Foot foot
    )
    {
        v3d pos = getPosition(interval);
        float angle = cRot.vectorToAngle(pos, target);
        v3d place = cMatch.clampToPitch(pos + cRot.angleToVector(foot == Foot.LEFT ? angle - aside : angle + aside) * distance, 0.5f);
        float time = getInterceptPointTime(place, interval);
        v3d offset = getOffsetFromBall(angle, foot, anim);
        v3d way = place + offset - pos;
        return (place, time > 0f ? v3d.normScale(way, v3d.getLengthXY(way) / time) : default, time, offset);
    }

    /// <summary>The direction within an arc to which he can turn soonest, and how long that takes.</summary>
    private (float angle, float time) TurnInto(float direction, cArc kickArc, float interval)
    {
        var arc = new cArc(direction - kickArc.from, direction + kickArc.to);
        float time = cRot.turnTimeArc(rot.angle(interval), arc, rot.angvel(interval), out float angle, cRot.maxSpeed, cRot.maxAcc);
        return (angle, time);
    }

    /// <summary>Adds to a turn the step to where he can strike the ball. The turn fails if that place is off the pitch.</summary>
    private cTurnRes StepUp(cFootTurnRes res, float angle, float turnTime, float interval, PlayerAnimation anim)
    {
        v3d offset = res.offsetFromBall = getOffsetFromBall(angle, res.foot, anim);
        float stepTime = getInterceptPointTime(getPosition(interval) - offset, 0f);
        float time = MathF.Max(turnTime, stepTime - interval);
        if (time < 0.01f)
            time = 0f;
        res.playerPos = getPosition(interval + time);
        return new cTurnRes(cSoccerEngine.isOnPitch(res.playerPos - offset, 0.2f), angle, time);
    }
}
