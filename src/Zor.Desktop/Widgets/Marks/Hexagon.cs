using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>An upright hexagon with slightly rounded corners.</summary>
public class Hexagon : Decorator
{
    public static readonly StyledProperty<IBrush?> FillProperty = AvaloniaProperty.Register<Hexagon, IBrush?>(nameof(Fill));

    /// <summary>The size of the square for which the outline is written.</summary>
    private const double Grid = 36;

    private static readonly Geometry Outline = Geometry.Parse("M18 1.500L32.500 9.700V26.300L18 34.500L3.500 26.300V9.700Z");

    static Hexagon() => AffectsRender<Hexagon>(FillProperty);

    public IBrush? Fill
    {
        get => GetValue(FillProperty);
        set => SetValue(FillProperty, value);
    }

    /// <summary>How far the hexagon is from the edges of its box, as a part of the size.</summary>
    public double Inset { get; init; }

    /// <summary>The width of a dark edge around the hexagon, which keeps it apart from a background of the same colour.</summary>
    public double Rim { get; init; }

    public override void Render(DrawingContext context)
    {
        double scale = Math.Min(Bounds.Width, Bounds.Height) / Grid * (1 - 2 * Inset);
        var centre = new Rect(Bounds.Size).Center;
        using (
            context.PushTransform(
                Matrix.CreateTranslation(-Grid / 2, -Grid / 2)
                    * Matrix.CreateScale(scale, scale)
                    * Matrix.CreateTranslation(centre.X, centre.Y)
            )
        )
        {
            if (Rim > 0 && Fill != null)
                context.DrawGeometry(null, new Pen(Paint.Ink, 2 + 2 * Rim / scale, lineJoin: PenLineJoin.Round), Outline);
            context.DrawGeometry(Fill, new Pen(Fill, 2, lineJoin: PenLineJoin.Round), Outline);
        }
    }
}
