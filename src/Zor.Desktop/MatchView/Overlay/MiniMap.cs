using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>Where everybody is, for pictures that show only a part of the pitch.</summary>
public sealed class MiniMap : Border
{
    private readonly Dots dots;

    public MiniMap(WatchedMatch match, bool compact)
    {
        Classes.Add("overScene");
        (Padding, HorizontalAlignment, VerticalAlignment) = (new Thickness(8), HorizontalAlignment.Left, VerticalAlignment.Bottom);
        dots = new Dots(match) { Width = compact ? 220 : 300, Height = compact ? 160 : 218 };
        Child = new Panel { ClipToBounds = true, Children = { new PitchLines { Ground = Paint.TurfEdge, Stripes = 10, StripeStrength = .06, LineStrength = .55, LineWidth = 1.5, Arcs = true }, dots } };
    }

    public void Refresh() => dots.InvalidateVisual();

    private sealed class Dots(WatchedMatch match) : Control
    {
        private const double PitchLength = 104, PitchWidth = 78;

        public override void Render(DrawingContext context)
        {
            var shown = match.Shown;
            foreach (var man in shown.Men)
                context.DrawEllipse(match.ShirtOf(man).Fill, new Pen(Paint.Chalk, 1.2), At(man.Place.vx, man.Place.vy), 5.5, 5.5);
            context.DrawEllipse(Paint.Chalk, new Pen(Paint.Ink, 1), At(shown.Ball.vx, shown.Ball.vy), 3.6, 3.6);
        }

        private Point At(float x, float y) => new(Bounds.Width * (x / PitchLength + .5), Bounds.Height * (y / PitchWidth + .5));
    }
}
