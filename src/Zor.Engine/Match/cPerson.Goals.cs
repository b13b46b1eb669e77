/*
 * Plans a detour in straight legs for someone whose way crosses a goal and begins or ends behind
 * its line. For the run of one state, move calls avoidGoal; moveTo, moveToX and moveToTime extend
 * newRun through WalkRoundGoal. Both meet in WalkRound, where onRun picks the run that gets the
 * legs. Legs must be added in walking order, as each sets off where the last one ended.
 */
namespace ME;

/// <content>The way round the goals: nobody walks through a net.</content>
public abstract partial class cPerson
{
    /// <summary>
    /// Bounds both loops, so that planning ends even if the way stays blocked after each corner.
    /// </summary>
    private const int MostLegs = 20;
    private const float AvoidingSpeed = 4f;
    /// <summary>
    /// A hair beyond 52, so that a man exactly on the line does not count as behind it.
    /// </summary>
    private const float JustBehindLine = 52.00001f;

    /// <summary>Plans the way round a goal as his run for this state.</summary>
    private cRun avoidGoal(cGoal goal, v3d start, v3d end)
    {
        // Made current at once because FirstLeg plans on it; move puts the earlier run back before
        // installing this one, which keeps oldRun right.
        run = SpareRun();
        run.sections.Clear();
        run.stop = 0f;
        run.used = true;
        WalkRound(goal, start, end, onRun: true);
        rot.rotFromRun(this, rot.angle(0f), 5f);
        return run;
    }

    /// <summary>Adds the way round a goal to his match-long run, if a goal stands in the way; returns the seconds that it takes.</summary>
    private float? WalkRoundGoal(v3d end)
    {
        v3d start = newRun.endPosition();
        // On null the callers plan the straight way instead.
        if (GoalInTheWay(start, end) is not { } goal)
            return null;
        float before = newRun.stop;
        WalkRound(goal, start, end, onRun: false);
        return newRun.stop - before;
    }

    /// <summary>The goal that blocks the straight way between two points, one of which lies behind its line.</summary>
    private cGoal? GoalInTheWay(v3d start, v3d end)
    {
        if ((start.vx > JustBehindLine || end.vx > JustBehindLine) && match.goals[1].goalAABBwhole.lineSegVAABB(start, end))
            return match.goals[1];
        if ((start.vx < -JustBehindLine || end.vx < -JustBehindLine) && match.goals[0].goalAABBwhole.lineSegVAABB(start, end))
            return match.goals[0];
        return null;
    }

    private void WalkRound(cGoal goal, v3d p1, v3d p2, bool onRun)
    {
        bool fromInside = goal.goalAABB.pointInsideAABB(p1),
            toInside = goal.goalAABB.pointInsideAABB(p2);
        if (fromInside && toInside)
        {
            FirstLeg(p1, p2, onRun);
            return;
        }
        if (fromInside)
        {
            // He leaves straight along x at his own y, clear of the side nets.
            v3d mouth = new(goal.sign * 52f, p1.vy);
            FirstLeg(p1, mouth, onRun);
            p1 = mouth;
        }
        if (toInside)
            p2 = WalkIn(goal, p1, p2, onRun);
        else
            p2 = WalkPast(goal, p1, p2, onRun);
        Leg(p2, onRun);
    }

    private v3d WalkIn(cGoal goal, v3d p1, v3d p2, bool onRun)
    {
        float sign = goal.sign,
            side = MathF.Abs(p2.vy) > MathF.Abs(p1.vy) ? MathF.Sign(p2.vy) : MathF.Sign(p1.vy);
        if (side == 0f)
            side = 1f;
        float deepest = MathF.Min(MathF.Abs(goal.goalAABBback.min.x), MathF.Abs(goal.goalAABBback.max.x)) - 0.1f;
        float widest = goal.goalAABBside0.min.y - 0.1f;
        // The sign mirrors the goal at -52: if deepest is 53.9, a target at x = -55 becomes -53.9,
        // just in front of the back net.
        p2 = new(sign * MathF.Min(sign * p2.vx, deepest), Math.Clamp(p2.vy, -widest, widest));
        for (int leg = 0; leg < MostLegs; leg++)
        {
            bool behind = sign * p1.vx > 52f;
            cAABB sideNet = p1.vy > 0f ? goal.goalAABBside0 : goal.goalAABBside1;
            if (!(behind && goal.goalAABBback.lineSegVAABB(p1, p2)) && !(p1.vy != 0f && sideNet.lineSegVAABB(p1, p2)))
                break;
            // From (56, 1) he rounds the back net; from (56, 5), wider than the posts at 3.66, the
            // side net on his half.
            bool roundBack = behind && MathF.Abs(p1.vy) <= 3.66f;
            p1 = roundBack ? goal.goalAABBback.getAABBEdge(p1, p2, -side * sign) : sideNet.getAABBEdge(p1, p2, p1.vy > 0f ? -sign : sign);
            Leg(p1, onRun);
        }
        return p2;
    }

    private v3d WalkPast(cGoal goal, v3d p1, v3d p2, bool onRun)
    {
        cAABB whole = goal.goalAABBwhole;
        p1 = whole.projectPointOutOfAABB(p1, -1, -1);
        // Chosen once, before the loop, so that he keeps going round the same way.
        float side = whole.getAABBSide(p1, p2);
        if (side == 0f)
            side = 1f;
        p2 = whole.projectPointOutOfAABB(p2, -1, -1);
        for (int leg = 0; leg < MostLegs && whole.lineSegVAABB(p1, p2); leg++)
        {
            p1 = whole.getAABBEdge(p1, p2, side);
            Leg(p1, onRun);
        }
        return p2;
    }

    /// <summary>
    /// Only the emptied state run needs a starting point; newRun goes on from its own end.
    /// </summary>
    private void FirstLeg(v3d from, v3d to, bool onRun)
    {
        if (onRun)
            run.moveTo(from, to, ref startVelocity, AvoidingSpeed, maxiAccel);
        else
            Leg(to, onRun);
    }

    private void Leg(v3d to, bool onRun)
    {
        if (onRun)
            cRun.append(this, to, AvoidingSpeed, 10f, 1, 1f);
        else
            newRun.moveTo(to, AvoidingSpeed, maxiAccel);
    }
}
