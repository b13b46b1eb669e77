using System.Globalization;
using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>A rating in a hexagon, whose colour shows how good it is. A rating below 1 is unknown.</summary>
public class RatingHexagon : Decorator
{
    public static readonly StyledProperty<float> RatingProperty = AvaloniaProperty.Register<RatingHexagon, float>(nameof(Rating));
    public static readonly StyledProperty<double> SizeProperty = AvaloniaProperty.Register<RatingHexagon, double>(nameof(Size), 32);

    // The best ratings have an outline. It is cut out of the hexagon, so that all hexagons have the same size.
    private const double Rim = .055;

    /// <summary>From this rating on, a number without a hexagon is highlighted.</summary>
    private const int Promising = 85;

    private readonly Hexagon outer = new Hexagon { Rim = 2 }.Id("HexagonOuter"),
        inner = new Hexagon { Inset = Rim }.Id("Hexagon");
    private readonly TextBlock number = new TextBlock
    {
        FontWeight = FontWeight.ExtraBold,
        HorizontalAlignment = HorizontalAlignment.Center,
        VerticalAlignment = VerticalAlignment.Center,
    }.Id("Number");
    private Routine? counting;
    private bool isPlain;

    public RatingHexagon()
    {
        inner.Child = number;
        outer.Child = inner;
        Child = outer;
        ToolTip.SetTip(this, Translation.GetText("rating-tip"));
        Write();
        Scale();
    }

    public RatingHexagon(float rating, double size = 32)
        : this() => (Rating, Size) = (rating, size);

    public float Rating
    {
        get => GetValue(RatingProperty);
        set => SetValue(RatingProperty, value);
    }

    /// <summary>The width and height. The number grows with them.</summary>
    public double Size
    {
        get => GetValue(SizeProperty);
        set => SetValue(SizeProperty, value);
    }

    /// <summary>Whether only the number is shown, for tables that already have a column of hexagons.</summary>
    public bool IsPlain
    {
        get => isPlain;
        set
        {
            isPlain = value;
            Write();
            Scale();
        }
    }

    /// <summary>Counts up or down from the present rating to another.</summary>
    public void CountTo(float rating)
    {
        float from = Rating;
        counting?.Stop();
        counting = Routines.Current.Animate(Motion.Count, Easing.In, part => Rating = from + (rating - from) * (float)part, this);
    }

    protected override void OnPropertyChanged(AvaloniaPropertyChangedEventArgs change)
    {
        base.OnPropertyChanged(change);
        if (change.Property == RatingProperty)
            Write();
        else if (change.Property == SizeProperty)
            Scale();
    }

    private void Write()
    {
        int rating = (int)Rating;
        var (fill, text, outline) = Bands.Rating(rating);
        outer.Fill = isPlain ? null : outline;
        inner.Fill = isPlain ? null : fill;
        number.Foreground =
            !isPlain ? text
            : rating >= Promising ? Paint.Pos
            : Paint.Chalk;
        number.Text = rating < 1 ? "-" : rating.ToString(CultureInfo.InvariantCulture);
        AutomationProperties.SetName(this, number.Text);
    }

    private void Scale()
    {
        Width = Height = Size;
        number.FontWeight = isPlain ? FontWeight.SemiBold : FontWeight.ExtraBold;
        number.FontSize = isPlain ? 14 : Size * 15 / 36;
        number.LetterSpacing = Size * -.4 / 36;
    }
}
