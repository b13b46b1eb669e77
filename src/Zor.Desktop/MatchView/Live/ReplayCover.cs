using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;
using Avalonia.Skia;

namespace Zor.Desktop;

/// <summary>Says that a replay is shown, and sweeps the colours of both clubs over the picture whenever it jumps in time.</summary>
public sealed class ReplayCover : Panel
{
    private readonly Sweep sweep;
    private readonly Border sign;

    public ReplayCover(ClubLook home, ClubLook away, (ClubPaint Home, ClubPaint Away) colours)
    {
        IsHitTestVisible = false;
        ClipToBounds = true;
        sweep = new Sweep(colours, Pose.Row(60, new Picture(home.Badge, 160), new Picture(away.Badge, 160)));
        sign = new Border
        {
            Classes = { "overScene" },
            Padding = new Thickness(14, 8),
            Margin = new Thickness(24, 30),
            // In the other corner stands the button that skips to the end of the match.
            HorizontalAlignment = HorizontalAlignment.Right,
            VerticalAlignment = VerticalAlignment.Top,
            IsVisible = false,
            Child = Pose.Row(
                8,
                new GameIcon { Icon = "MovieOpenPlayOutline", Size = 20 },
                Pose.Text(Translation.GetText("match-replay"), "sub")
            ),
        };
        Children.AddRange([sign, sweep]);
    }

    public bool IsReplay
    {
        get => sign.IsVisible;
        set => sign.IsVisible = value;
    }

    public void Wipe() => sweep.Start();

    // The sweep: two bands of colour from both sides, with both badges between them.
    private sealed class Sweep : Decorator
    {
        private const double Seconds = 1.1,
            Slant = 260,
            Edge = 60,
            Glaring = .4;

        private readonly (ClubPaint Home, ClubPaint Away) colours;
        private readonly IBrush ground;
        private readonly Control badges;
        private readonly TranslateTransform place = new();
        private Routine? run;
        private double part;
        private bool fromRight;

        public Sweep((ClubPaint Home, ClubPaint Away) colours, Control badges)
        {
            (this.colours, this.badges) = (colours, badges);
            // A window full of white would be blinding in a dark room, so a bright club gets its dark shade. The bright edge is enough to
            // recognise it.
            ground = Shade.Luminance(colours.Home.Fill.Color.ToSKColor()) > Glaring ? colours.Home.Wash : colours.Home.Fill;
            (badges.HorizontalAlignment, badges.VerticalAlignment, badges.RenderTransform) = (
                HorizontalAlignment.Center,
                VerticalAlignment.Center,
                place
            );
            IsVisible = false;
            Child = badges;
        }

        public void Start()
        {
            run?.Stop();
            fromRight = Random.Shared.Next(2) == 1;
            run = Routines.Current.Start(Run(), this);
        }

        public override void Render(DrawingContext context)
        {
            double width = Bounds.Width,
                height = Bounds.Height,
                band = width + 2 * Slant;
            if (Motion.Less)
            {
                using var fade = context.PushOpacity(Math.Sin(part * Math.PI));
                context.FillRectangle(ground, new Rect(Bounds.Size));
                return;
            }
            using var side = context.PushTransform(fromRight ? new Matrix(-1, 0, 0, 1, width, 0) : Matrix.Identity);
            double left = Left(width);
            Band(left - Edge * 2, band + Edge * 4, colours.Away.Fill);
            Band(left, band, colours.Home.Fill);
            Band(left + Edge, band - Edge * 2, ground);

            void Band(double x, double wide, IBrush colour)
            {
                var shape = new StreamGeometry();
                using (var pen = shape.Open())
                {
                    pen.BeginFigure(new Point(x + Slant, 0), true);
                    pen.LineTo(new Point(x + wide, 0));
                    pen.LineTo(new Point(x + wide - Slant, height));
                    pen.LineTo(new Point(x, height));
                    pen.EndFigure(true);
                }
                context.DrawGeometry(colour, null, shape);
            }
        }

        // How far the band has moved in. In the middle of the sweep it covers everything for a moment, while the picture changes.
        private double Left(double width)
        {
            double way = part < .5 ? Easing.In(part * 2) / 2 : .5 + Easing.Out(part * 2 - 1) / 2;
            return -Slant + (way * 2 - 1) * (width + 3 * Slant);
        }

        private IEnumerable<Wait> Run()
        {
            IsVisible = true;
            for (part = 0; part < 1; part += Routines.Current.RealFrameTime / Seconds)
            {
                place.X = Motion.Less ? 0 : (fromRight ? -1 : 1) * (Left(Bounds.Width) + Slant);
                badges.Opacity = Motion.Less ? Math.Sin(part * Math.PI) : 1;
                InvalidateVisual();
                yield return Wait.NextFrame;
            }
            IsVisible = false;
        }
    }
}
