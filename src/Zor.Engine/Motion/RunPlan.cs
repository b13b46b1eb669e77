using System.Runtime.CompilerServices;

namespace ME;

/// <summary>A run worked out but not yet on any line: up to three phases of constant acceleration, one after the other.</summary>
internal readonly record struct RunPlan(
    v3d velocity,
    float total,
    RunPlan.Phase first,
    RunPlan.Phase second,
    RunPlan.Phase third,
    int phases
)
{
    /// <summary>The greatest acceleration with which a man is made to arrive in time.</summary>
    private const float MostAcceleration = 60f;

    public Phase this[int index] =>
        index == 0 ? first
        : index == 1 ? second
        : third;

    /// <summary>A run towards a point at a top speed. A standing man sets off at 1 m/s.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static RunPlan MoveTo(v3d from, v3d to, v3d velocity, float topSpeed, float acc)
    {
        v3d way = to - from;
        float distance = v3d.length(way);
        if (v3d.lengthSquared(velocity) < 0.0000001f)
            velocity = v3d.normalize(way);
        v3d direction = distance > 0.0000001f ? new(way.vx / distance, way.vy / distance, way.vz / distance) : v3d.normalize(velocity);
        float along = v3d.dot(velocity, direction);
        float changeTime = (topSpeed - along) / acc,
            a = acc;
        if (changeTime < 0f)
        {
            changeTime = -changeTime;
            a = -acc;
        }
        float changeDistance = along * changeTime + a * changeTime * changeTime / 2f;
        float total;
        if (topSpeed == 0f || changeDistance < distance)
            total = topSpeed > 0f ? changeTime + (distance - changeDistance) / topSpeed : changeTime;
        else
            total = changeTime = (cGameutil.safeSqrt(along * along + 2f * a * distance) - along) / a;
        total = MathF.Max(total, 0.01f);
        return Join(velocity, direction * a, changeTime, CrossPhase(velocity - direction * along, total), total, 3);
    }

    /// <summary>A run that reaches a point after a given time, if a man can run that fast.</summary>
    public static RunPlan MoveToTime(v3d from, v3d to, v3d velocity, float t, float acc)
    {
        if (t <= 0f)
            t = 0.01f;
        v3d way = to - from;
        float distance = v3d.length(way);
        v3d direction = distance == 0f ? v3d.normalize(velocity) : way * (1f / distance);
        float along = v3d.dot(velocity, direction);
        bool throughout = distance >= MathF.Min(along + acc * t / 2f, Speeds.sprintSpeed) * t || distance < along * t;
        float a = acc,
            changeTime = t;
        if (throughout)
        {
            a = MathF.Min(2f * (distance - along * t) / (t * t), (Speeds.sprintSpeed - along) / t);
        }
        else
        {
            changeTime = t - cGameutil.safeSqrt(t * t - 2f * (distance - along * t) / acc);
            // He sets off faster rather than make up for a slow start with a speed that no man has.
            if (along + acc * changeTime > Speeds.sprintSpeed)
            {
                changeTime = 2f * (Speeds.sprintSpeed * t - distance) / (Speeds.sprintSpeed - along);
                a = (Speeds.sprintSpeed - along) / changeTime;
            }
        }
        v3d across = velocity - direction * along;
        return Join(
            velocity,
            direction * MathF.Min(a, MostAcceleration),
            changeTime,
            new(0.4f * t, across * (-3.125f / t)),
            t,
            throughout ? 2 : 3
        );
    }

    /// <summary>A push early in a run that makes up for a man's sideways drift by the end of it.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static Phase CrossPhase(v3d across, float total)
    {
        float speed = v3d.length(across),
            share = speed / 3f / total;
        return share > 0.01f && share < 0.375f
            ? new(total * (1f - MathF.Sqrt(1f - 2f * share)), across * (-3f / speed))
            : new(total * 0.5f, across * (-2.6666667f / total));
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static RunPlan Join(v3d velocity, v3d along, float changeTime, Phase cross, float total, int phases)
    {
        float shorter = MathF.Min(changeTime, cross.time),
            longer = MathF.Max(changeTime, cross.time);
        return new(
            velocity,
            total,
            new(shorter, along + cross.acc),
            new(longer - shorter, cross.time > changeTime ? cross.acc : along),
            new(total - longer, default),
            phases
        );
    }

    internal readonly record struct Phase(float time, v3d acc);
}
