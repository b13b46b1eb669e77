using System.Numerics;

namespace Zor.Desktop;

/// <summary>A camera movement in a scene, from one place to another. All places are measured from what the shot is about.</summary>
/// <param name="Seconds">How long the shot lasts. The last one goes back and forth until the scene ends.</param>
/// <param name="Angle">How much the camera sees from top to bottom, in degrees.</param>
readonly record struct Shot(float Seconds, ShotOf Of, Vector3 Eye, Vector3 EyeTo, Vector3 Aim, Vector3 AimTo, float Angle)
{
    /// <summary>The number of orders in which the shots of a scene can come.</summary>
    public const int Tracks = 3;

    /// <summary>The shot that is on at a time, and how much of it has passed.</summary>
    /// <param name="track">With 0, the shots come in their order. Each other track exchanges two of them.</param>
    public static (Shot Shot, float Part) At(ReadOnlySpan<Shot> shots, float time, int track = 0)
    {
        int last = shots.Length - 1,
            place = 0;
        var shot = shots[Exchanged(place)];
        for (; place < last && time >= shot.Seconds; shot = shots[Exchanged(++place)])
            time -= shot.Seconds;
        return (shot, 1 - MathF.Abs(time / shot.Seconds % 2 - 1));

        int Exchanged(int place) =>
            track == 0 || track > last ? place
            : place == track ? track - 1
            : place == track - 1 ? track
            : place;
    }

    /// <param name="from">The place of what the shot is about.</param>
    /// <param name="side">With -1, the shot is filmed from the other end.</param>
    public Camera Film(float part, Vector3 from, float side = 1)
    {
        float eased = part * part * (3 - 2 * part) * .5f + part * .5f;
        var mirror = new Vector3(side, 1, 1);
        return new(from + Vector3.Lerp(Eye, EyeTo, eased) * mirror, from + Vector3.Lerp(Aim, AimTo, eased) * mirror, Angle) { Near = .4f };
    }
}
