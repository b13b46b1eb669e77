using System.Runtime.CompilerServices;

namespace ME;

/// <content>Planning, and going on from a plan.</content>
public sealed partial class cRun
{
    public void createRunFromTo(v3d vFrom, v3d vTo, float speed) =>
        Set(vFrom, v3d.normScale(vTo - vFrom, speed), v3d.dist(vFrom, vTo) / speed);

    public void standStill(v3d pos, float t) => Set(pos, default, t == 0f ? 0.1f : t);

    public void runToStop(v3d startPos, v3d startVel, float accel) =>
        Set(startPos, startVel, v3d.length(startVel) / accel, v3d.normScale(startVel, -accel));

    /// <summary>
    /// Runs to a point at a speed. A standing man sets off at 1 m/s, and <paramref name="vel"/> is set to that speed for the next plan.
    /// </summary>
    public void moveTo(v3d vFrom, v3d vTo, ref v3d vel, float speed, float acc)
    {
        var plan = RunPlan.MoveTo(vFrom, vTo, vel, speed, acc);
        vel = plan.velocity;
        Replace(vFrom, plan);
    }

    /// <summary>Arrives at a point after <paramref name="t"/> seconds.</summary>
    public void moveToTime(v3d vFrom, v3d vTo, v3d vel, float t, float a) => Replace(vFrom, RunPlan.MoveToTime(vFrom, vTo, vel, t, a));

    /// <summary>Goes on from the end of a person's run, or from where he starts when he has none: at a speed when <paramref name="transition"/> is 1, else within a time.</summary>
    public static cRun append(cPerson player, v3d dest, float speed, float acc, int transition, float time)
    {
        cRun run = player.run;
        bool fresh = run.sections.Count == 0;
        v3d from = fresh ? player.startPosition : run.position(run.stop);
        v3d vel = fresh ? player.startVelocity : run.velocity(run.stop);
        if (transition != 1)
            run.Append(from, RunPlan.MoveToTime(from, dest, vel, time, acc));
        else if (fresh)
            run.moveTo(from, dest, ref player.startVelocity, speed, acc);
        else
            run.Append(from, RunPlan.MoveTo(from, dest, vel, speed, acc));
        run.used = true;
        return run;
    }

    /// <summary>Adds another run as a single stretch at that run's first speed.</summary>
    public void combine(cRun next)
    {
        addSection(stop, position(stop), next.sections[0].vel);
        stop += next.stop;
    }

    /// <summary>Brakes after the end and stands for a while.</summary>
    public void slowToStop(float accel, float pauseTime)
    {
        v3d pos = position(stop),
            vel = velocity(stop);
        float time = v3d.length(vel) / accel;
        addSection(stop, pos, vel, v3d.normScale(vel, -accel));
        stop += time;
        addSection(stop, sections.Last.PositionAfter(time), default);
        stop += pauseTime;
    }

    /// <summary>
    /// Brakes around the end of the last stretch, half before it and half after; the stretch must be long enough for that.
    /// </summary>
    public bool stopAtEnd(float accel)
    {
        if (sections.Count <= 2)
            return false;
        var last = sections.Last;
        float speed = v3d.length(last.vel),
            half = speed / (2f * accel),
            cruise = stop - last.t - half;
        if (speed == 0f || cruise <= 0f)
            return false;
        addSection(last.t + cruise, last.PositionAfter(cruise), last.vel, v3d.normScale(last.vel, -accel));
        stop += half;
        addSection(stop, sections.Last.PositionAfter(stop - sections.Last.t), default);
        return true;
    }

    /// <summary>Keeps the end of a person's run out of a circle.</summary>
    public void offsetFromPos(cPlayer player, v3d centre, float radius, float startTime)
    {
        float distance = v3d.distXY(position(stop), centre);
        if (distance >= radius)
            return;
        v3d target = centre - v3d.normScale(velocity(stop), radius - distance);
        float time = stop;
        chopEnd(startTime);
        append(player, target, 0f, player.maxAccel(), 2, time);
    }

    /// <summary>Runs from a point to a way off the pitch, or from there onto it: "tunnel", "bench" or "subEntrance".</summary>
    public void leaveOrEnterPitch(cPlaces places, v3d pos, string type, int goalDirection, int subIndex, float jogSpeed, bool enter)
    {
        v3d place = type switch
        {
            "bench" => places.bench[cGameutil.convertGoalDir(goalDirection, 0, 1)],
            "subEntrance" => places.subEntrance[subIndex],
            _ => places.tunnel,
        };
        if (enter)
            createRunFromTo(place, pos, jogSpeed);
        else
            createRunFromTo(pos, place, jogSpeed);
    }

    /// <summary>A substitute's way from the bench to the touchline, or the way of the man he replaces to the tunnel.</summary>
    public void subApproachPitch(cPlaces places, int goalDirection, bool enter, int orderIndex)
    {
        v3d entrance = places.subEntrance[orderIndex];
        if (enter)
        {
            createRunFromTo(places.bench[cGameutil.convertGoalDir(goalDirection, 0, 1)], entrance, Speeds.jogSpeed);
            return;
        }
        createRunFromTo(entrance, places.tunnel, Speeds.walkSpeed);
        addSection(stop, places.tunnel, default);
        stop += 0.1f;
    }

    private void Replace(v3d from, in RunPlan plan)
    {
        sections.Clear();
        stop = 0f;
        used = true;
        Append(from, plan);
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private void Append(v3d pos, in RunPlan plan)
    {
        var first = new cRunSection(stop, pos, plan.velocity, plan.first.acc);
        var second = first.Next(plan.first.time, plan.second.acc);
        sections.Add(first);
        sections.Add(second);
        if (plan.phases > 2)
            sections.Add(second.Next(plan.second.time, plan.third.acc));
        stop += plan.total;
    }
}
