using System.Diagnostics.CodeAnalysis;
using System.Runtime.CompilerServices;
using System.Runtime.Intrinsics;

namespace ME;

/// <summary>
/// One flight of the ball from the moment it is struck, cut into sections at every bounce. A value: a copy is a flight of its own.
/// </summary>
public partial struct p3d : ITimeSection
{
    public const float BounceUp = 0.5f;
    public const float BounceAlong = 0.9f;
    public const int MostBounces = 5;
    public static readonly v3d DEFAULT_GRAVITY_FORCE = new(0f, 0f, -meConst.BALL_GRAVITY);

    public v3d kickPosition;
    public v3d kickVelocity;

    /// <summary>The constant acceleration: gravity, and swerve across the way.</summary>
    public v3d kickForce;

    public float friction = meConst.BALL_FRICTION;
    public float airFriction = meConst.BALL_AIR_FRICTION;
    public float mass = meConst.BALL_MASS;

    /// <summary>The match time at which the flight starts.</summary>
    public float t;

    /// <summary>Who carries the ball; nobody in a free flight.</summary>
    public cPerson? player;

    private readonly SimTime sim;
    private Sections sections;

    /// <summary>A flight from now on. A start below the ground is lifted onto it, in the caller's variable as well.</summary>
    public p3d(SimTime sim, ref v3d pos, v3d vel, v3d? force = null)
    {
        this.sim = sim;
        t = sim.now;
        pos.vz = MathF.Max(pos.vz, 0f);
        kickPosition = pos;
        kickVelocity = vel;
        kickForce = force ?? DEFAULT_GRAVITY_FORCE;
        if (pos.vz <= 0f && vel.vz < 0f)
            kickVelocity = new(vel.vx * BounceAlong, vel.vy * BounceAlong, -vel.vz * BounceUp);
    }

    public int SectionCount { get; private set; }

    readonly float ITimeSection.Start => t;

    [UnscopedRef]
    public readonly ref readonly cCurveSection this[int index] => ref sections[index];

    /// <summary>Where the ball is, <paramref name="time"/> seconds from now.</summary>
    public readonly v3d position(float time)
    {
        float since = SinceKick(time);
        if (SectionCount == 0)
            return preCalcPosition(since);
        ref readonly var section = ref sections[SectionAt(since)];
        return PositionAfter(section, since - section.t);
    }

    /// <summary>Where the ball is at eight moments in a row.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public readonly (Vector256<float> X, Vector256<float> Y, Vector256<float> Z) Positions(Vector256<float> times)
    {
        var since = Vector256.Max(Vector256<float>.Zero, Vector256.Create(sim.now - t) + times);
        int index = SectionCount == 0 ? -1 : SectionAt(since.ToScalar());
        if (index < 0 || index != SectionAt(since[Vector256<float>.Count - 1]))
            return PositionsOneByOne(times);

        ref readonly var start = ref sections[index];
        v3d p = start.pos,
            v = start.vel,
            f = start.force;
        bool rolls = Rolls(start);
        var dt = since - Vector256.Create(start.t);
        var way = sim.Drag.Way((rolls ? friction : airFriction) / mass, dt);
        var half = 0.5f * way * way;
        return (
            Vector256.Create(p.vx) + v.vx * way + f.vx * half,
            Vector256.Create(p.vy) + v.vy * way + f.vy * half,
            rolls ? Vector256<float>.Zero : Vector256.Create(p.vz) + v.vz * dt + 0.5f * f.vz * dt * dt
        );
    }

    private readonly (Vector256<float>, Vector256<float>, Vector256<float>) PositionsOneByOne(Vector256<float> times)
    {
        Vector256<float> x = default,
            y = default,
            z = default;
        for (int i = 0; i < Vector256<float>.Count; i++)
        {
            v3d pos = position(times[i]);
            (x, y, z) = (x.WithElement(i, pos.vx), y.WithElement(i, pos.vy), z.WithElement(i, pos.vz));
        }
        return (x, y, z);
    }

    public readonly v3d velocity(float time)
    {
        float since = SinceKick(time);
        if (SectionCount == 0)
            return preCalcVelocity(since);
        ref readonly var section = ref sections[SectionAt(since)];
        return VelocityAfter(section, since - section.t);
    }

    /// <summary>Where the ball would be without bounces, seconds after the kick.</summary>
    public readonly v3d preCalcPosition(float time) => PositionAfter(Kick, time);

    public readonly v3d preCalcVelocity(float time) => VelocityAfter(Kick, time);

    public readonly float maxHeight() => Kick.maxHeight();

    /// <summary>How far the ball rises in the section in force at a time from now.</summary>
    public readonly float maxHeight(float time) => sections[SectionAt(SinceKick(time))].maxHeight();

    private readonly cCurveSection Kick => new(0f, kickPosition, kickVelocity, kickForce);

    private readonly float SinceKick(float time) => MathF.Max(0f, sim.now - t + time);

    /// <summary>
    /// The section in force some time after the kick. As on other time lines, a moment on a border belongs to the earlier section in the
    /// newer half of the flight.
    /// </summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private readonly int SectionAt(float since)
    {
        int last = SectionCount - 1,
            i;
        if (since < sections[last].t - since)
        {
            for (i = 0; i < last && sections[i + 1].t <= since; )
                i++;
            return i;
        }
        for (i = last; i > 0 && sections[i].t >= since; )
            i--;
        return i;
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private readonly v3d PositionAfter(in cCurveSection start, float dt)
    {
        v3d p = start.pos,
            v = start.vel,
            f = start.force;
        bool rolls = Rolls(start);
        float k = (rolls ? friction : airFriction) / mass;
        float way = DragTable.Way(k, dt),
            half = 0.5f * way * way;
        v3d pos = p + v * way + f * half;
        pos.vz = rolls ? 0f : p.vz + v.vz * dt + 0.5f * f.vz * dt * dt;
        return pos;
    }

    private readonly v3d VelocityAfter(in cCurveSection start, float dt)
    {
        v3d v = start.vel,
            f = start.force;
        if (Rolls(start))
        {
            float left = friction > 0f && mass > 0f ? Trig.PowE(-friction / mass * dt) : 1f;
            return v3d.flattenZ(v) * left;
        }
        float e = Trig.Exp(-airFriction / mass * dt),
            push = (e - e * e) * mass / airFriction;
        v3d vel = v * e + f * push;
        vel.vz = v.vz + f.vz * dt;
        return vel;
    }

    private static bool Rolls(in cCurveSection section) => section.pos.vz == 0f && section.vel.vz == 0f && section.force.vz <= 0f;

    /// <summary>Room for every bounce, the roll after the last, and a roll off a net's roof.</summary>
    [InlineArray(MostBounces + 4)]
    private struct Sections
    {
        private cCurveSection first;
    }
}
