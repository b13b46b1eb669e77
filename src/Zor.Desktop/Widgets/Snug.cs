using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Templates;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>
/// A label of one line, or a row of labels and buttons. If there is not enough room, its letters get smaller before any of them is cut off.
/// Other languages need up to half as much room again as English.
/// </summary>
public sealed class Snug : Decorator
{
    /// <summary>
    /// How small letters can get, as a part of their size. Smaller ones would be hard to read, so longer texts end in "…".
    /// </summary>
    internal const double Least = .68;

    /// <summary>The way in which buttons, tabs and lists write their texts.</summary>
    public static readonly FuncDataTemplate<string> Words = new(
        (text, _) =>
            new Snug
            {
                Child = new TextBlock { Text = text, TextTrimming = TextTrimming.CharacterEllipsis },
            }
    );

    private double scale = 1;

    protected override Size MeasureOverride(Size availableSize)
    {
        if (Child is not { } label)
            return default;
        if (label is TextBlock { TextWrapping: not TextWrapping.NoWrap })
            return base.MeasureOverride(availableSize);
        scale = Fit(label, availableSize.Width);
        return label.DesiredSize * scale;
    }

    protected override Size ArrangeOverride(Size finalSize)
    {
        if (Child is not { } label)
            return finalSize;
        Place(label, new Rect(finalSize), scale);
        return finalSize;
    }

    /// <summary>Measures a label for a width. Returns the scale at which it must be drawn to fit.</summary>
    public static double Fit(Control label, double width)
    {
        label.Measure(Size.Infinity);
        double scale = Math.Clamp(width / Math.Max(1, label.DesiredSize.Width), Least, 1);
        if (label.DesiredSize.Width * scale > width)
            label.Measure(new Size(width / scale, double.PositiveInfinity));
        return scale;
    }

    public static void Place(Control label, Rect place, double scale)
    {
        label.RenderTransformOrigin = RelativePoint.TopLeft;
        label.RenderTransform = scale < 1 ? new ScaleTransform(scale, scale) : null;
        // A label that is higher than its place reaches out of it equally at the top and the bottom, and is not cut off.
        double height = Math.Max(place.Height, label.DesiredSize.Height * scale);
        label.Arrange(new Rect(place.X, place.Center.Y - height / 2, place.Width / scale, height / scale));
    }
}
