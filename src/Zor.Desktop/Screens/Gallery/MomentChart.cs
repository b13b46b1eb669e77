using System.Globalization;
using Avalonia;
using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>A value over the time of a flight or a run, with the moment that is shown. A click or a drag shows another one.</summary>
public class MomentChart : Control
{
    private double[] values = [];
    private double length;
    private double moment;

    /// <summary>Raised when another moment is chosen.</summary>
    public event Action<double>? Chosen;

    /// <summary>What the chart shows, with its unit.</summary>
    public string Caption { get; init; } = "";

    /// <summary>A value that is marked, such as the height of the bar.</summary>
    public double? Mark { get; init; }

    /// <summary>The value that the axis reaches at least.</summary>
    public double Top { get; init; }

    public double Moment
    {
        get => moment;
        set
        {
            moment = value;
            InvalidateVisual();
        }
    }

    /// <param name="newValues">The values, evenly spaced over the whole time.</param>
    public void Show(double[] newValues, double seconds)
    {
        values = newValues;
        length = seconds;
        InvalidateVisual();
    }

    public override void Render(DrawingContext context)
    {
        context.FillRectangle(Paint.Raise, new Rect(Bounds.Size), 4);
        if (values.Length < 2)
            return;
        double top = Math.Max(Top, values.Max() * 1.1);
        Point At(double share, double value) => new(share * Bounds.Width, Bounds.Height - 4 - value / top * (Bounds.Height - 12));
        if (Mark is { } mark)
            context.DrawLine(new Pen(Paint.T3, 1, DashStyle.Dash), At(0, mark), At(1, mark));
        context.DrawText(
            new FormattedText(
                Caption,
                CultureInfo.CurrentCulture,
                FlowDirection.LeftToRight,
                new Typeface(FontFamily.Default, weight: FontWeight.SemiBold),
                12,
                Paint.T3
            ),
            new Point(12, 10)
        );

        var line = new StreamGeometry();
        using (var pen = line.Open())
        {
            pen.BeginFigure(At(0, values[0]), false);
            for (int i = 1; i < values.Length; i++)
                pen.LineTo(At(i / (values.Length - 1.0), values[i]));
            pen.EndFigure(false);
        }
        context.DrawGeometry(null, new Pen(Paint.Info, 2.5, lineJoin: PenLineJoin.Round), line);
        double share = Math.Clamp(moment / length, 0, 1);
        double now = values[(int)(share * (values.Length - 1))];
        context.DrawLine(new Pen(Paint.T3, 1), At(share, 0), At(share, 0).WithY(32));
        context.DrawEllipse(Paint.Chalk, null, At(share, now), 5, 5);
    }

    protected override void OnPointerPressed(PointerPressedEventArgs e)
    {
        e.Pointer.Capture(this);
        Choose(e);
    }

    protected override void OnPointerMoved(PointerEventArgs e)
    {
        if (e.Pointer.Captured == this)
            Choose(e);
    }

    private void Choose(PointerEventArgs e)
    {
        if (length > 0)
            Chosen?.Invoke(Math.Clamp(e.GetPosition(this).X / Bounds.Width, 0, 1) * length);
    }
}
