namespace ME;

/// <summary>The goalkeeper's dive at a shot.</summary>
public sealed class KeeperDive(cPlayer player) : PlayerPart(player)
{
    /// <summary>How far beyond his run a dive can take him.</summary>
    private const float DiveTolerance = 6f;

    /// <summary>
    /// How far from his hands he can still stop a penalty, in metres, and how much further the best can. He has no time to adjust them.
    /// </summary>
    private const float PenaltyReach = 0.2f;
    private const float PenaltySkillReach = 0.15f;

    private const float HighestDive = 2.6f;

    /// <summary>He dives in front of the line, and between the posts for a ball that passes outside them.</summary>
    private const float PenaltyLine = 51.5f;
    private const float InsidePost = 3.7f;

    /// <summary>The seconds from the start of a dive to the hand at the ball.</summary>
    private const float DiveLead = 0.666f;

    /// <summary>How long he flies, and how long he slides on after that.</summary>
    private const float FlightTime = 0.5f;
    private const float SlideTime = 0.25f;

    /// <summary>Dives at a shot that is being struck; the ball's list of points holds its path. A save fills the result.</summary>
    /// <param name="collInfo">where and when the shot crosses the goal line</param>
    /// <param name="goalDirection">the direction that the shot goes</param>
    public bool checkDive(
        cPlayer kicker,
        cCollisionInfo collInfo,
        cPlayResult result,
        int goalDirection,
        v3d shotTarget,
        bool penalty,
        bool shotOnTarget
    )
    {
        v3d crossing = collInfo.pPos;
        bool nearGoal =
            MathF.Abs(crossing.vy) <= cSoccerEngine.goalY / 2f + 0.5f && crossing.vz >= 0f && crossing.vz <= cSoccerEngine.goalZ + 0.15f;
        if (!nearGoal && !penalty)
        {
            Dive(
                kicker,
                FindDivePoint(float.PositiveInfinity) is { } wide ? wide.Point : match.ball.posList[match.ball.posListLength - 1],
                collInfo.t,
                shotTarget,
                false
            );
            return false;
        }
        if (FindDivePoint(HighestDive) is not { } coarse)
        {
            Dive(kicker, shotTarget, collInfo.t, shotTarget, penalty);
            return false;
        }

        var (ballPoint, time) = RefineDivePoint(coarse.Index) ?? (coarse.Point, coarse.Index * meConst.gTimeStep);
        v3d target = ballPoint;
        if (!shotOnTarget)
            target.vy = Math.Clamp(target.vy, -InsidePost, InsidePost);
        if (penalty)
        {
            ballPoint.vx = target.vx = goalDirection * PenaltyLine;
            if (!ReadsPenalty(kicker))
            {
                target.vy = 3.16f - 1.83f * rand.Float();
                if (rand.Float() > 0.5f)
                    target.vy = -target.vy;
            }
        }
        Dive(kicker, target, time, target, penalty);

        float skill = man.attributes.shotStopping.value,
            size = man.attributes.height / 1.8f,
            reach = (penalty ? PenaltySkillReach : setup.KEEPER_SKILL_REACH) * skill * skill * skill * skill;
        v3d pos = man.getPosition(time),
            hand = pos + v3d.normalize(v3d.flattenZ(target - pos)) * ((reach + 0.4f) * size);
        float adjusts = penalty
            ? PenaltyReach
            : AdjustsHands(skill) + setup.KEEPER_LONG_SHOT_REACH * SeesComing(v3d.distXY(match.ball.getPosition(0f), crossing));
        if (v3d.distXY(hand, ballPoint) > (reach + adjusts) * size)
            return false;
        result.t = time;
        result.engineState = engineStates.KEEPER_MAKING_SAVE;
        result.engineStateInfo = new StateInfo
        {
            type = "tackle",
            goal = match.CreditGoal(kicker.team),
            saveMethod = saveMethods.DIVE,
            shotPos = match.ball.getPosition(0f),
        };
        result.teamInPlay = team.homeAway;
        result.playerOnBall = man.playerNum;
        match.fiftyFiftyState = true;
        return true;
    }

    /// <summary>Plans the dive as a run; returns when he leaves the ground.</summary>
    public float keeperDive(v3d target, float time, v3d diveVector, bool penalty)
    {
        target = v3d.flattenZ(target);
        float getUp = man.soccerEngine.clips.GetGetUpTime(MathF.Abs(diveVector.vy), diveVector.vz);
        float reaction = penalty ? 0.05f : (1f - man.attributes.shotStopping.value) * 0.1f + 0.2f;
        float jump = time - DiveLead,
            start = MathF.Max(reaction, jump);
        // A penalty reaches the line before anyone could get across, so he dives as the ball is kicked, and fast enough to meet it.
        float hurry = penalty ? Math.Clamp((time - start) / DiveLead, 0.1f, 1f) : 1f;

        StartRunAnew();
        man.run.chopEnd(reaction);
        CutRun(start);
        v3d from = man.run.position(start);
        float distance = v3d.dist(target, from),
            landing = man.run.stop;
        if (distance > 0f)
        {
            float speed = MathF.Max(0f, MathF.Min(1.5f * man.maxSpeed(true), 2f * distance));
            cRun.append(man, target, speed / hurry, man.maxiAccel * 1.5f / (hurry * hurry), 1, 0f);
            landing = start + FlightTime * hurry;
        }
        CutRun(landing);
        v3d landed = man.run.position(landing);
        cRun.append(man, landed + (landed - from) * 0.25f, 0f, man.maxiAccel * 1.5f, 2, SlideTime * hurry);
        CutRun(landing + SlideTime * hurry);
        man.run.addSection(man.run.stop, man.run.position(man.run.stop), default);
        man.run.stop += getUp;

        float facing = man.rot.angle(start);
        man.rot.chopEnd(start);
        man.rot.addSection(facing, 0f, 0f, start, 0f);
        man.rot.flag = true;
        man.playerActions.AddAction(playerAction.DIVING, start, getUp + landing + SlideTime - FlightTime);
        return jump;
    }

    /// <summary>A dive seen from where he stands: x is the side that he dives to, y how far across he goes and z how high.</summary>
    public static v3d CalculateDiveVector(v3d kickerStartPos, v3d keeperStartPos, v3d divePos)
    {
        v3d way = divePos - keeperStartPos;
        return new v3d(v3d.cross(kickerStartPos - keeperStartPos, way).vz > 0f ? -1f : 1f, way.vy, way.vz);
    }

    /// <param name="interceptTime">the match time at which his hands are at the ball</param>
    public static void AddKeeperDiveAnimation(cPlayer keeper, v3d diveVector, float interceptTime)
    {
        float lead = keeper.soccerEngine.clips.GetDiveTime(MathF.Abs(diveVector.vy), diveVector.vz);
        keeper.AddPlayerAnimation(
            keeper.CreateAnimation(
                PlayerAnimation.DIVE_START,
                interceptTime - lead,
                diveVector.vx <= 0f,
                new v3d(0f, diveVector.vy, diveVector.vz)
            )
        );
    }

    /// <param name="seen">the point that he is shown to dive at</param>
    private void Dive(cPlayer kicker, v3d target, float time, v3d seen, bool penalty)
    {
        v3d vector = CalculateDiveVector(kicker.startPosition, man.startPosition, seen);
        keeperDive(target, time, vector, penalty);
        (match.engineStateInfo ??= new StateInfo()).dive = true;
        AddKeeperDiveAnimation(man, vector, match.time + time);
        man.setIndependent(indyTypes.DIVING, 0f, 0f);
    }

    /// <summary>How far he still moves his hands to a ball that he dives past, in metres. Weak keepers barely do.</summary>
    private float AdjustsHands(float skill) =>
        cGameutil.limitRange(
            skill,
            setup.KEEPER_REACH_LOW_RATING,
            setup.KEEPER_REACH_HIGH_RATING,
            setup.KEEPER_REACH_MIN,
            setup.KEEPER_REACH_MAX
        );

    /// <summary>0 for a shot from the middle of the area, 1 for one from so far out that he can follow its flight.</summary>
    private static float SeesComing(float distance) => Math.Clamp((distance - 14f) / 10f, 0f, 1f);

    /// <summary>Whether he sees a penalty coming: the better the keeper and the worse the taker, the more often.</summary>
    private bool ReadsPenalty(cPlayer kicker) =>
        rand.Float() < setup.PENALTY_READ * man.attributes.savingPenalties.value + 0.05f
        && rand.Float() >= 0.5f * kicker.attributes.penalties.value + 0.1f;

    /// <summary>The sampled point of the shot that asks least of a dive.</summary>
    private (v3d Point, int Index)? FindDivePoint(float highest)
    {
        cBall ball = match.ball;
        int best = -1;
        float least = float.PositiveInfinity;
        for (int i = 1; i < ball.posListLength - 1; i++)
        {
            if (
                ball.posList[i].vz < highest
                && IsLess(man.interceptPointDive(ball.posList[i], i * meConst.gTimeStep, DiveTolerance), ref least)
            )
                best = i;
        }
        return best < 0 ? null : (ball.posList[best], best);
    }

    /// <summary>Looks closer at the path on both sides of a sampled point.</summary>
    private (v3d Point, float Time)? RefineDivePoint(int index)
    {
        const int parts = 8;
        var points = match.ball.posList;
        (v3d, float)? best = null;
        float least = float.PositiveInfinity;
        for (int k = 0; k < 2 * parts; k++)
        {
            int from = index - 1 + k / parts;
            v3d point = v3d.Lerp(points[from], points[from + 1], k % parts / (float)parts);
            float time = (index - 1 + k / (float)parts) * meConst.gTimeStep;
            if (
                MathF.Abs(point.vx) < cSoccerEngine.pitchHalfLength
                && point.vz < HighestDive
                && IsLess(man.interceptPointDive(point, time, DiveTolerance), ref least)
            )
                best = (point, time);
        }
        return best;
    }

    private static bool IsLess(float speed, ref float least)
    {
        if (speed < 0f || speed >= least)
            return false;
        least = speed;
        return true;
    }

    /// <summary>Replaces his run by a copy that can be cut and added to.</summary>
    private void StartRunAnew()
    {
        cRun next = man.SpareRun();
        next.copyFrom(man.run);
        next.used = true;
        man.playerMoved(false, false);
        man.setRun(next);
    }

    /// <summary>Ends his run at a time; if it is over before then, he stands until that time.</summary>
    private void CutRun(float time)
    {
        if (man.run.stop > 0f && man.run.stop < time)
            man.run.addSection(man.run.stop, man.run.position(man.run.stop), default);
        man.run.chopEnd(time);
        man.run.stop = time;
    }
}
