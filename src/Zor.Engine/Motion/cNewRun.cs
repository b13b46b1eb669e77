using System.Runtime.CompilerServices;

namespace ME;

/// <summary>Where a person is at every moment of a match: sections of constant acceleration in match time, which go on beyond the last plan.</summary>
public sealed class cNewRun
{
    private readonly SimTime sim;

    public cNewRun(SimTime sim, v3d vInitPosition = default, float stopTime = 0f)
    {
        this.sim = sim;
        Reset(vInitPosition, stopTime);
    }

    public SectionList<cRunSection> sections = new();

    /// <summary>The match time up to which movement is planned.</summary>
    public float stop { get; set; }

    /// <summary>Forgets everything and stands at a place from a match time on.</summary>
    public void Reset(v3d pos, float stopTime)
    {
        sections.Clear();
        sections.Add(new(stopTime, pos, default, default));
        stop = stopTime;
    }

    // These are not copied into their callers either, for the same reason as a player's position.
    [MethodImpl(MethodImplOptions.NoInlining)]
    public v3d position(float t) => positionAbs(sim.now + t);

    [MethodImpl(MethodImplOptions.NoInlining)]
    public v3d velocity(float t) => velocityAbs(sim.now + t);

    public v3d acceleration(float t) => sections[sections.IndexAtOrEnding(sim.now + t)].acc;

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public v3d positionAbs(float time)
    {
        ref var section = ref sections[sections.IndexAt(time)];
        return section.PositionAfter(MathF.Max(time - section.t, 0f));
    }

    public v3d velocityAbs(float time)
    {
        ref var section = ref sections[sections.IndexAtOrEnding(time)];
        return section.VelocityAfter(MathF.Max(time, 0f) - section.t);
    }

    [MethodImpl(MethodImplOptions.NoInlining)]
    public v3d endPosition() => sections.Last.PositionAfter(stop - sections.Last.t);

    public v3d endVelocity() => sections.Last.VelocityAfter(stop - sections.Last.t);

    /// <summary>Adds a stretch of <paramref name="t"/> seconds after what is planned.</summary>
    public void addSection(float t, v3d pos, v3d vel, v3d acc = default)
    {
        sections.Add(new(stop, v3d.flattenZ(pos), v3d.flattenZ(vel), v3d.flattenZ(acc)));
        stop += t;
    }

    /// <summary>Runs towards a point, speeding up or slowing down to a top speed; returns the seconds it takes.</summary>
    public float moveTo(v3d vTo, float topSpeed, float acc) =>
        Add(RunPlan.MoveTo(endPosition(), v3d.flattenZ(vTo), endVelocity(), topSpeed, acc));

    /// <summary>Arrives at a point after <paramref name="t"/> seconds.</summary>
    public float moveToTime(v3d vTo, float t, float a) => Add(RunPlan.MoveToTime(endPosition(), v3d.flattenZ(vTo), endVelocity(), t, a));

    /// <summary>Runs to a point from the present moment and arrives there with speed <paramref name="v2"/>; returns the seconds it takes.</summary>
    public float moveToX(v3d Ptarg, float v2, float maxSpeed, float acc)
    {
        v3d from = position(0f),
            vel = velocity(0f);
        v3d way = v3d.flattenZ(Ptarg) - from;
        float distance = v3d.length(way);
        if (v3d.length(vel) > maxSpeed)
            vel = v3d.normScale(vel, maxSpeed);
        else if (v3d.lengthSquared(vel) < 0.0000001f)
            vel = v3d.normalize(way);
        v3d direction = v3d.normalize(distance > 0.0000001f ? way : vel);
        float along = v3d.dot(vel, direction);
        v3d push = direction * acc;

        float below = maxSpeed - 0.0001f;
        float end = Math.Clamp(v2, -below, below),
            begin = Math.Clamp(along, -below, below);
        float brake = (maxSpeed - end) / acc,
            speedUp = (maxSpeed - begin) / acc;
        float reach = begin * speedUp + acc * speedUp * speedUp / 2f + maxSpeed * brake - acc * brake * brake / 2f;

        Span<RunPlan.Phase> phases = stackalloc RunPlan.Phase[3];
        int count = 2;
        if (distance > reach)
        {
            phases[0] = new(speedUp, push);
            phases[1] = new((distance - reach) / maxSpeed, default);
            phases[2] = new(brake, -push);
            count = 3;
        }
        else
        {
            float less = (maxSpeed - cGameutil.safeSqrt(maxSpeed * maxSpeed - (reach - distance) * acc)) / acc;
            speedUp = NotJustBelowZero(speedUp - less);
            brake = NotJustBelowZero(brake - less);
            if (speedUp == 0f && brake == 0f)
            {
                addSection(0.01f, from, vel);
                return 0.01f;
            }
            if (speedUp >= 0f && brake >= 0f)
            {
                phases[0] = new(speedUp, push);
                phases[1] = new(brake, -push);
            }
            else
            {
                // Too fast to stop there: brake past the target speed and make up for it.
                float slow = (begin - end) / acc;
                float behind = begin * slow - acc * slow * slow / 2f - distance;
                float again = (2f * end + cGameutil.safeSqrt(4f * end * end + 4f * acc * behind)) / (2f * acc);
                phases[0] = new(slow + again, -push);
                phases[1] = new(again, push);
            }
        }
        return AddCrossing(phases[..count], from, vel, vel - direction * along);
    }

    public float standStill(float t)
    {
        t = MathF.Max(t, 0.01f);
        addSection(t, endPosition(), default);
        return t;
    }

    /// <summary>Puts him somewhere else at once.</summary>
    public void teleport(v3d pos, v3d vel, float t) => addSection(MathF.Max(t, 0.01f), pos, vel);

    public float runToStandstill(float accel)
    {
        v3d vel = endVelocity();
        float time = v3d.length(vel) / accel;
        addSection(time, endPosition(), vel, v3d.normScale(vel, -accel));
        return time;
    }

    public void slowToStop(float accel, float pauseTime)
    {
        runToStandstill(accel);
        standStill(pauseTime);
    }

    /// <summary>Leaves for the tunnel and waits there.</summary>
    public float withdrawFromPos(v3d tunnel, float speed)
    {
        float time = moveTo(tunnel, speed, 9f);
        addSection(10f, tunnel, default);
        return time;
    }

    /// <summary>Drops sections that are over by a match time.</summary>
    public bool chopStart(float time) => time < stop && sections.DropBefore(time);

    /// <summary>Drops what was planned from a match time on.</summary>
    public void chopEnd(float time)
    {
        sections.DropFrom(time);
        stop = MathF.Min(stop, time);
    }

    /// <summary>Drops what was planned after a match time; a line that ends earlier drifts on until then.</summary>
    public bool syncToLiveTime(float liveTime)
    {
        chopEnd(liveTime);
        if (stop >= liveTime)
            return false;
        addSection(liveTime - stop, positionAbs(stop), velocityAbs(stop));
        return true;
    }

    /// <summary>Makes him take longer or shorter over the same path, by a factor.</summary>
    public void scale(float scale)
    {
        for (int i = 0; i < sections.Count; i++)
            sections[i] = sections[i].Scaled(scale);
        stop *= scale;
    }

    private static float NotJustBelowZero(float time) => time > -0.01f && time < 0f ? 0f : time;

    private float Add(in RunPlan plan)
    {
        v3d pos = endPosition(),
            vel = plan.velocity;
        for (int i = 0; i < plan.phases; i++)
        {
            var phase = plan[i];
            addSection(phase.time, pos, vel, phase.acc);
            pos = endPosition();
            vel = endVelocity();
        }
        return plan.total;
    }

    /// <summary>Adds phases from the present moment on, and makes up for the sideways drift during the first of them.</summary>
    private float AddCrossing(ReadOnlySpan<RunPlan.Phase> phases, v3d pos, v3d vel, v3d across)
    {
        float total = 0f;
        foreach (var phase in phases)
            total += phase.time;
        var cross = RunPlan.CrossPhase(across, total);
        float start = stop,
            begun = 0f;
        int current = 0;
        for (int i = 0; i < phases.Length && begun < cross.time; i++)
        {
            addSection(phases[i].time, pos, vel, phases[i].acc + cross.acc);
            pos = endPosition();
            vel = endVelocity();
            begun += phases[i].time;
            current = i;
        }
        stop = start + cross.time;
        float rest = begun - cross.time;
        for (int i = current; i < phases.Length; i++)
        {
            addSection(i == current ? rest : phases[i].time, endPosition(), endVelocity(), phases[i].acc);
        }
        return total;
    }
}
