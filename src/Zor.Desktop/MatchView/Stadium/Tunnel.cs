using System.Numerics;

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
