using Avalonia;
using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>Shows the first of its children that is narrow enough for its place, or else the last.</summary>
public sealed class FirstThatFits : Panel
{
    public Control? Shown { get; private set; }

    public FirstThatFits() => ClipToBounds = true;

    protected override Size MeasureOverride(Size availableSize)
    {
        foreach (var child in Children)
            child.Measure(availableSize.WithWidth(double.PositiveInfinity));
        Shown = Children.FirstOrDefault(child => child.DesiredSize.Width <= availableSize.Width) ?? Children[^1];
        Shown.Measure(availableSize);
        return Shown.DesiredSize;
    }

    protected override Size ArrangeOverride(Size finalSize)
    {
        foreach (var child in Children)
            child.Arrange(new Rect(child == Shown ? default : new Point(0, finalSize.Height), finalSize));
        return finalSize;
    }
}
