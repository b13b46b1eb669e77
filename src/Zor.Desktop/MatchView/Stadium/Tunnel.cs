using System.Numerics;
using ME;

namespace Zor.Desktop;

/// <summary>The tunnel to the dressing rooms. It reaches out of the far stand, and has a roof in the club's colour.</summary>
static class Tunnel
{
    /// <summary>Half of its width inside.</summary>
    public const float HalfWidth = 1.7f;

    private const float Mouth = 46.6f,
        End = 50.2f,
        Height = 2.35f,
        Wall = .12f;

    /// <summary>
    /// Leads a player into the tunnel by its mouth. In the match, he goes to the dressing rooms in a straight line, which would take him
    /// through the boards.
    /// </summary>
    /// <param name="to">Where he is going. If that is on the pitch's side of the boards, his way stays as it is.</param>
    public static v3d WayOff(v3d from, v3d at, v3d to)
    {
        // Leaves half a metre of room on each side for players who make way for others.
        const float room = HalfWidth - .8f;
        if (to.vy > -Mouth)
            return at;
        float part = from.vy > -Mouth ? Math.Clamp((from.vy - at.vy) / (from.vy + Mouth), 0, 1) : 1;
        return new v3d(float.Lerp(from.vx, Math.Clamp(at.vx, -room, room), part), at.vy, at.vz);
    }

    /// <summary>Whether the tunnel would hide something small on the wall of the stand.</summary>
    public static bool Hides(Vector3 place) => place.Z > Mouth && MathF.Abs(place.X) < HalfWidth + 1.3f;

    /// <summary>Makes a frame with dark cloth, and a roof in the club's colour with a light below it.</summary>
    public static IEnumerable<SceneModel> Create(Vector3 club)
    {
        const float eaves = .3f;
        yield return new(
            new Shape()
                .Box(new(-HalfWidth - Wall, 0, Mouth), new(-HalfWidth, Height, End))
                .Box(new(HalfWidth, 0, Mouth), new(HalfWidth + Wall, Height, End)),
            Copy.Of(new(.13f, .15f, .17f), .15f)
        );
        yield return new(
            new Shape().Box(new(-HalfWidth - eaves, Height, Mouth - eaves), new(HalfWidth + eaves, Height + .16f, End)),
            Copy.Of(club * .7f, .15f)
        );
        yield return new(
            new Shape().Box(new(-HalfWidth, Height - .05f, Mouth + .05f), new(HalfWidth, Height, Mouth + .15f)),
            Copy.Of(new(1f, .96f, .82f), .9f)
        );
        yield return new(
            new Shape().Face(new(-HalfWidth, 0, End - .02f), new(HalfWidth * 2, 0, 0), new(0, Height, 0)),
            Copy.Of(new(.03f, .035f, .04f), .6f)
        );
    }
}
