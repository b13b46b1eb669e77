using System.Numerics;
using SkiaSharp;

namespace Zor.Desktop;

/// <summary>The camera at the touchline: it converts places in the ground, in metres, into places in the picture.</summary>
sealed class TouchlineCamera
{
    public const float Width = 1920,
        Height = 1080;

    static readonly Vector3 Eye = new(4, 3.4f, 46),
        Target = new(4, 6.4f, 0);

    readonly float lens = Height / 2 / MathF.Tan(29 * MathF.PI / 360);
    readonly Vector3 ahead = Vector3.Normalize(Target - Eye);

    /// <summary>The place on the picture, and how many pixels a metre takes there.</summary>
    public (float X, float Y, float Scale) Project(Vector3 place)
    {
        var from = place - Eye;
        var depth = from.Y * ahead.Y + from.Z * ahead.Z;
        var up = from.Z * ahead.Y - from.Y * ahead.Z;
        var scale = lens / depth;
        return (Width / 2 + from.X * scale, Height / 2 - up * scale, scale);
    }

    public SKPath Outline(ReadOnlySpan<Vector3> corners)
    {
        var path = new SKPath();
        for (var i = 0; i < corners.Length; i++)
        {
            var (x, y, _) = Project(corners[i]);
            if (i == 0)
                path.MoveTo(x, y);
            else
                path.LineTo(x, y);
        }
        path.Close();
        return path;
    }
}
