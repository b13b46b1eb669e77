/*
 * Draws a faint full ring with a brighter arc that runs around it. A routine advances the angle
 * each frame and asks for a redraw, and Render turns that angle into the arc. The routine runs
 * only while the control is visible and attached, which is checked anew whenever either changes.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;
using Avalonia.VisualTree;

namespace Zor.Desktop;

/// <summary>A ring that turns while the game is busy.</summary>
public class LoadSpinner : Control
{
    public static readonly StyledProperty<double> rotSpeedProperty = AvaloniaProperty.Register<LoadSpinner, double>(nameof(rotSpeed), 360);

    public static readonly StyledProperty<double> FillAmountProperty = AvaloniaProperty.Register<LoadSpinner, double>(
        nameof(FillAmount),
        1
    );

    private double angle;
    private Routine? turning;

    /// <summary>
    /// A change of the angle is not covered by this, as it is a plain field, so Turn has to ask for
    /// the redraw itself.
    /// </summary>
    static LoadSpinner() => AffectsRender<LoadSpinner>(FillAmountProperty);

    /// <summary>Degrees a second.</summary>
    public double rotSpeed
    {
        get => GetValue(rotSpeedProperty);
        set => SetValue(rotSpeedProperty, value);
    }

    /// <summary>How much of the ring is drawn, from 0 to 1.</summary>
    public double FillAmount
    {
        get => GetValue(FillAmountProperty);
        set => SetValue(FillAmountProperty, value);
    }

    protected override void OnAttachedToVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnAttachedToVisualTree(e);
        Follow();
    }

    protected override void OnPropertyChanged(AvaloniaPropertyChangedEventArgs change)
    {
        base.OnPropertyChanged(change);
        if (change.Property == IsVisibleProperty)
            Follow();
    }

    protected override Size MeasureOverride(Size availableSize) => new(32, 32);

    public override void Render(DrawingContext context)
    {
        // The pen paints half its width to either side of the radius. With a side of 32, the pen
        // is 4 wide and the radius 14, so the ring ends exactly at 16.
        double side = Math.Min(Bounds.Width, Bounds.Height),
            thick = side / 8,
            radius = (side - thick) / 2;
        var centre = new Rect(Bounds.Size).Center;
        if (FillAmount <= 0)
            return;
        // The ring fades in over the first half of the range: .25 gives an opacity of .5, and from
        // .5 on it is opaque.
        using var fading = context.PushOpacity(Math.Min(1, FillAmount * 2));
        context.DrawEllipse(null, new Pen(Paint.Field, thick), centre, radius, radius);
        // Degrees run clockwise from the top: 0 lies above the centre and 90 to its right.
        Point At(double degrees) => centre + new Vector(Math.Sin(degrees * Math.PI / 180), -Math.Cos(degrees * Math.PI / 180)) * radius;
        var arc = new StreamGeometry();
        using (var pen = arc.Open())
        {
            pen.BeginFigure(At(angle), false);
            // The arc spans at most a quarter of the ring for amounts up to 1, so the flag for
            // arcs above 180 degrees stays false.
            pen.ArcTo(At(angle + 90 * FillAmount), new Size(radius, radius), 0, false, SweepDirection.Clockwise);
            pen.EndFigure(false);
        }
        context.DrawGeometry(null, new Pen(Paint.Bib, thick, lineCap: PenLineCap.Round), arc);
    }

    // A hidden spinner does not turn, so that no frames are drawn for it.
    private void Follow()
    {
        // Stops the old routine first. Otherwise, two could advance the same angle and the ring
        // would turn at double speed.
        turning?.Stop();
        turning = IsVisible && this.IsAttachedToVisualTree() ? Routines.Current.Start(Turn(), this) : null;
    }

    private IEnumerable<Wait> Turn()
    {
        while (true)
        {
            yield return Wait.NextFrame;
            // Scaled by the real time of the frame, so the speed does not depend on the frame
            // rate. At 360 degrees a second, a frame of .02 seconds adds 7.2.
            angle = (angle + rotSpeed * Routines.Current.RealFrameTime) % 360;
            InvalidateVisual();
        }
    }
}
