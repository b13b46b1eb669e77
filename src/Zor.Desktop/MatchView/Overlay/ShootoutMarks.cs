using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Shapes;
using Avalonia.Layout;
using ME;

namespace Zor.Desktop;

/// <summary>
/// The kicks of a shoot-out, with the home side's on the left: full when scored, hollow when missed, and faint when still to come.
/// </summary>
public sealed class ShootoutMarks : StackPanel
{
    private const int Regular = 5;
    private const double Size = 12;

    private (int Kicks, int Goals) shown = (-1, 0);

    public ShootoutMarks() =>
        (Orientation, Spacing, HorizontalAlignment, IsVisible) = (Orientation.Horizontal, 24, HorizontalAlignment.Center, false);

    /// <param name="kicks">The kicks so far; null outside a shoot-out.</param>
    public void Show(IReadOnlyList<cTimeAndShot>? kicks)
    {
        IsVisible = kicks != null;
        if (kicks == null)
            return;
        var now = (kicks.Count, kicks.Count(kick => kick.goal));
        if (now == shown)
            return;
        shown = now;
        Children.Clear();
        int places = Math.Max(Regular, (kicks.Count + 1) / 2);
        foreach (var side in KEY.teams)
        {
            var row = new StackPanel { Orientation = Orientation.Horizontal, Spacing = 5 };
            row.Children.AddRange(kicks.Where(kick => kick.teamID == side).Select(kick => Mark(kick.goal)));
            while (row.Children.Count < places)
                row.Children.Add(
                    new Ellipse
                    {
                        Width = Size,
                        Height = Size,
                        Stroke = Paint.T3,
                        StrokeThickness = 1,
                        Opacity = .6,
                    }
                );
            Children.Add(row);
        }
    }

    private static Ellipse Mark(bool scored) =>
        new()
        {
            Width = Size,
            Height = Size,
            Fill = scored ? Paint.Pos : null,
            Stroke = scored ? Paint.Pos : Paint.Neg,
            StrokeThickness = 3,
        };
}
