using System.Runtime.CompilerServices;

namespace ME;

/// <summary>
/// How a person turns during one state of the match; times count from the state's start.
/// The operations that plan a turn replace what was planned before.
/// </summary>
public sealed partial class cRot
{
    public const float maxSpeed = 3f;
    public const float maxAcc = 30f;

    /// <summary>How long one leg of a turn along a run lasts.</summary>
    private const float LegTime = 0.4f;

    private SectionList<cRotSection> sections = new();

    public int numSections => sections.Count;

    /// <summary>The length of the plan; a plan of length 0 has no end.</summary>
    public float stop { get; private set; }

    /// <summary>Whether a turn was ordered in this state. If so, he does not turn to where play takes him.</summary>
    public bool flag { get; set; }

    /// <summary>An angle that the debug view draws.</summary>
    public float debugAng1 { get; set; }

    public ref readonly cRotSection this[int index] => ref sections[index];

    public void Clear()
    {
        sections.Clear();
        stop = 0f;
        flag = false;
    }

    /// <summary>Adds a stretch from <paramref name="t"/> on; a <paramref name="newStop"/> of 0 keeps the end.</summary>
    public void addSection(float ang, float vel, float acc, float t, float newStop)
    {
        sections.Add(new(t, ang, vel, acc));
        if (newStop != 0f)
            stop = newStop;
    }

    public void copyFrom(cRot other)
    {
        sections.CopyFrom(other.sections);
        stop = other.stop;
        flag = other.flag;
        debugAng1 = other.debugAng1;
    }

    public float angle(float t) => Turning(t).Angle;

    public float angvel(float t) => Turning(t).Speed;

    /// <summary>The angle and how fast it changes.</summary>
    // Not copied into its callers, for the same reason as a player's position.
    [MethodImpl(MethodImplOptions.NoInlining)]
    public (float Angle, float Speed) Turning(float t)
    {
        if (sections.Count == 0)
            return default;
        float time = Held(t);
        ref var section = ref sections[0];
        if (time == 0f)
            return (section.ang, section.vel);
        section = ref sections.During(time);
        float since = time - section.t;
        return (clamp(section.AngleAfter(since)), section.VelocityAfter(since));
    }

    /// <summary>Turns at a constant speed.</summary>
    public void constRot(float ang, float vel, float stopTime)
    {
        Clear();
        addSection(ang, vel, 0f, 0f, stopTime);
    }

    /// <summary>Brakes a turn until it rests.</summary>
    public void slowToStop(float ang, float vel, float acc)
    {
        Clear();
        float time = MathF.Abs(vel) / acc;
        addSection(ang, vel, vel > 0f ? -acc : acc, 0f, time);
        addSection(sections[0].AngleAfter(time), 0f, 0f, time, 0f);
    }

    /// <summary>Turns from one angle to another and arrives with speed <paramref name="v1"/>; <paramref name="dir"/> 0 takes the quicker way.</summary>
    public void moveTo(float ang, float ang1, float v0, float v1, int dir, float vMax, float acc)
    {
        Clear();
        AppendMoveTo(ang, ang1, v0, v1, dir, vMax, acc);
    }

    /// <summary>Turns to an angle as fast as a man can.</summary>
    public void turnTo(float ang) => moveTo(angle(0f), ang, angvel(0f), 0f, 0, maxSpeed, maxAcc);

    /// <summary>Turns from one angle to another in a given time.</summary>
    public void moveToTime(float ang, float ang1, float v0, float t, int dir, float acc, float maxAccel)
    {
        Clear();
        AppendMoveToTime(ang, ang1, v0, t, dir, acc, maxAccel);
    }

    /// <summary>Faces along a person's run for as long as it lasts, up to a limit.</summary>
    public void rotFromRun(cPerson player, float ang, float timeLimit)
    {
        Clear();
        float until = MathF.Min(timeLimit, player.getRunStateInterval());
        float target = ang;
        for (float i = 0f; i < until; i += LegTime)
        {
            v3d vel = player.getVelocity(i);
            if (MathF.Abs(vel.vx) > 0.00001f || MathF.Abs(vel.vy) > 0.00001f)
                target = Trig.Atan2(vel.vx, -vel.vy);
            AppendMoveToTime(ang, target, angvel(i), LegTime, 0, 30f, 60f);
            ang = angle(i + LegTime);
        }
        if (sections.Count == 0)
            addSection(ang, 0f, 0f, 0f, 0f);
        flag = true;
    }

    /// <summary>Goes on from the end of the plan to another angle: at a speed when <paramref name="transition"/> is 1, else within a time.</summary>
    public void append(float destAng, float speed, float acc, int transition, float time, float maxAccel)
    {
        var (ang, vel) = Turning(stop);
        if (transition == 1)
            AppendMoveTo(ang, destAng, vel, speed, 0, maxSpeed, maxAcc);
        else
            AppendMoveToTime(ang, destAng, vel, time, 0, acc, maxAccel);
        flag = true;
    }

    /// <summary>Makes a moment within the plan its start.</summary>
    public bool chopStart(float interval)
    {
        if (interval >= stop)
            return false;
        var (ang, vel) = Turning(interval);
        sections.DropBefore(interval);
        sections[0] = new(0f, ang, vel, sections[0].acc);
        for (int i = 1; i < sections.Count; i++)
            sections[i].t -= interval;
        stop -= interval;
        return true;
    }

    public void chopEnd(float interval)
    {
        sections.DropAfter(interval);
        stop = MathF.Min(stop, interval);
    }

    private void AppendMoveTo(float ang, float ang1, float v0, float v1, int dir, float vMax, float acc)
    {
        float start = stop,
            d = clamp(ang1 - ang),
            most = vMax - 0.0001f;
        if (MathF.Abs(v0) >= most)
            v0 = MathF.CopySign(most, v0);
        if (MathF.Abs(v1) > most)
            v1 = MathF.CopySign(most, v1);
        dir = ChooseWay(ref d, dir, v0, acc);
        float V = dir * vMax,
            A = dir * acc;
        float speedUp = (V - v0) / A,
            brake = (V - v1) / A;
        float turned = v0 * speedUp + A * speedUp * speedUp / 2f + V * brake - A * brake * brake / 2f;
        flag = true;
        if (dir * turned < dir * d)
        {
            float cruise = (d - turned) / V,
                reached = ang + v0 * speedUp + A * speedUp * speedUp / 2f;
            addSection(ang, v0, A, start, 0f);
            addSection(reached, V, 0f, start + speedUp, 0f);
            addSection(reached + V * cruise, V, -A, start + speedUp + cruise, start + speedUp + cruise + brake);
            return;
        }
        float less = (V - dir * cGameutil.safeSqrt(V * V - A * (turned - d))) / A;
        speedUp = NotJustBelowZero(speedUp - less);
        brake = NotJustBelowZero(brake - less);
        if (speedUp == 0f && brake == 0f)
        {
            addSection(ang, v0, 0f, start, 0f);
            flag = false;
        }
        else if (speedUp >= 0f && brake >= 0f)
        {
            addSection(ang, v0, A, start, 0f);
            addSection(ang + v0 * speedUp + A * speedUp * speedUp / 2f, V, -A, start + speedUp, start + speedUp + brake);
        }
        else
        {
            float g = v0 - v1,
                h = v0 + v1 - g * A,
                l = (A * A - A) / 2f;
            float b = (cGameutil.safeSqrt(h * h - 4f * l * (g * g / 2f - v1 * g / A - d)) - h) / (2f * l);
            addSection(ang, v0, -A, start, 0f);
            addSection(ang + v0 * b - A * b * b / 2f, V, A, start + b, start + b - (v0 - A * b - v1) / A);
        }
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private void AppendMoveToTime(float ang, float ang1, float v0, float t, int dir, float acc, float maxAccel)
    {
        float start = stop,
            d = clamp(ang1 - ang);
        if (dir == 0 && MathF.Abs(d) <= 2.3f)
            dir = d >= 0f ? 1 : -1;
        else
            dir = ChooseWay(ref d, dir, v0, acc);
        float a,
            turning = t;
        bool comesToRest = v0 * t * dir > d * dir;
        if (comesToRest)
        {
            float rest = 2f * d / v0;
            a = -v0 / rest;
            turning = MathF.Min(t, rest);
        }
        else
        {
            a = dir * acc;
            float missing = 2f * (d - v0 * t);
            if (d * dir >= dir * (v0 + a * t / 2f) * t)
                a = missing / (t * t);
            else
                turning = t - cGameutil.safeSqrt(t * t - missing / a);
        }
        a = Math.Clamp(a, -maxAccel, maxAccel);
        addSection(ang, v0, a, start, start + t);
        if (turning < t)
            addSection(sections.Last.AngleAfter(turning), comesToRest ? 0f : v0 + a * turning, 0f, start + turning, 0f);
        flag = true;
    }

    private static float NotJustBelowZero(float time) => time > -0.01f && time < 0f ? 0f : time;

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private float Held(float t) => stop > 0f && stop < t ? stop : t;
}
