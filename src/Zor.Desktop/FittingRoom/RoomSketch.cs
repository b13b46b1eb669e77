using System.Numerics;
using SkiaSharp;

namespace Zor.Desktop;

/// <summary>
/// Draws a room as the camera sees it, without a graphics card: flat things with their pictures, and all others in a plain colour.
/// </summary>
sealed class RoomSketch(SKCanvas canvas, Camera camera, float width, float height)
{
    private const float Around = .5f;

    private static readonly Vector3 Lamp = Vector3.Normalize(new(-.55f, .75f, -.8f));

    private readonly Matrix4x4 lens = camera.Matrix(width / height);

    /// <summary>Draws an upright rectangle with a picture on it.</summary>
    public void Hang(PictureRecipe picture, float pixelsWide, float pixelsHigh, Vector3 lowLeft, Vector3 right, Vector3 up)
    {
        Vector4 start = Seen(lowLeft + up, 1),
            across = Seen(right / pixelsWide, 0),
            down = Seen(-up / pixelsHigh, 0);
        canvas.Save();
        canvas.Concat(new SKMatrix(across.X, down.X, start.X, across.Y, down.Y, start.Y, across.W, down.W, start.W));
        canvas.ClipRect(new SKRect(0, 0, pixelsWide, pixelsHigh), antialias: true);
        picture.Draw(canvas, pixelsWide, pixelsHigh);
        canvas.Restore();
    }

    /// <summary>Draws all sides of a thing in one colour. The more a side faces the lamp, the lighter it is.</summary>
    public void Fill(Shape shape, Vector3 colour)
    {
        var corners = shape.Corners.Select(corner => shape.Vertices[(int)corner]).ToList();
        using var sides = SKVertices.CreateCopy(
            SKVertexMode.Triangles,
            [.. corners.Select(corner => Seen(corner.Place, 1)).Select(seen => new SKPoint(seen.X / seen.W, seen.Y / seen.W))],
            [.. corners.Select(corner => Lit(colour, corner.Normal))]
        );
        using var paint = new SKPaint();
        canvas.DrawVertices(sides, SKBlendMode.Dst, paint);
        GC.KeepAlive(sides);
    }

    public static SKColor Lit(Vector3 colour, Vector3 normal)
    {
        var lit = colour * (Around + (1 - Around) * MathF.Max(0, Vector3.Dot(normal, Lamp))) * byte.MaxValue;
        return new((byte)lit.X, (byte)lit.Y, (byte)lit.Z);
    }

    /// <summary>
    /// Where something lies in the picture, in pixels. They still have to be divided by W, which makes distant things smaller.
    /// </summary>
    /// <param name="w">1 for a place, 0 for a direction.</param>
    private Vector4 Seen(Vector3 place, float w)
    {
        var seen = Vector4.Transform(new Vector4(place, w), lens);
        return new((seen.W + seen.X) * width / 2, (seen.W - seen.Y) * height / 2, 0, seen.W);
    }
}
