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
            // The children after the first one that fits are hidden, so measuring them costs nothing. Most rows have room for the first.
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
