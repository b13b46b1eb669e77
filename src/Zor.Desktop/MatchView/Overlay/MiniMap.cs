using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>A small map of all players, for pictures that show only a part of the pitch.</summary>
public sealed class MiniMap : Border
{
    private const double PitchLength = 104,
        PitchWidth = 78;

    private readonly Dots dots;

    public MiniMap(WatchedMatch match, bool compact)
    {
        Classes.Add("overScene");
        (Padding, HorizontalAlignment, VerticalAlignment) = (new Thickness(8), HorizontalAlignment.Left, VerticalAlignment.Bottom);
        dots = new Dots(match) { Width = compact ? 220 : 300, Height = compact ? 160 : 218 };
        Child = new Panel
        {
            // The sides stay as they are in the large picture when the layout runs from right to left.
            FlowDirection = FlowDirection.LeftToRight,
            ClipToBounds = true,
            Children =
            {
                new PitchLines
                {
                    Ground = Paint.TurfEdge,
                    LineStrength = .55,
                    LineWidth = 1.5,
                    Arcs = true,
                },
                new Grass(match.Ground?.Mowing ?? 0),
                dots,
            },
        };
    }

    public void Refresh() => dots.InvalidateVisual();

    private static Point At(Size map, float x, float y) => new(map.Width * (x / PitchLength + .5), map.Height * (y / PitchWidth + .5));

    /// <summary>A control of its own, since the grass never changes while the players do.</summary>
    private sealed class Grass(int mowing) : Control
    {
        public override void Render(DrawingContext context)
        {
            using var faint = context.PushOpacity(.06);
            foreach (var part in MowingPattern.Of(mowing))
                context.DrawGeometry(
                    Paint.Chalk,
                    null,
                    new PolylineGeometry(part.Select(corner => At(Bounds.Size, corner.X, -corner.Y)), isFilled: true)
                );
        }
    }

    private sealed class Dots(WatchedMatch match) : Control
    {
        public override void Render(DrawingContext context)
        {
            var shown = match.Shown;
            foreach (var man in shown.Men)
                context.DrawEllipse(
                    match.ShirtOf(man).Fill,
                    new Pen(Paint.Chalk, 1.2),
                    At(Bounds.Size, man.Place.vx, man.Place.vy),
                    5.5,
                    5.5
                );
            context.DrawEllipse(Paint.Chalk, new Pen(Paint.Ink, 1), At(Bounds.Size, shown.Ball.vx, shown.Ball.vy), 3.6, 3.6);
        }
    }
}
