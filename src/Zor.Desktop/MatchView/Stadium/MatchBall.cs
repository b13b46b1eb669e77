using System.Numerics;
using SkiaSharp;

namespace Zor.Desktop;

/// <summary>The ball in a scene. It turns in the direction in which it moves.</summary>
/// <param name="isOrange">Whether it is orange, for matches in the snow.</param>
sealed class MatchBall(bool isOrange = false)
{
    /// <summary>A little larger than a real ball, which would be hard to see from the stands.</summary>
    private const float Radius = .14f;

    /// <summary>How fast the ball turns, as a part of its real spin. At full speed, its patches would be a blur.</summary>
    private const float Spin = .45f;

    private const float BlotSize = .34f,
        BlotHeight = .03f;

    private Quaternion turned = Quaternion.Identity;
    private Vector3 place;

    public SceneModel Model { get; } =
        new(new Shape().Ball(Radius), Copy.Of(isOrange ? new(1.1f, .42f, .08f) : new(1.1f), .25f))
        {
            Surface = new Surface(BallSheet.Draw),
            CastsShadow = true,
        };

    /// <summary>A dark spot on the ground right below the ball, which shows where it will come down.</summary>
    public SceneModel Blot { get; } =
        new(
            new Shape().Quad(
                new(-BlotSize, 0, -BlotSize),
                new(-BlotSize, 0, BlotSize),
                new(BlotSize, 0, BlotSize),
                new(BlotSize, 0, -BlotSize)
            ),
            Copy.Of(Vector3.Zero)
        )
        {
            Look = Look.Clear,
            Surface = new Surface(DrawBlot),
        };

    /// <param name="to">The place where it touches the grass, or would if it were not in the air.</param>
    public void Move(Vector3 to)
    {
        var way = to - place;
        place = to;
        var axis = Vector3.Cross(Vector3.UnitY, way);
        if (axis.LengthSquared() > 1e-8f)
            turned = Quaternion.Normalize(Quaternion.CreateFromAxisAngle(Vector3.Normalize(axis), axis.Length() / Radius * Spin) * turned);
        Model.Place = Matrix4x4.CreateFromQuaternion(turned) * Matrix4x4.CreateTranslation(place + new Vector3(0, Radius, 0));
        Blot.Place = Matrix4x4.CreateTranslation(place with { Y = BlotHeight });
    }

    private static SKBitmap DrawBlot()
    {
        const int size = 64;
        var pixels = new SKBitmap(new SKImageInfo(size, size, SKColorType.Bgra8888, SKAlphaType.Premul));
        for (int i = 0; i < size * size; i++)
        {
            var off = new Vector2(i % size + .5f, i / size + .5f) / size * 2 - Vector2.One;
            pixels.SetPixel(i % size, i / size, new SKColor(0, 0, 0, (byte)(150 * MathF.Pow(MathF.Max(0, 1 - off.Length()), .8f))));
        }
        return pixels;
    }
}
