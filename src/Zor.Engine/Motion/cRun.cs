using System.Runtime.CompilerServices;

namespace ME;

/// <summary>
/// How a person moves during one state of the match; times count from the state's start, and after its end he stands.
/// The operations that plan a run replace what was planned before, so that the same record serves state after state.
/// </summary>
public sealed partial class cRun
{
    public cRun() { }

    public cRun(v3d vInitPosition, v3d vInitVelocity, float stopTime, v3d vInitAcceleration = default) =>
        Set(vInitPosition, vInitVelocity, stopTime, vInitAcceleration);

    public SectionList<cRunSection> sections = new();

    public int numSections => sections.Count;

    /// <summary>The end of the plan; a plan with end 0 never ends.</summary>
    public float stop { get; set; }

    /// <summary>Whether this is the plan for the state being made, and so where the person is.</summary>
    public bool used { get; set; } = true;

    /// <summary>Replaces the plan by a single movement from a place.</summary>
    public void Set(v3d pos, v3d vel, float stopTime, v3d acc = default)
    {
        sections.Clear();
        sections.Add(new(0f, pos, vel, acc));
        stop = stopTime;
        used = true;
    }

    /// <summary>Adds a stretch that starts at <paramref name="t"/>; the end of the plan stays.</summary>
    public void addSection(float t, v3d pos, v3d vel, v3d acc = default) => sections.Add(new(t, pos, vel, acc));

    /// <summary>Copies sections and end from another run, but not whether it is used.</summary>
    public void copyFrom(cRun other)
    {
        sections.CopyFrom(other.sections);
        stop = other.stop;
    }

    public v3d position(float t) => At(t).Pos;

    public v3d velocity(float t) => At(t).Vel;

    /// <summary>Position and velocity at the same time.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public (v3d Pos, v3d Vel) At(float t)
    {
        float time = Held(t);
        if (time == 0f)
            return (sections[0].pos, sections[0].vel);
        ref var section = ref sections.During(time);
        return (section.PositionAfter(time - section.t), section.VelocityAfter(time - section.t));
    }

    /// <summary>The speed at which its fastest stretch begins.</summary>
    public float TopSpeed
    {
        get
        {
            float top = 0f;
            for (int i = 0; i < sections.Count; i++)
                top = MathF.Max(top, v3d.getLengthXY(sections[i].vel));
            return top;
        }
    }

    public v3d acceleration(float t)
    {
        float time = Held(t);
        return time == 0f ? sections[0].acc : sections.During(time).acc;
    }

    /// <summary>Makes a moment within the plan its start.</summary>
    public bool chopStart(float interval)
    {
        if (interval >= stop)
            return false;
        v3d pos = position(interval),
            vel = velocity(interval);
        sections.DropBefore(interval);
        sections[0] = new(0f, pos, vel, sections[0].acc);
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

    /// <summary>Makes him take longer or shorter over the same path, by a factor.</summary>
    public void scale(float scale)
    {
        for (int i = 0; i < sections.Count; i++)
            sections[i] = sections[i].Scaled(scale);
        stop *= scale;
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private float Held(float t) => stop > 0f && stop < t ? stop : t;
}
