using SkiaSharp;

namespace Zor.Desktop;

/// <summary>A canvas that takes outlines as path texts, the form in which all pictures of the game are written down.</summary>
/// <remarks>
/// The library hands bare addresses to its native side. What nobody refers to any more can be cleared away while it is still drawn
/// with, which ends the whole game without a word, so each outline is held until that is over.
/// </remarks>
sealed class Sketch(SKCanvas canvas)
{
    public SKCanvas Canvas => canvas;

    /// <summary>Everything is drawn the wrong way round, but for letters.</summary>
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

    /// <summary>Everything drawn until the result is disposed of stays inside the outline.</summary>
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

    /// <summary>Moves and scales what is drawn until the result is disposed of.</summary>
    public Restorer Place(double x, double y, double scale = 1)
    {
        var kept = new Restorer(canvas, canvas.Save());
        canvas.Translate((float)x, (float)y);
        canvas.Scale((float)scale);
        return kept;
    }

    /// <summary>Fits a picture written for a box of its own into the area, whole and centred.</summary>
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
