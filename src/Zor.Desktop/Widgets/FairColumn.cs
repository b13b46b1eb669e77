using Avalonia;
using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>A column of panels, each as high as its content. If there is not enough room, the longest lists have to be scrolled.</summary>
public sealed class FairColumn : Panel
{
    private double[] wanted = [];

    public double Gap { get; init; }

    /// <summary>
    /// How much the first panel, which is a picture, can grow if there is room left over, as a part of its height. The last list gets the
    /// rest.
    /// </summary>
    public double Growth { get; init; }

    protected override Size MeasureOverride(Size availableSize)
    {
        foreach (var panel in Children)
            panel.Measure(availableSize.WithHeight(double.PositiveInfinity));
        wanted = [.. Children.Select(panel => panel.DesiredSize.Height)];
        double all = wanted.Sum() + Gap * (wanted.Length - 1),
            height = double.IsFinite(availableSize.Height) ? availableSize.Height : all;
        foreach (var (panel, share) in Children.Zip(Shares(height)))
            panel.Measure(availableSize.WithHeight(share));
        return new Size(Children.Max(panel => panel.DesiredSize.Width), height);
    }

    protected override Size ArrangeOverride(Size finalSize)
    {
        double top = 0;
        foreach (var (panel, share) in Children.Zip(Shares(finalSize.Height)))
        {
            panel.Arrange(new Rect(0, top, finalSize.Width, share));
            top += share + Gap;
        }
        return finalSize;
    }

    private double[] Shares(double height)
    {
        double[] shares = [.. wanted];
        double left = height - Gap * (shares.Length - 1) - shares.Sum();
        if (left >= 0)
        {
            double more = Math.Min(left, shares[0] * Growth);
            shares[0] += more;
            shares[^1] += left - more;
            return shares;
        }
        // The first panel can't be scrolled, so it gets all that it needs. The others share the rest, and a panel that needs less than its
        // share leaves some for the next.
        left += shares.Skip(1).Sum();
        int open = shares.Length - 1;
        foreach (int list in Enumerable.Range(1, open).OrderBy(list => wanted[list]))
        {
            shares[list] = Math.Clamp(left / open--, 0, wanted[list]);
            left -= shares[list];
        }
        return shares;
    }
}
