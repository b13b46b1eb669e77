using System.Numerics;
using SkiaSharp;

namespace Zor.Desktop;

/// <summary>Behind the landing page: a match under floodlights, and the manager watching it from the touchline.</summary>
/// <param name="Name">The name on the manager's back.</param>
/// <param name="Colour">The colour of his club, as a hex text.</param>
public sealed record TouchlineScene(string Name, string Colour) : PictureRecipe
{
    const float ManagerLeft = 1128;

    static readonly SKColor Dark = Shade.Of("#060A0C"),
        Glare = new(0xF3, 0xF6, 0xFF);
    static readonly string[] Skins = ["#E7B897", "#B07C54", "#5E3B27", "#CFA072", "#855538", "#F2D0B8"];
    static readonly string[] Hairs = ["#17130F", "#5A3A22", "#D9B36A", "#A8501F", "#33211A"];

    /// <summary>The scene without a career, in the game's own colours.</summary>
    public static TouchlineScene Neutral => new("Pitchvane", "#1D4FD8");

    /// <summary>For languages that are read from the right, title and buttons are at the right and the manager at the left.</summary>
    public bool IsMirrored { get; init; } = Constants.usingRTL;

    public override void Draw(SKCanvas canvas, float width, float height)
    {
        if (IsMirrored)
            canvas.Concat(new SKMatrix(-1, 0, width, 0, 1, 0, 0, 0, 1));
        var sketch = new Sketch(canvas) { IsMirrored = IsMirrored };
        var scale = Math.Max(width / TouchlineCamera.Width, height / TouchlineCamera.Height);
        // When the window has another shape than the picture, the dark left side and the manager's shoes are cut off.
        using (sketch.Place(width - TouchlineCamera.Width * scale, 0, scale))
        {
            var club = Shade.Of(Colour);
            var camera = new TouchlineCamera();
            new Floodlit(sketch, camera, club).Paint();
            Players(sketch, camera, club);
            Ball(sketch, camera, new Vector3(3, .3f, -6));
            Wash(
                canvas,
                new(0, 0),
                new(0, TouchlineCamera.Height),
                [Dark.WithAlpha(140), Dark.WithAlpha(0), Dark.WithAlpha(0), Dark.WithAlpha(217)],
                [0, .4f, .75f, 1],
                SKRect.Create(TouchlineCamera.Width, TouchlineCamera.Height)
            );
            Wash(
                canvas,
                new(0, 60),
                new(0, 480),
                [Glare.WithAlpha(0), Glare.WithAlpha(87), Glare.WithAlpha(0)],
                [0, .2f, 1],
                SKRect.Create(0, 60, TouchlineCamera.Width, 420)
            );
            using (sketch.Place(ManagerLeft, 0))
                new ManagerInCoat(sketch, club).Paint(Name);
        }
        // Darkens the side on which title and buttons stand.
        Wash(
            canvas,
            new(0, 0),
            new(width, 0),
            [Dark.WithAlpha(245), Dark.WithAlpha(199), Dark.WithAlpha(0)],
            [0, .42f, .72f],
            SKRect.Create(width, height)
        );
    }

    static void Players(Sketch sketch, TouchlineCamera camera, SKColor club)
    {
        var visitors = Shade.Distance(club, Shade.Of("#F0A01E")) < 100 ? Shade.Of("#1D4FD8") : Shade.Of("#F0A01E");
        var black = Shade.Of("#15171A");
        var home = new RunningMan.Strip(club, SKColors.White, Shade.Chalk, club);
        var away = new RunningMan.Strip(visitors, visitors, black, black, black);
        foreach (var (man, isHome) in Men().OrderBy(entry => entry.Man.Z))
            man.Paint(sketch, camera, isHome ? home : away);
    }

    static IEnumerable<(RunningMan Man, bool IsHome)> Men()
    {
        float[] x = [-14, -6, 1, 9, 16, -20, -2, 12, 22, 28, 5],
            z = [0, -10, 4, -15, -4, -20, -26, -30, -22, -12, 16];
        float[] turn = [.2f, 2, .6f, 3, 1, 0, 2.4f, .3f, 3.1f, 2.7f, -.4f];
        for (var i = 0; i < x.Length; i++)
            yield return (new RunningMan(i + 1, x[i], z[i], turn[i], i * 1.7f, .55f + i % 3 * .2f, Skins[i % 6], Hairs[i % 5]), i % 2 == 0);
    }

    static void Ball(Sketch sketch, TouchlineCamera camera, Vector3 place)
    {
        var (shadowX, shadowY, size) = camera.Project(place with { Y = 0 });
        using var shadow = new SKPaint { IsAntialias = true, Color = new SKColor(3, 18, 10, 102) };
        sketch.Canvas.DrawOval(shadowX, shadowY, size * .17f, size * .07f, shadow);
        var (x, y, scale) = camera.Project(place + new Vector3(0, .11f, 0));
        sketch.Disc(x, y, scale * .135f, SKColors.White);
        sketch.Disc(x + 1, y + .5f, scale * .045f, Shade.Of("#28323A"));
    }

    static void Wash(SKCanvas canvas, SKPoint from, SKPoint to, SKColor[] colours, float[] stops, SKRect area)
    {
        using var gradient = SKShader.CreateLinearGradient(from, to, colours, stops, SKShaderTileMode.Clamp);
        using var brush = new SKPaint { Shader = gradient, IsDither = true };
        canvas.DrawRect(area, brush);
    }
}
