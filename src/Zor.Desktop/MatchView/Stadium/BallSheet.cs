using System.Numerics;
using SkiaSharp;

namespace Zor.Desktop;

/// <summary>The picture on the ball: twelve dark patches with five corners, among white ones with six.</summary>
static class BallSheet
{
    private const int Width = 256,
        Height = 128;

    /// <summary>
    /// How much further from the middle the patches with five corners are than those with six, on a ball with flat patches.
    /// </summary>
    private const float FiveToSix = 1.0272f;

    private const float Seam = .018f;

    public static SKBitmap Draw()
    {
        var pixels = new SKBitmap(new SKImageInfo(Width, Height, SKColorType.Bgra8888, SKAlphaType.Premul));
        SKColor white = Shade.Of("#F8FAF8"),
            black = Shade.Of("#1C242A"),
            seam = Shade.Of("#B9C2C4");
        var (fives, sixes) = Patches();
        for (int y = 0; y < Height; y++)
        {
            for (int x = 0; x < Width; x++)
            {
                var way = Shape.Direction(new((x + .5f) / Width, (y + .5f) / Height));
                float five = fives.Max(patch => Vector3.Dot(patch, way)) / FiveToSix;
                float six = 0,
                    second = 0;
                foreach (var patch in sixes)
                {
                    float near = Vector3.Dot(patch, way);
                    (six, second) = near > six ? (near, six) : (six, MathF.Max(second, near));
                }
                pixels.SetPixel(
                    x,
                    y,
                    five > six ? black
                        : six - MathF.Max(second, five) < Seam ? seam
                        : white
                );
            }
        }
        return pixels;
    }

    // Where the middles of the patches are. Those of the dark ones are the corners of a solid with twenty faces, and those of the white
    // ones are the middles of its faces.
    private static (Vector3[] Fives, Vector3[] Sixes) Patches()
    {
        const float golden = 1.618034f;
        var fives = new List<Vector3>();
        foreach (float a in (ReadOnlySpan<float>)[-1, 1])
        foreach (float b in (ReadOnlySpan<float>)[-golden, golden])
            fives.AddRange([Vector3.Normalize(new(0, a, b)), Vector3.Normalize(new(a, b, 0)), Vector3.Normalize(new(b, 0, a))]);
        var sixes = new List<Vector3>();
        for (int i = 0; i < fives.Count; i++)
        for (int j = i + 1; j < fives.Count; j++)
        for (int k = j + 1; k < fives.Count; k++)
            if (Vector3.Dot(fives[i], fives[j]) > .4f && Vector3.Dot(fives[j], fives[k]) > .4f && Vector3.Dot(fives[i], fives[k]) > .4f)
                sixes.Add(Vector3.Normalize(fives[i] + fives[j] + fives[k]));
        return ([.. fives], [.. sixes]);
    }
}
