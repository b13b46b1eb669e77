using Avalonia;
using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>Shares its height evenly among as many of its lines as it has room for. The others are not shown.</summary>
public sealed class FittingLines : Panel
{
    public FittingLines() => ClipToBounds = true;

    private double LineHeight => Children.Select(line => line.DesiredSize.Height).DefaultIfEmpty().Max();

    protected override Size MeasureOverride(Size availableSize)
    {
        foreach (var line in Children)
            line.Measure(availableSize.WithHeight(double.PositiveInfinity));
        return new Size(0, LineHeight);
    }

    protected override Size ArrangeOverride(Size finalSize)
    {
        int shown = Math.Clamp((int)(finalSize.Height / Math.Max(1, LineHeight)), 1, Math.Max(1, Children.Count));
        double height = Math.Max(finalSize.Height / shown, LineHeight);
        foreach (var (place, line) in Children.Index())
            line.Arrange(new Rect(0, (place < shown ? place : Children.Count) * height, finalSize.Width, height));
        return finalSize;
    }
}
