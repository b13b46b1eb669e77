using System.Globalization;
using SkiaSharp;

namespace Zor.Desktop;

/// <summary>The badge of a club: designed from its id, name, colours and shirt, or drawn as a given design says.</summary>
public sealed record BadgeRecipe(ClubLook Club, BadgeDesign? Design = null) : PictureRecipe
{
    // In smaller badges, letters and rings are left out, since they would only look like dirt.
    private const float SmallSize = 30;

    private const float Wide = 100,
        High = 116;

    private static readonly SKColor Yellow = Shade.Of("#F2C230");

    internal override bool IsWaiting => Club.Photo?.IsWaiting == true;

    public override void Draw(SKCanvas canvas, float width, float height)
    {
        var sketch = new Sketch(canvas);
        using var box = sketch.Fit(-4, -2, 108, 120, width, height);
        Draw(sketch, Math.Min(width, height) < SmallSize);
    }

    /// <summary>Draws the badge in a box of its own.</summary>
    internal void Draw(Sketch sketch, bool small = false)
    {
        if ((Design ?? Club.Own?.Badge) == null && DrawPhoto(sketch.Canvas))
            return;
        var design = Design ?? Club.Own?.Badge ?? BadgeDesigner.Design(Club);
        SKColor ground = Shade.Of(design.Colours?.First ?? Club.Colour1),
            second = Shade.Of(design.Colours?.Second ?? Club.Colour2);
        if (design.Swapped)
            (ground, second) = (second, ground);
        if (design.Colours == null && Shade.Distance(ground, second) < 70)
            second = Shade.InkOn(ground);
        var rim =
            design.RimColour is { } given ? Shade.Of(given)
            : Shade.Contrast(second, Shade.Panel) > 2.2 ? second
            : Shade.Chalk;
        var motif = design.MotifColour is { } own ? Shade.Of(own) : MotifColour(design.Field, ground, second);
        var outline = Outline(design.Shape);
        var ringed = design.Shape == BadgeShape.Circle && !small;
        // A darker shade of white or yellow would look dirty as a ring, so a bright badge gets a ring in its second colour.
        var bright = Shade.Luminance(ground) > .4 && Shade.Contrast(ground, second) > 2;
        var ring =
            design.RingColour is { } wished ? Shade.Of(wished)
            : bright ? second
            : Shade.Darker(ground, .35);
        if (ringed && ring == rim)
            rim = ground;

        sketch.Fill(outline, rim);
        if (!small)
            sketch.Stroke(outline, Shade.Darker(rim, .55), 1.5);

        var inner = small ? .9 : .92;
        using var inset = sketch.Place(50 - 50 * inner, 58 - 58 * inner, inner);
        using var inside = sketch.Clip(outline);
        sketch.Fill(outline, ground);
        sketch.Fill(IsBanded(design) ? "M0 60h100v20H0z" : Pattern(design.Field), second);
        // If edge and background are almost the same colour, a line holds the badge together.
        if (!ringed && Shade.Distance(rim, ground) < 40)
            sketch.Stroke(outline, second, small ? 9 : 6);
        if (ringed)
            DrawRing(sketch, design, ring, rim);
        if (IsBanded(design) && !small)
            sketch.Centred(Wording(design), 50, 74.5, 13, 900, Shade.Of(design.Lettering!.Value.Colour), widest: 66);
        else if (design.Field == BadgeField.Chief && !small)
        {
            sketch.Centred(
                Wording(design),
                50,
                design.Shape == BadgeShape.Sheriff ? 31 : 27,
                14,
                900,
                design.Lettering is { } written ? Shade.Of(written.Colour)
                    : Shade.Contrast(ground, second) >= 3 ? ground
                    : Shade.InkOn(second),
                widest: 72
            );
        }
        DrawMotif(sketch, design, motif, ground, ringed, small);
        if (!small)
            sketch.Fill("M-10 -10H50V130H-10Z", SKColors.White, .07);
    }

    /// <summary>Draws the badge from a file, with a light edge, since it may lie on a banner of its own colour.</summary>
    private bool DrawPhoto(SKCanvas canvas)
    {
        if (Club.Photo == null)
            return false;
        using var edge = SKImageFilter.CreateDropShadow(0, 0, 1, 1, SKColors.White);
        using var paint = new SKPaint { ImageFilter = edge };
        canvas.SaveLayer(paint);
        bool isDrawn = Club.Photo.TryDraw(canvas, Wide, High);
        canvas.Restore();
        return isDrawn;
    }

    /// <summary>Whether the name stands on a band, because the badge is a diamond, which has no room for it at the top.</summary>
    private static bool IsBanded(BadgeDesign design) =>
        design is { Shape: BadgeShape.Diamond, Field: BadgeField.Chief, Lettering: not null };

    private void DrawRing(Sketch sketch, BadgeDesign design, SKColor ring, SKColor rim)
    {
        sketch.Ring(50, 58, 42, ring, 17);
        sketch.Ring(50, 58, 33.5, rim, 2);
        var ink = design.Lettering is { } written ? Shade.Of(written.Colour) : Shade.InkOn(ring);
        sketch.OnCircle(Wording(design), 50, 58, 38, 10.5, 800, ink, 1, widest: 118);
        if (design.Year > 0)
            sketch.OnCircle(design.Year.ToString(CultureInfo.InvariantCulture), 50, 58, 45, 8.5, 800, ink, 2, atBottom: true);
    }

    private static void DrawMotif(Sketch sketch, BadgeDesign design, SKColor colour, SKColor ground, bool ringed, bool small)
    {
        var size =
            IsBanded(design) ? 34
            : design.Shape == BadgeShape.Diamond ? 46
            : design.Field == BadgeField.Chief ? 51
            : ringed ? 47
            : 58;
        if (small)
            size = size * 8 / 7;
        var middle =
            IsBanded(design) ? 37
            : design.Field == BadgeField.Chief ? 70
            : design.Shape == BadgeShape.Diamond ? 58
            : design.Shape == BadgeShape.Pointed ? 48
            : 56;
        if (design.Letters is { } letters)
        {
            sketch.Centred(letters, 50, middle + 12, letters.Length > 2 ? 28 : 36, 900, colour);
            return;
        }
        var motif = Motifs.Outline(design.Motif);
        var bounds = motif.TightBounds;
        var scale = size / Math.Max(bounds.Width, bounds.Height);
        using var place = sketch.Place(50 - bounds.MidX * scale, middle - bounds.MidY * scale, scale);
        if (design.Field != BadgeField.Plain)
            sketch.Stroke(motif, ground, 4 / scale);
        sketch.Fill(motif, colour);
    }

    // The colour of the figure. On a background of two colours, it needs a third that stands out from both.
    private static SKColor MotifColour(BadgeField field, SKColor ground, SKColor second)
    {
        double Least(SKColor colour) => Math.Min(Shade.Contrast(colour, ground), Shade.Contrast(colour, second));
        if (field is not (BadgeField.Plain or BadgeField.Chief))
        {
            var best = ((SKColor[])[Shade.Chalk, Shade.Ink, Yellow]).MaxBy(Least);
            if (Least(best) >= 1.8)
                return best;
        }
        return Shade.Contrast(second, ground) > 2.6 ? second : Shade.InkOn(ground);
    }

    // The text on the badge. A short first word such as "St" or "FC" says too little on its own, so the next word follows.
    private string Wording(BadgeDesign design)
    {
        if (design.Lettering is { } written)
            return written.Text.ToUpperInvariant();
        string[] words = Club.Name.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        string text =
            Club.ShortName != "" ? Club.ShortName
            : words.Length > 1 && words[0].Length < 4 ? words[0] + " " + words[1]
            : words.FirstOrDefault("");
        return text.ToUpperInvariant();
    }

    private static string Outline(BadgeShape shape) =>
        shape switch
        {
            BadgeShape.Shield => "M8 10Q50 2 92 10V56C92 84 70 104 50 114C30 104 8 84 8 56Z",
            BadgeShape.Pointed => "M10 8H90V58L50 114L10 58Z",
            BadgeShape.Squared => "M10 6H90V84Q90 94 80 96L50 112L20 96Q10 94 10 84Z",
            BadgeShape.Sheriff => "M50 3L64 14L88 10V34Q96 48 90 64Q82 96 50 115Q18 96 10 64Q4 48 12 34V10L36 14Z",
            BadgeShape.Diamond => "M50 2L96 58L50 114L4 58Z",
            _ => "M50 8A50 50 0 0 1 50 108A50 50 0 0 1 50 8Z",
        };

    private static string Pattern(BadgeField field) =>
        field switch
        {
            BadgeField.Halves => "M50 0h60v120H50z",
            BadgeField.Stripes => "M16 0h12v120H16zM44 0h12v120H44zM72 0h12v120H72z",
            BadgeField.Hoops => "M0 22h100v14H0zM0 50h100v14H0zM0 78h100v14H0z",
            BadgeField.Sash => "M-6 18L18 -4L108 92L84 116Z",
            BadgeField.Chevron => "M-4 92L50 46L104 92V116L50 70L-4 116Z",
            BadgeField.Quarters => "M50 0h60v58H50zM0 58h50v62H0z",
            BadgeField.Chief => "M0 0h100v36H0z",
            BadgeField.Saltire => "M-4 8L6 -2L104 106L94 118ZM104 8L94 -2L-4 106L6 118Z",
            BadgeField.Pile => "M14 0H86L50 104Z",
            _ => "",
        };
}
