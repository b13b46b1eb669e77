using System.Numerics;
using SkiaSharp;

namespace Zor.Desktop;

/// <summary>Paints the ground on a match night: the far stand with its people, the roof, the hoardings and the pitch.</summary>
sealed class Floodlit(Sketch sketch, TouchlineCamera camera, SKColor club)
{
    const float Middle = 4,
        Reach = 62;

    static readonly SKColor Night = Shade.Of("#05090C");
    static readonly SKColor[] Coats =
    [
        Shade.Of("#E9EDF0"),
        Shade.Of("#20303A"),
        Shade.Of("#7A2230"),
        Shade.Of("#59656C"),
        Shade.Of("#B98F4A"),
    ];
    static readonly SKColor[] Skins = [Shade.Of("#E0B493"), Shade.Of("#B98058"), Shade.Of("#6A4530")];

    readonly Picks picks = new(42);

    public void Paint()
    {
        sketch.Canvas.Clear(Night);
        // The stand is slightly out of focus, as behind a long lens.
        using (var blur = SKImageFilter.CreateBlur(1.2f, 1.2f))
        using (var soft = new SKPaint { ImageFilter = blur })
        {
            sketch.Canvas.SaveLayer(soft);
            Tier(-62, 12.6f, 16, .86f, .62f, .12);
            Slab(-70, 110, 11, 12.4f, -60.5f, Shade.Of("#0E1B24"));
            Slab(-70, 110, 11.3f, 12, -60.4f, club);
            Tier(-44, 1.6f, 20, .84f, .46f, .35);
            Roof();
            sketch.Canvas.Restore();
        }
        Boards();
        Grass();
        Lines();
    }

    /// <summary>Draws one deck of the stand from the back row to the front. Most of its spectators wear the club's colour.</summary>
    void Tier(float front, float foot, int rows, float depth, float rise, double dark)
    {
        using var brush = new SKPaint { IsAntialias = true };
        for (var row = rows - 1; row >= 0; row--)
        {
            float z = front - row * depth,
                y = foot + row * rise;
            var light = dark + (1 - dark) * Math.Pow(1 - (double)row / rows, 1.2);
            Slab(-70, 110, y - .5f, y + .25f, z, Shade.Mix(Shade.Of("#0A1218"), Shade.Of("#24405E"), .5 * light));
            for (double x = Middle - Reach; x < Middle + Reach; x += .58)
                Spectator(brush, x, y, z, light);
        }
    }

    void Spectator(SKPaint brush, double x, float y, float z, double light)
    {
        var (a, b, size) = camera.Project(new Vector3((float)(x + Between(-.1, .1)), (float)(y + Between(-.05, .08)), z));
        if (a is < -20 or > TouchlineCamera.Width + 20 || picks.Next() < .05)
            return;
        var taste = picks.Next();
        var coat =
            taste < .42 ? club
            : taste < .6 ? Coats[0]
            : taste < .72 ? Coats[1]
            : taste < .8 ? Coats[2]
            : taste < .9 ? Coats[3]
            : Coats[4];
        brush.Color = Shade.Mix(Night, coat, .2 + .55 * light * Between(.7, 1));
        sketch.Canvas.DrawRect(a - .24f * size, b - .62f * size, .48f * size, .66f * size, brush);
        brush.Color = Shade.Mix(Night, picks.From<SKColor>(Skins), .3 + .55 * light);
        sketch.Canvas.DrawCircle(a, b - .78f * size, .16f * size, brush);
    }

    void Roof()
    {
        Sheet(-90, 130, 23.5f, -78, 27.5f, -55, "#15212A");
        for (var x = -84f; x < 130; x += 6.5f)
            Sheet(x, x + .5f, 23.4f, -78, 27.4f, -55, "#22333E");
        Slab(-90, 130, 27.5f, 28.7f, -55, Shade.Of("#2A3C47"));
        using var lamp = new SKPaint { Color = Shade.Of("#FFFDEE") };
        for (var x = -80f; x < 126; x += 3.25f)
        {
            var (a, b, size) = camera.Project(new Vector3(x, 28.1f, -54.9f));
            sketch.Canvas.DrawRect(a - size * .75f, b - size * .34f, size * 1.5f, size * .68f, lamp);
        }
    }

    void Boards()
    {
        for (var i = 0; i < 9; i++)
        {
            var (name, ground, letters) = Hoardings.All[i % Hoardings.All.Count];
            var left = Middle - 59 + i * 13.5f;
            Slab(left, left + 13.4f, 0, 1.05f, -40.3f, ground);
            var (x, y, size) = camera.Project(new Vector3(left + 6.7f, .5f, -40.3f));
            sketch.Centred(name, x, y + 1 + size * .24, size * .66, 800, letters);
        }
    }

    void Grass()
    {
        const float far = -40.2f,
            near = 41;
        Meadow(-80, 120, far, near, "#2A7040");
        for (var i = 0; i < 20; i++)
            Meadow(-52 + i * 5.2f, -46.8f + i * 5.2f, -40, near, i % 2 == 0 ? "#388B51" : "#2F7C47");
        Meadow(52, 120, far, near, "#2A6B3F");
        const float w = TouchlineCamera.Width,
            h = TouchlineCamera.Height;
        var horizon = camera.Project(new Vector3(0, 0, far)).Y;
        using var pool = SKShader.CreateTwoPointConicalGradient(
            new(w * .55f, h * .5f),
            100,
            new(w * .55f, h * .55f),
            w * .72f,
            [new SKColor(255, 255, 214, 33), SKColors.Black.WithAlpha(0), new SKColor(2, 8, 12, 148)],
            [0, .5f, 1],
            SKShaderTileMode.Clamp
        );
        using var light = new SKPaint { Shader = pool };
        sketch.Canvas.DrawRect(0, horizon, w, h - horizon, light);
    }

    void Lines()
    {
        Chalk(40, part => new(-52 + 104 * part, 0, -34));
        Chalk(40, part => new(0, 0, -34 + 75 * part));
        Chalk(80, part => new(9.15f * MathF.Cos(part * MathF.Tau), 0, 9.15f * MathF.Sin(part * MathF.Tau)));
    }

    /// <summary>
    /// Draws a line on the grass. It is as broad as if it stood upright, or the far side of the circle would be too thin to see.
    /// </summary>
    void Chalk(int pieces, Func<float, Vector3> along)
    {
        for (var i = 0; i < pieces; i++)
        {
            var (ax, ay, size) = camera.Project(along((float)i / pieces));
            var (bx, by, _) = camera.Project(along((i + 1f) / pieces));
            using var piece = new SKPath();
            piece.MoveTo(ax, ay);
            piece.LineTo(bx, by);
            sketch.Stroke(piece, Shade.Of("#E3EEE6"), Math.Max(1, size * .12));
        }
    }

    void Slab(float left, float right, float bottom, float top, float z, SKColor colour) =>
        Fill([new(left, bottom, z), new(right, bottom, z), new(right, top, z), new(left, top, z)], colour);

    void Sheet(float left, float right, float backHeight, float back, float frontHeight, float front, string colour) =>
        Fill(
            [new(left, backHeight, back), new(right, backHeight, back), new(right, frontHeight, front), new(left, frontHeight, front)],
            Shade.Of(colour)
        );

    void Meadow(float left, float right, float far, float near, string colour) => Sheet(left, right, 0, far, 0, near, colour);

    void Fill(ReadOnlySpan<Vector3> corners, SKColor colour)
    {
        using var outline = camera.Outline(corners);
        sketch.Fill(outline, colour);
    }

    double Between(double least, double most) => least + (most - least) * picks.Next();
}
