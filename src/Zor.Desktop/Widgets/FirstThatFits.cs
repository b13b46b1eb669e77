using Avalonia;
using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>Shows the first of its children that is narrow enough for its place, or else the last.</summary>
public sealed class FirstThatFits : Panel
{
    public FirstThatFits() => ClipToBounds = true;

    protected override Size MeasureOverride(Size availableSize)
    {
        Control? shown = null;
        foreach (var child in Children)
        {
            // Most rows have room for the first, and hidden ones cost nothing.
            child.IsVisible = shown == null;
            child.Measure(availableSize.WithWidth(double.PositiveInfinity));
            if (shown == null && (child.DesiredSize.Width <= availableSize.Width || child == Children[^1]))
                shown = child;
            else
                child.IsVisible = false;
        }
        shown?.Measure(availableSize);
        return shown?.DesiredSize ?? default;
    }
}
