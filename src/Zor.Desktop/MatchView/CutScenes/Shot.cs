using System.Numerics;

namespace Zor.Desktop;

/// <summary>One move of a camera in a scene, from one place to another. All places count from what the shot is about.</summary>
/// <param name="Seconds">After them the next shot follows; the last one goes back and forth until the scene ends.</param>
/// <param name="Angle">How much it sees from top to bottom, in degrees.</param>
readonly record struct Shot(float Seconds, ShotOf Of, Vector3 Eye, Vector3 EyeTo, Vector3 Aim, Vector3 AimTo, float Angle)
{
    /// <summary>The shot that is on, and how much of it has passed.</summary>
    public static (Shot Shot, float Part) At(ReadOnlySpan<Shot> shots, float time)
    {
        int i = 0;
        for (; i < shots.Length - 1 && time >= shots[i].Seconds; i++)
            time -= shots[i].Seconds;
        return (shots[i], 1 - MathF.Abs(time / shots[i].Seconds % 2 - 1));
    }

    /// <param name="from">Where the thing is that it is about.</param>
    /// <param name="side">-1 films the same from the other end.</param>
    public Camera Film(float part, Vector3 from, float side = 1)
    {
        float eased = part * part * (3 - 2 * part) * .5f + part * .5f;
        var mirror = new Vector3(side, 1, 1);
        return new(from + Vector3.Lerp(Eye, EyeTo, eased) * mirror, from + Vector3.Lerp(Aim, AimTo, eased) * mirror, Angle) { Near = .4f };
    }
}
