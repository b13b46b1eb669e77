using Avalonia;
using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>
/// Lines of text in a place of a fixed height. If they need more, all of them get smaller, since some scripts have taller letters.
/// </summary>
public sealed class SnugBlock : Decorator
{
    private const double Step = .04;

    private double scale = 1;

    protected override Size MeasureOverride(Size availableSize)
    {
        if (Child is not { } lines)
            return default;
        scale = 1;
        lines.Measure(availableSize.WithHeight(double.PositiveInfinity));
        while (lines.DesiredSize.Height * scale > availableSize.Height && scale > Snug.Least)
        {
            scale -= Step;
            lines.Measure(new Size(availableSize.Width / scale, double.PositiveInfinity));
        }
        lines.Measure(availableSize / scale);
        return lines.DesiredSize * scale;
    }

    protected override Size ArrangeOverride(Size finalSize)
    {
        if (Child is { } lines)
            Snug.Place(lines, new Rect(finalSize), scale);
        return finalSize;
    }
}
