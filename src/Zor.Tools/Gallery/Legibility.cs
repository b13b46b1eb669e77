using System.Runtime.InteropServices;
using Avalonia;
using Avalonia.Controls;
using Avalonia.Data;
using Avalonia.Media;
using Avalonia.Media.Imaging;
using Avalonia.Platform;
using Avalonia.Skia;
using Avalonia.VisualTree;
using SkiaSharp;
using Zor.Desktop;

namespace Zor.Tools;

/// <summary>
/// Measures the contrast of texts and of the most important button. The page is drawn a second time without texts, which shows the
/// background of each letter.
/// </summary>
public sealed class Legibility(Findings findings)
{
    /// <summary>The least contrast of normal texts, and of large ones.</summary>
    private const double Least = 4.5,
        LeastLarge = 3;

    /// <summary>The contrast may be lower by this much, since colours are rounded to whole numbers.</summary>
    private const double Rounding = .08;

    /// <summary>The share of a text that may have too little contrast, for example where it crosses a line of the pitch.</summary>
    private const double Crossing = .25;

    /// <summary>A text with fewer visible pixels is covered by something else, and is not checked.</summary>
    private const int FewestPoints = 24;

    /// <summary>A control that is dimmed by this much or more is disabled, and is not checked.</summary>
    private const double SwitchedOff = .5;

    private const double Large = 24,
        LargeWhenBold = 18.5;

    /// <param name="drawAgain">Takes another picture of the page.</param>
    public void Look(Window window, WriteableBitmap page, Func<WriteableBitmap?> drawAgain)
    {
        // Only the dialog on top or an open explanation is checked, since everything behind it is dimmed on purpose.
        Visual front =
            (window.Content as Stage)?.Modals.Children.LastOrDefault(modal => modal.IsVisible)
            ?? window.GetVisualDescendants().OfType<InfoTooltipDisplay>().LastOrDefault(explanation => explanation.IsEffectivelyVisible)
            ?? (Visual)window;
        var shown = front.GetVisualDescendants().OfType<Control>().Where(control => control.IsEffectivelyVisible).ToList();
        var texts = shown.OfType<TextBlock>().ToList();
        // Values set with the priority of animations are temporary. Removing them restores the old ones.
        var hidden = texts.ConvertAll(text => text.SetValue(Visual.OpacityProperty, 0, BindingPriority.Animation));
        var bare = drawAgain();
        hidden.ForEach(value => value?.Dispose());
        if (bare == null)
            return;
        using var letters = new Points(page);
        using var ground = new Points(bare);
        var places = texts.ConvertAll(text => PlaceOf(text, Inspector.Letters(text), window, letters.Size));
        foreach (var (i, text) in texts.Index())
        {
            if (text.IsEffectivelyEnabled && places[i] is { } place)
                Read(
                    text,
                    place,
                    places.OfType<PixelRect>().Where(other => other != place && other.Intersects(place)).ToList(),
                    letters,
                    ground
                );
        }
        foreach (var button in shown.OfType<Button>().Where(button => button.IsEffectivelyEnabled && button.Classes.Contains("primary")))
            Find(button, window, ground);
    }

    /// <param name="others">The places of other texts, whose letters must not be counted.</param>
    private void Read(TextBlock text, PixelRect place, List<PixelRect> others, Points letters, Points ground)
    {
        double dimmed = text.GetVisualAncestors().Aggregate(1.0, (all, part) => all * part.Opacity * (part.OpacityMask?.Opacity ?? 1));
        if (text.Foreground is not ISolidColorBrush brush || dimmed <= SwitchedOff || IsBehindAnother(text))
            return;
        double strength = brush.Color.A / 255.0 * brush.Opacity * text.Opacity * dimmed;
        var colour = brush.Color.ToSKColor();
        // Some texts have their own background, which disappears with them.
        SKColor? own = ((text as FormMark)?.Ground ?? text.Background) is ISolidColorBrush { Color.A: 255 } plate
            ? plate.Color.ToSKColor()
            : null;
        var behind = new Dictionary<SKColor, int>();
        for (int y = place.Y; y < place.Bottom; y++)
        for (int x = place.X; x < place.Right; x++)
            if (letters[x, y] != ground[x, y] && !IsIn(others, new PixelPoint(x, y)))
                CollectionsMarshal.GetValueRefOrAddDefault(behind, own ?? ground[x, y], out _)++;
        double bound = text.FontSize >= Large || text.FontSize >= LargeWhenBold && text.FontWeight >= FontWeight.Bold ? LeastLarge : Least;
        int all = behind.Values.Sum(),
            faint = behind.Where(point => ContrastOn(point.Key) < bound - Rounding).Sum(point => point.Value);
        string? words = text.Inlines is { Count: > 0 } inlines ? inlines.Text : text.Text;
        if (all < FewestPoints || faint <= all * Crossing)
            return;
        var usual = behind.Where(point => ContrastOn(point.Key) < bound - Rounding).MaxBy(point => point.Value).Key;
        findings.Add($"hard to read at {ContrastOn(usual):0.0}:1 on {Name(usual)}: \"{words}\"");

        double ContrastOn(SKColor under) => Shade.Contrast(Shade.Mix(under, colour, strength), under);
    }

    // This is a method of its own because a lambda inside the loop would allocate memory for every pixel.
    private static bool IsIn(List<PixelRect> places, PixelPoint point) => places.Exists(place => place.Contains(point));

    /// <summary>Whether a text on a pitch is covered by another player. Players keep their positions, so this can happen.</summary>
    private static bool IsBehindAnother(TextBlock text) =>
        text.GetSelfAndVisualAncestors().OfType<Control>().FirstOrDefault(part => part.Parent is Canvas) is { Parent: Canvas pitch } man
        && pitch
            .Children.OrderBy(other => other.ZIndex)
            .SkipWhile(other => other != man)
            .Skip(1)
            .Any(other => other.Bounds.Intersects(man.Bounds));

    /// <summary>Checks that the main button stands out from whatever is around it.</summary>
    private void Find(Button button, Window window, Points ground)
    {
        const int apart = 3;
        if (
            button.Background is not ISolidColorBrush { Color.A: 255 } face
            || PlaceOf(button, new Rect(button.Bounds.Size), window, ground.Size) is not { } place
        )
            return;
        var strip = button.BorderThickness;
        place = new PixelRect(
            place.X + (int)(button.FlowDirection == FlowDirection.RightToLeft ? strip.Right : strip.Left),
            place.Y + (int)strip.Top,
            place.Width - (int)(strip.Left + strip.Right),
            place.Height - (int)(strip.Top + strip.Bottom)
        );
        // If the button's colour is not found here, something else covers it.
        if (Shade.Distance(ground[place.X + place.Width / 2, place.Y + apart], face.Color.ToSKColor()) > apart)
            return;
        var around = new List<SKColor>();
        for (int x = place.X; x < place.Right; x++)
            around.AddRange([.. At(x, place.Y - apart), .. At(x, place.Bottom + apart - 1)]);
        for (int y = place.Y; y < place.Bottom; y++)
            around.AddRange([.. At(place.X - apart, y), .. At(place.Right + apart - 1, y)]);
        var alike = around.FindAll(colour => Shade.Contrast(colour, face.Color.ToSKColor()) < LeastLarge - Rounding);
        if (alike.Count > around.Count * Crossing)
            findings.Add($"the next step is hard to see on {Name(alike[alike.Count / 2])}: {Node.GetId(button) ?? button.Content}");

        SKColor[] At(int x, int y) => x < 0 || y < 0 || x >= ground.Size.Width || y >= ground.Size.Height ? [] : [ground[x, y]];
    }

    private static PixelRect? PlaceOf(Control control, Rect part, Window window, PixelSize size)
    {
        if (control.TransformToVisual(window) is not { } toWindow)
            return null;
        var place = PixelRect.FromRect(part.TransformToAABB(toWindow), 1).Intersect(new PixelRect(size));
        return place is { Width: > 6, Height: > 6 } ? place : null;
    }

    private static string Name(SKColor colour) => $"#{colour.Red:X2}{colour.Green:X2}{colour.Blue:X2}";

    /// <summary>Gives direct access to the pixels of a picture.</summary>
    private sealed unsafe class Points : IDisposable
    {
        private readonly ILockedFramebuffer pixels;
        private readonly uint* first;
        private readonly int row;
        private readonly bool isBlueFirst;

        public Points(WriteableBitmap picture)
        {
            pixels = picture.Lock();
            // Asking the picture for each pixel would call native code every time, which is slow.
            first = (uint*)pixels.Address;
            (row, Size) = (pixels.RowBytes / sizeof(uint), pixels.Size);
            isBlueFirst = picture.Format == PixelFormat.Bgra8888;
        }

        public PixelSize Size { get; }

        public SKColor this[int x, int y]
        {
            get
            {
                uint value = first[y * row + x];
                return isBlueFirst ? new SKColor(value | 0xFF000000) : new SKColor((byte)value, (byte)(value >> 8), (byte)(value >> 16));
            }
        }

        public void Dispose() => pixels.Dispose();
    }
}
