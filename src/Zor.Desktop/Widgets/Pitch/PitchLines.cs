using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;
using Avalonia.Skia;
using SkiaSharp;

namespace Zor.Desktop;

/// <summary>A pitch seen from above, the only ornament of the game. It lies behind portraits, matches, tactics and empty lists.</summary>
public class PitchLines : Control
{
    public static readonly StyledProperty<IBrush?> GroundProperty = AvaloniaProperty.Register<PitchLines, IBrush?>(nameof(Ground));

    private const double Corner = 14;

    /// <summary>Pitches that are brighter than this get dark lines, since white ones would glare or disappear.</summary>
    private const double Bright = .5;

    private const double InkStrength = .08;

    /// <summary>The contrast that texts must have to the pitch, including its stripes.</summary>
    private const double Readable = 4.5;

    static PitchLines()
    {
        AffectsRender<PitchLines>(GroundProperty);
        ClipToBoundsProperty.OverrideDefaultValue<PitchLines>(true);
        IsHitTestVisibleProperty.OverrideDefaultValue<PitchLines>(false);
    }

    /// <summary>An upright pitch in a club's colour, for cards that offer something.</summary>
    public static PitchLines OfCard(ClubPaint colours) =>
        new()
        {
            Ground = colours.Fill,
            Upright = true,
            Stripes = 10,
            StripeStrength = .05,
            LineStrength = .28,
            Box = .1,
        };

    public IBrush? Ground
    {
        get => GetValue(GroundProperty);
        set => SetValue(GroundProperty, value);
    }

    /// <summary>
    /// The colour of the right half, if two clubs meet. Both halves then look lit by floodlights, and the centre circle is dark.
    /// </summary>
    public IBrush? AwayGround { get; set; }

    /// <summary>The number of mown stripes. Every other one is a little brighter.</summary>
    public int Stripes { get; set; }

    public double StripeStrength { get; set; } = .035;

    public double LineStrength { get; set; } = .16;

    public double LineWidth { get; set; } = 2;

    /// <summary>The radius of the centre circle; 0 gives it its real proportion.</summary>
    public double Circle { get; set; }

    /// <summary>The depth of the penalty areas, as a part of the length; 0 leaves them out.</summary>
    public double Box { get; set; } = .159;

    /// <summary>Whether the arcs in front of the penalty areas are drawn.</summary>
    public bool Arcs { get; set; }

    /// <summary>Whether the pitch stands upright.</summary>
    public bool Upright { get; set; }

    /// <summary>A pitch in the colour of the user's club.</summary>
    public static PitchLines OfClub() =>
        new()
        {
            Ground = Paint.Club,
            Stripes = 8,
            StripeStrength = .05,
            LineStrength = .2,
        };

    /// <summary>A green pitch, on which moments of a match are shown.</summary>
    public static PitchLines Board() =>
        new()
        {
            Ground = Paint.LitTurf,
            Stripes = 12,
            StripeStrength = .05,
            LineStrength = .45,
            Arcs = true,
        };

    public override void Render(DrawingContext context)
    {
        var (length, width) = Upright ? (Bounds.Height, Bounds.Width) : (Bounds.Width, Bounds.Height);
        if (AwayGround == null)
        {
            context.FillRectangle(Ground ?? Paint.None, new Rect(Bounds.Size));
        }
        else
        {
            var half = new Rect(0, 0, Bounds.Width / 2, Bounds.Height);
            DrawLit(context, Ground, half);
            DrawLit(context, AwayGround, half.Translate(new Vector(half.Width, 0)));
        }
        using var turn = context.PushTransform(Upright ? new Matrix(0, 1, -1, 0, width, 0) : Matrix.Identity);
        if (AwayGround == null)
        {
            DrawMarkings(context, length, width, Ground);
        }
        else
        {
            using (context.PushClip(new Rect(0, 0, length / 2, width)))
                DrawMarkings(context, length, width, Ground);
            using (context.PushClip(new Rect(length / 2, 0, length / 2, width)))
                DrawMarkings(context, length, width, AwayGround);
        }
    }

    /// <summary>
    /// Draws one half as if lit by floodlights. That makes it darker at the bottom, so it is only done where texts are light.
    /// </summary>
    private static void DrawLit(DrawingContext context, IBrush? ground, Rect half)
    {
        context.FillRectangle(ground ?? Paint.None, half);
        if (ColourOf(ground) is { } colour && Shade.InkOn(colour) == Shade.Chalk)
            context.FillRectangle(Paint.Light, half);
    }

    private static SKColor? ColourOf(IBrush? ground) => ground is ISolidColorBrush { Color.A: 255 } solid ? solid.Color.ToSKColor() : null;

    private void DrawMarkings(DrawingContext context, double length, double width, IBrush? ground)
    {
        var colour = ColourOf(ground) ?? Shade.Panel;
        bool inInk = Shade.Luminance(colour) > Bright,
            isTooNear = Shade.InkOn(colour) == Shade.Chalk && Shade.Contrast(Shade.Chalk, Shade.Lighter(colour, StripeStrength)) < Readable;
        var stripe =
            inInk || isTooNear
                ? new SolidColorBrush(Paint.Ink.Color, InkStrength / 2)
                : new SolidColorBrush(Paint.FormText.Color, StripeStrength);
        for (int i = 0; i < Stripes; i += 2)
            context.FillRectangle(stripe, new Rect(i * length / Stripes, 0, length / Stripes, width));
        var pen = new Pen(
            inInk ? new SolidColorBrush(Paint.Ink.Color, InkStrength) : new SolidColorBrush(Paint.Chalk.Color, LineStrength),
            LineWidth
        );
        double radius = Circle > 0 ? Circle : width * .135;
        context.DrawLine(pen, new Point(length / 2, 0), new Point(length / 2, width));
        context.DrawEllipse(AwayGround == null ? null : Paint.Panel, pen, new Point(length / 2, width / 2), radius, radius);
        if (Box > 0)
        {
            DrawBoxes(context, pen, length, width, length * Box, width * .593);
            DrawBoxes(context, pen, length, width, length * .053, width * .269);
        }
        foreach (var corner in (ReadOnlySpan<Point>)[new(0, 0), new(length, 0), new(0, width), new(length, width)])
            context.DrawEllipse(null, pen, corner, Corner, Corner);
        if (!Arcs)
            return;
        using (context.PushClip(new Rect(length * Box, 0, length * (1 - 2 * Box), width)))
        {
            double spot = length * Box - radius * .69;
            context.DrawEllipse(null, pen, new Point(spot, width / 2), radius, radius);
            context.DrawEllipse(null, pen, new Point(length - spot, width / 2), radius, radius);
        }
    }

    private static void DrawBoxes(DrawingContext context, Pen pen, double length, double width, double deep, double wide)
    {
        context.DrawRectangle(null, pen, new Rect(-10, (width - wide) / 2, deep + 10, wide));
        context.DrawRectangle(null, pen, new Rect(length - deep, (width - wide) / 2, deep + 10, wide));
    }
}
