using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>A ring filled clockwise from the top by a part from 0 to 1, with room for a picture inside.</summary>
public class Donut : Decorator
{
    public static readonly StyledProperty<double> FillAmountProperty = FillBar.FillAmountProperty.AddOwner<Donut>();
    public static readonly StyledProperty<IBrush?> FillProperty = FillBar.FillProperty.AddOwner<Donut>();

    static Donut() => AffectsRender<Donut>(FillAmountProperty, FillProperty);

    public double FillAmount
    {
        get => GetValue(FillAmountProperty);
        set => SetValue(FillAmountProperty, value);
    }

    public IBrush? Fill
    {
        get => GetValue(FillProperty);
        set => SetValue(FillProperty, value);
    }

    public override void Render(DrawingContext context)
    {
        double side = Math.Min(Bounds.Width, Bounds.Height),
            thick = side / 9,
            radius = (side - thick) / 2;
        var centre = new Rect(Bounds.Size).Center;
        context.DrawEllipse(null, new Pen(Paint.Field, thick), centre, radius, radius);
        if (FillAmount >= 1)
            context.DrawEllipse(null, new Pen(Fill, thick), centre, radius, radius);
        else if (FillAmount > 0)
            context.DrawGeometry(null, new Pen(Fill, thick, lineCap: PenLineCap.Round), Arc(centre, radius, FillAmount * 2 * Math.PI));
    }

    private static StreamGeometry Arc(Point centre, double radius, double angle)
    {
        var arc = new StreamGeometry();
        using var pen = arc.Open();
        pen.BeginFigure(centre - new Vector(0, radius), false);
        pen.ArcTo(
            centre + new Vector(Math.Sin(angle), -Math.Cos(angle)) * radius,
            new Size(radius, radius),
            0,
            angle > Math.PI,
            SweepDirection.Clockwise
        );
        pen.EndFigure(false);
        return arc;
    }
}
