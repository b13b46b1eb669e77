using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>A list of good and bad points, each a sentence with a sign in front of it.</summary>
public sealed class PointList : StackPanel
{
    public PointList(IEnumerable<(bool IsGood, string Text)> points, bool compact)
    {
        Spacing = compact ? 6 : 12;
        Children.AddRange(
            points.Select(point => new DockPanel
            {
                HorizontalSpacing = 10,
                Children =
                {
                    new GameIcon
                    {
                        Icon = point.IsGood ? "PlusCircleOutline" : "MinusCircleOutline",
                        Size = 18,
                        Foreground = point.IsGood ? Paint.Pos : Paint.Neg,
                        VerticalAlignment = VerticalAlignment.Top,
                    },
                    new TextBlock { Classes = { compact ? "small" : "t2", "wrap" }, Text = point.Text },
                },
            })
        );
    }
}
