using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>
/// Tabs or buttons side by side. If there is not enough room, each gives up the same part of its width, and its text gets smaller.
/// </summary>
public class TightRow : StackPanel
{
    // How often the widths are worked out. Icons don't get narrower, so the others must give up more than their part.
    private const int Rounds = 3;

    /// <summary>How narrow the first one gets before the others do, as a part of its width. It can still be read well.</summary>
    private const double Modest = .85;

    public TightRow() => Orientation = Orientation.Horizontal;

    /// <summary>Whether the last one takes the room that is left over.</summary>
    public bool IsFilled { get; init; }

    /// <summary>Whether the first one makes room for the others before they get smaller too.</summary>
    public bool IsFirstModest { get; init; }

    protected override Size MeasureOverride(Size availableSize)
    {
        var wanted = base.MeasureOverride(availableSize);
        if (IsFirstModest && wanted.Width > availableSize.Width && Children is [var first, ..])
        {
            double whole = first.DesiredSize.Width,
                others = wanted.Width - whole;
            first.Measure(availableSize.WithWidth(Math.Max(whole * Modest, availableSize.Width - others)));
            wanted = wanted.WithWidth(others + first.DesiredSize.Width);
        }
        for (int round = 0; round < Rounds && wanted.Width > availableSize.Width; round++)
        {
            double all = Children.Sum(child => child.DesiredSize.Width),
                part = Math.Max(0, 1 - (wanted.Width - availableSize.Width) / all);
            foreach (var child in Children)
                child.Measure(new Size(child.DesiredSize.Width * part, availableSize.Height));
            wanted = wanted.WithWidth(wanted.Width - all + Children.Sum(child => child.DesiredSize.Width));
        }
        return wanted;
    }

    protected override Size ArrangeOverride(Size finalSize)
    {
        var size = base.ArrangeOverride(finalSize);
        if (IsFilled && Children.LastOrDefault() is { } last)
            last.Arrange(last.Bounds.WithWidth(Math.Max(0, finalSize.Width - last.Bounds.X)));
        return size;
    }
}
