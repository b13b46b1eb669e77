using SkiaSharp;

namespace Zor.Desktop;

/// <summary>Draws outlines that are written as path texts, the form of all pictures of the game.</summary>
/// <remarks>
/// The drawing library passes bare addresses to its native part. The runtime can free an outline that nothing refers to while it is still
/// being drawn, which ends the game without a message. So each outline is kept until its drawing is done.
/// </remarks>
sealed class Sketch(SKCanvas canvas)
{
    public SKCanvas Canvas => canvas;

    /// <summary>Whether everything is drawn mirrored, except letters.</summary>
    public bool IsMirrored { get; init; }

    public void Fill(string outline, SKColor colour, double opacity = 1)
    {
        using var path = SKPath.ParseSvgPathData(outline);
        Fill(path, colour, opacity);
    }

    public void Fill(SKPath path, SKColor colour, double opacity = 1)
    {
        using var paint = Paint(colour, opacity);
        canvas.DrawPath(path, paint);
        GC.KeepAlive(path);
    }

    public void Fill(string outline, SKShader shader)
    {
        using var path = SKPath.ParseSvgPathData(outline);
        using var paint = new SKPaint { IsAntialias = true, Shader = shader };
        canvas.DrawPath(path, paint);
        GC.KeepAlive(shader);
    }

    public void Stroke(string outline, SKColor colour, double width, double opacity = 1)
    {
        using var path = SKPath.ParseSvgPathData(outline);
        Stroke(path, colour, width, opacity);
    }

    public void Stroke(SKPath path, SKColor colour, double width, double opacity = 1)
    {
        using var paint = Paint(colour, opacity);
        paint.Style = SKPaintStyle.Stroke;
        paint.StrokeWidth = (float)width;
        paint.StrokeCap = SKStrokeCap.Round;
        paint.StrokeJoin = SKStrokeJoin.Round;
        canvas.DrawPath(path, paint);
        GC.KeepAlive(path);
    }

    public void Disc(double x, double y, double radius, SKColor colour, double opacity = 1)
    {
        using var paint = Paint(colour, opacity);
        canvas.DrawCircle((float)x, (float)y, (float)radius, paint);
    }

    public void Ring(double x, double y, double radius, SKColor colour, double width, double opacity = 1)
    {
        using var paint = Paint(colour, opacity);
        paint.Style = SKPaintStyle.Stroke;
        paint.StrokeWidth = (float)width;
        canvas.DrawCircle((float)x, (float)y, (float)radius, paint);
    }

    /// <summary>Limits drawing to the inside of an outline until the result is disposed of.</summary>
    public Restorer Clip(string outline)
    {
        using var path = SKPath.ParseSvgPathData(outline);
        return Clip(path);
    }

    public Restorer Clip(SKPath path)
    {
        var kept = new Restorer(canvas, canvas.Save());
        canvas.ClipPath(path, antialias: true);
        GC.KeepAlive(path);
        return kept;
    }

    /// <summary>Moves and scales everything that is drawn until the result is disposed of.</summary>
    public Restorer Place(double x, double y, double scale = 1)
    {
        var kept = new Restorer(canvas, canvas.Save());
        canvas.Translate((float)x, (float)y);
        canvas.Scale((float)scale);
        return kept;
    }

    /// <summary>Scales a picture that is written for a box of its own, so that all of it fits into the middle of the area.</summary>
    public Restorer Fit(double left, double top, double boxWidth, double boxHeight, float width, float height)
    {
        var scale = Math.Min(width / boxWidth, height / boxHeight);
        return Place((width - boxWidth * scale) / 2 - left * scale, (height - boxHeight * scale) / 2 - top * scale, scale);
    }

    private static SKPaint Paint(SKColor colour, double opacity) =>
        new() { IsAntialias = true, Color = colour.WithAlpha((byte)Math.Round(colour.Alpha * opacity)) };

    /// <summary>Undoes a clip or a move.</summary>
    public readonly struct Restorer(SKCanvas canvas, int depth) : IDisposable
    {
        public void Dispose() => canvas.RestoreToCount(depth);
    }
}
