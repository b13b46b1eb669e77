using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Templates;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>A label of one line, or a row of labels and buttons, whose letters get smaller before any of them is cut: other languages need up to half as much room again as English.</summary>
public sealed class Snug : Decorator
{
    /// <summary>Smaller ones would be hard to read, so what is longer still ends in "…".</summary>
    private const double Least = .68;

    /// <summary>How buttons, tabs and lists write words that are nothing but a text.</summary>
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

    /// <summary>Measures a label for a width, and tells how much smaller it must be drawn to stand there.</summary>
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
        // What is taller than its place stands out above and below alike, and is not cut.
        double height = Math.Max(place.Height, label.DesiredSize.Height * scale);
        label.Arrange(new Rect(place.X, place.Center.Y - height / 2, place.Width / scale, height / scale));
    }
}
