using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>The way to an aim as a flight of stairs: the club's badge stands on the step that it has reached, and what the board wants is in gold.</summary>
public sealed class Stairs : Panel
{
    private const double Lowest = .14,
        LeastBadge = 24,
        MostBadge = 64,
        Above = 6;

    private readonly AimSteps way;
    private readonly List<Border> steps;
    private readonly List<Snug> names;
    private readonly Snug goal;
    private readonly Picture badge;

    /// <summary>Stands on the top step when the board wants nothing less.</summary>
    private readonly GameIcon cup = new() { Icon = "Trophy", Foreground = Paint.ClubGold };

    public Stairs(AimSteps way, PictureRecipe badge)
    {
        this.way = way;
        steps = Enumerable
            .Range(1, way.Count)
            .Select(step => new Border
            {
                CornerRadius = new CornerRadius(3, 3, 0, 0),
                // Steps that the board wants are only outlined until the club has reached them.
                BorderBrush = Paint.ClubGold,
                BorderThickness = new Thickness(step >= way.Goal && step > way.Reached ? 2 : 0),
                Background =
                    step > way.Reached ? (step >= way.Goal ? Paint.Hollow : Paint.Field)
                    : step >= way.Goal ? Paint.ClubGold
                    : Paint.ClubLine,
                // Steps beyond the goal are fainter once the goal is reached.
                Opacity = step > Math.Max(way.Reached, way.Goal) && way.Reached >= way.Goal ? .55 : 1,
            })
            .ToList();
        names = way.Names.Select(name => Pose.Label(name, "caption")).ToList();
        goal = Pose.Label(way.GoalName, "caption");
        // The first and the last step have their names already.
        goal.IsVisible = way.Goal > 1 && way.Goal < way.Count;
        this.badge = new Picture(badge, MostBadge) { IsVisible = way.Reached > 0 };
        cup.IsVisible = way.Goal == way.Count && way.Reached < way.Count;
        Children.AddRange([.. steps, .. names, goal, this.badge, cup]);
    }

    private bool NamesAll => names.Count == steps.Count;

    protected override Size MeasureOverride(Size availableSize)
    {
        double wide = double.IsFinite(availableSize.Width) ? availableSize.Width : 300;
        foreach (var name in names)
            name.Measure(new Size(wide / names.Count - Above, double.PositiveInfinity));
        goal.Measure(Size.Infinity);
        badge.Measure(Size.Infinity);
        cup.Measure(Size.Infinity);
        return new Size(0, MostBadge);
    }

    protected override Size ArrangeOverride(Size finalSize)
    {
        double below = names.Max(name => name.DesiredSize.Height) + Above,
            side = Math.Clamp(finalSize.Height * .3, LeastBadge, MostBadge),
            most = Math.Max(0, finalSize.Height - below - side - Above),
            gap = steps.Count > 10 ? 3 : Above,
            wide = (finalSize.Width - gap * (steps.Count - 1)) / steps.Count,
            ground = finalSize.Height - below;
        for (int step = 0; step < steps.Count; step++)
        {
            double left = step * (wide + gap),
                high = most * (Lowest + (1 - Lowest) * step / (steps.Count - 1));
            steps[step].Arrange(new Rect(left, ground - high, wide, high));
            if (step == way.Reached - 1)
            {
                double start = Math.Clamp(left + (wide - side) / 2, 0, finalSize.Width - side);
                // The badge may reach over narrow steps beside its own. They are higher, so it is raised above them.
                double foot = ground - most * (Lowest + (1 - Lowest) * HighestUnder(start + side) / (steps.Count - 1));
                badge.Arrange(new Rect(start, foot - side - Above / 2, side, side));
            }
        }
        var top = steps[^1].Bounds;
        cup.Size = side * .8;
        cup.Arrange(new Rect(top.Center.X - side * .4, top.Y - side * .8 - Above / 2, side * .8, side * .8));
        for (int i = 0; i < names.Count; i++)
        {
            var size = names[i].DesiredSize;
            double left =
                NamesAll ? i * (wide + gap) + (wide - size.Width) / 2
                : i == 0 ? 0
                : finalSize.Width - size.Width;
            names[i].Arrange(new Rect(left, ground + Above, size.Width, size.Height));
        }
        // The goal's name stands below its step, and is hidden when it would touch the other names.
        var first = new Rect(
            (way.Goal - 1) * (wide + gap) + (wide - goal.DesiredSize.Width) / 2,
            ground + Above,
            goal.DesiredSize.Width,
            goal.DesiredSize.Height
        );
        goal.Arrange(first);
        goal.Opacity = names.Exists(name => name.Bounds.Inflate(Above).Intersects(first)) ? 0 : 1;
        return finalSize;

        int HighestUnder(double end) => Math.Min(steps.Count - 1, (int)((end - 1) / (wide + gap)));
    }
}
