using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>How far a player is on his way to the next whole point, and in a lighter colour how far the next session takes him.</summary>
public sealed class ProgressCell : DockPanel
{
    private const double TimeToGrow = 1.5;

    private readonly TextBlock number = new TextBlock
    {
        Classes = { "bold" },
        Width = 48,
        TextAlignment = TextAlignment.End,
        VerticalAlignment = VerticalAlignment.Center,
        [DockProperty] = Dock.Right,
    }.Id("Value");
    private readonly FillBar next = new()
    {
        Height = 6,
        VerticalAlignment = VerticalAlignment.Center,
        Opacity = .5,
    };
    private readonly FillBar now = new()
    {
        Height = 6,
        VerticalAlignment = VerticalAlignment.Center,
        Track = null,
    };

    private Routine? growing;

    public ProgressCell()
    {
        Width = 140;
        HorizontalSpacing = 8;
        Children.AddRange([number, new Panel { Children = { next, now } }]);
    }

    public void Show(TrainingProgress progress, RatingTrend trend)
    {
        growing?.Stop();
        now.Fill = next.Fill = trend switch
        {
            RatingTrend.Rising => Paint.Pos,
            RatingTrend.Falling => Paint.Neg,
            _ => Paint.T3,
        };
        double growth = progress.Growth;
        if (growth == 0 || Motion.Less)
            Grow(1);
        else
            growing = Routines.Current.Animate(TimeToGrow, Easing.In, Grow, this);

        // Tables fill their rows more than once. Each time, the bar goes on from where it is.
        void Grow(double part)
        {
            progress.Growth = growth * (1 - part);
            Stand(progress.Rating - progress.Growth, progress.Next);
        }
    }

    private void Stand(double rating, double after)
    {
        // The rating is cut off and not rounded, so that a point appears only when it is reached.
        number.Text = (Math.Truncate(rating * 100) / 100).ToString("0.00", AppState.Culture);
        now.FillAmount = rating - Math.Truncate(rating);
        next.FillAmount = (int)after > (int)rating ? 1 : after - Math.Truncate(after);
    }
}
