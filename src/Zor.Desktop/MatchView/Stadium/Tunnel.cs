using System.Numerics;
using ME;

namespace Zor.Desktop;

/// <summary>The way to the dressing rooms, under a roof in the club's colour that reaches out of the far stand.</summary>
static class Tunnel
{
    /// <summary>Half its width, inside.</summary>
    public const float HalfWidth = 1.7f;

    private const float Mouth = 46.6f,
        End = 50.2f,
        Height = 2.35f,
        Wall = .12f;

    /// <summary>The match leads men straight to the dressing rooms; they are seen to go round the boards, in at the mouth.</summary>
    /// <param name="to">Where he is going; who stays on this side of the boards goes his own way.</param>
    public static v3d WayOff(v3d from, v3d at, v3d to)
    {
        // Who makes way for another needs half a metre more.
        const float room = HalfWidth - .8f;
        if (to.vy > -Mouth)
            return at;
        float part = from.vy > -Mouth ? Math.Clamp((from.vy - at.vy) / (from.vy + Mouth), 0, 1) : 1;
        return new v3d(float.Lerp(from.vx, Math.Clamp(at.vx, -room, room), part), at.vy, at.vz);
    }

    public static IEnumerable<SceneModel> Create(Vector3 club)
    {
        var shell = new Shape()
            .Box(new(-HalfWidth - Wall, 0, Mouth), new(-HalfWidth, Height, End))
            .Box(new(HalfWidth, 0, Mouth), new(HalfWidth + Wall, Height, End))
            .Box(new(-HalfWidth - Wall, Height, Mouth), new(HalfWidth + Wall, Height + .22f, End));
        yield return new(shell, Copy.Of(club * .85f, .15f));
        yield return new(
            new Shape().Face(new(-HalfWidth, 0, End - .02f), new(HalfWidth * 2, 0, 0), new(0, Height, 0)),
            Copy.Of(new(.03f, .035f, .04f), .6f)
        );
    }
}
