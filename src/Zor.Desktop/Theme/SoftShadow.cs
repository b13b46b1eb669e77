using Avalonia;
using Avalonia.Media;
using Avalonia.Media.Imaging;

namespace Zor.Desktop;

/// <summary>
/// The shadow of a dialog. To blur such a large area takes a processor longer than to draw the dialog, and the toolkit would do so with
/// every frame. So a small picture is blurred once. The corners of the shadow are copied from it, and its middle is stretched for the
/// sides.
/// </summary>
static class SoftShadow
{
    /// <summary>
    /// How far the shadow reaches out, how far inside its edge it still becomes darker, and how far its corners are apart in the picture.
    /// </summary>
    private const double Reach = 96,
        Depth = 104,
        Middle = 8;

    /// <summary>The width of the whole picture, and its pixels for each unit.</summary>
    private const double Whole = 2 * (Reach + Depth) + Middle,
        Fine = .25;

    /// <summary>The corners of a dialog are round and show the shadow below, so it begins this far inside the dialog.</summary>
    private const double Corner = 4;

    private static readonly Lazy<RenderTargetBitmap> picture = new(() =>
    {
        var picture = new RenderTargetBitmap(new PixelSize((int)(Whole * Fine), (int)(Whole * Fine)));
        using var context = picture.CreateDrawingContext();
        using var scale = context.PushTransform(Matrix.CreateScale(Fine, Fine));
        // The toolkit draws no shadow below the box itself, so the box stands far aside. The distance of the shadow from it counts in
        // pixels.
        var (shadow, aside) = (Paint.DialogShadow[0], 10 * Whole);
        (shadow.OffsetX, shadow.OffsetY) = (aside * Fine, 0);
        var box = new Rect(Reach - aside, Reach, 2 * Depth + Middle, 2 * Depth + Middle);
        context.DrawRectangle(null, null, new RoundedRect(box, 10), new BoxShadows(shadow));
        return picture;
    });

    public static void Draw(DrawingContext context, Rect box)
    {
        var (shadow, hidden) = (Paint.DialogShadow[0], box.Deflate(Corner));
        var all = box.Translate(new Vector(shadow.OffsetX, shadow.OffsetY)).Inflate(Reach);
        var (across, down) = (Cuts(all.X, all.Right, hidden.X, hidden.Right), Cuts(all.Y, all.Bottom, hidden.Y, hidden.Bottom));
        // Soft edges would leave lines where two parts meet.
        using var hard = context.PushRenderOptions(new RenderOptions { EdgeMode = EdgeMode.Aliased });
        for (int x = 1; x < across.Count; x++)
        for (int y = 1; y < down.Count; y++)
        {
            var part = new Rect(new Point(across[x - 1].At, down[y - 1].At), new Point(across[x].At, down[y].At));
            if (!hidden.Contains(part.Center))
                context.DrawImage(
                    picture.Value,
                    new Rect(new Point(across[x - 1].From, down[y - 1].From), new Point(across[x].From, down[y].From)),
                    part
                );
        }
    }

    /// <summary>Where the parts of the shadow begin and end in one direction, in the window and in the picture.</summary>
    private static List<(double At, double From)> Cuts(double start, double end, double hidden, double shown)
    {
        double corner = Math.Min(Reach + Depth, (end - start) / 2);
        return
        [
            .. new[] { start, start + corner, end - corner, end, hidden, shown }.Distinct().Order().Select(at => (at, From(at) * Fine)),
        ];

        double From(double at) =>
            at <= start + corner ? at - start
            : at >= end - corner ? Whole - (end - at)
            : corner + (at - start - corner) / (end - start - 2 * corner) * (Whole - 2 * corner);
    }
}
