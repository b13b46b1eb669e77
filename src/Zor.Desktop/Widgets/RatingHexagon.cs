using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>A rating in its hexagon, whose shade tells how good it is.</summary>
public class RatingHexagon : Control
{
    public static readonly StyledProperty<int> RatingProperty = AvaloniaProperty.Register<RatingHexagon, int>(nameof(Rating));

    // Pointed at the top, in a box of 100 by 110.
    private static readonly Geometry outline = Geometry.Parse("M50 3L95 28V82L50 107L5 82V28Z");

    static RatingHexagon()
    {
        AffectsRender<RatingHexagon>(RatingProperty);
        WidthProperty.OverrideDefaultValue<RatingHexagon>(28);
        HeightProperty.OverrideDefaultValue<RatingHexagon>(30);
    }

    public int Rating
    {
        get => GetValue(RatingProperty);
        set => SetValue(RatingProperty, value);
    }

    public override void Render(DrawingContext context)
    {
        var (fill, text, edge) = Bands.Rating(Rating);
        double scale = Math.Min(Bounds.Width / 100, Bounds.Height / 110);
        using (context.PushTransform(Matrix.CreateScale(scale, scale) * Matrix.CreateTranslation((Bounds.Width - 100 * scale) / 2, (Bounds.Height - 110 * scale) / 2)))
            context.DrawGeometry(fill, new Pen(edge, 6), outline);
        var font = new Typeface(GetValue(TextBlock.FontFamilyProperty), FontStyle.Normal, FontWeight.Bold);
        var number = new FormattedText(Rating > 0 ? $"{Rating}" : "–", AppState.Culture, FlowDirection.LeftToRight, font, 45 * scale, text);
        context.DrawText(number, new Point((Bounds.Width - number.Width) / 2, (Bounds.Height - number.Height) / 2));
    }
}
