/*
 * Places one rating hexagon at each end of a panel, with a bar behind them. The pair holds the
 * ratings and the size as its own properties, and bindings made in the constructor pass them on to
 * the hexagons. The panel's width follows the size.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Shapes;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>
/// Two ratings joined by a bar: the least and the most that a player may reach, or his ratings before and after something.
/// </summary>
public class RatingPair : Panel
{
    public static readonly StyledProperty<float> OldRatingProperty = AvaloniaProperty.Register<RatingPair, float>(nameof(OldRating));
    public static readonly StyledProperty<float> NewRatingProperty = AvaloniaProperty.Register<RatingPair, float>(nameof(NewRating));
    /// <summary>
    /// Shares the hexagon's own property, and with it the default of 32.
    /// </summary>
    public static readonly StyledProperty<double> SizeProperty = RatingHexagon.SizeProperty.AddOwner<RatingPair>();

    private readonly RatingHexagon old = new RatingHexagon { HorizontalAlignment = HorizontalAlignment.Left }.Id("OldRating"),
        young = new RatingHexagon { HorizontalAlignment = HorizontalAlignment.Right }.Id("NewRating");

    private readonly Rectangle bar = new Rectangle { Fill = Paint.Line, Height = 4 }.Id("Bar BG");

    public RatingPair()
    {
        // The bar comes first so that the hexagons are painted over its ends.
        Children.Add(bar);
        Children.Add(old);
        Children.Add(young);
        // From here on, a value set on the pair reaches its hexagon without further code, so
        // OnPropertyChanged only has to care for the width.
        old[!RatingHexagon.RatingProperty] = this[!OldRatingProperty];
        young[!RatingHexagon.RatingProperty] = this[!NewRatingProperty];
        old[!RatingHexagon.SizeProperty] = this[!SizeProperty];
        young[!RatingHexagon.SizeProperty] = this[!SizeProperty];
        // Needed here because a size left at its default raises no change. With 32, the pair is 80
        // wide, which leaves 16 between the two hexagons.
        Width = Size * Wide;
    }

    /// <summary>The width of the pair, as a multiple of a hexagon's.</summary>
    private const double Wide = 2.5;

    public float OldRating
    {
        get => GetValue(OldRatingProperty);
        set => SetValue(OldRatingProperty, value);
    }

    public float NewRating
    {
        get => GetValue(NewRatingProperty);
        set => SetValue(NewRatingProperty, value);
    }

    public double Size
    {
        get => GetValue(SizeProperty);
        set => SetValue(SizeProperty, value);
    }

    /// <summary>Whether numbers are shown instead of hexagons.</summary>
    public bool IsPlain
    {
        get => old.IsPlain;
        set
        {
            // Between plain numbers, the bar shrinks to a short dash of 8 by 2. NaN gives the
            // width back to the layout, so the bar stretches across the panel again.
            old.IsPlain = young.IsPlain = value;
            (bar.Width, bar.Height) = value ? (8, 2) : (double.NaN, 4);
        }
    }

    protected override void OnPropertyChanged(AvaloniaPropertyChangedEventArgs change)
    {
        base.OnPropertyChanged(change);
        if (change.Property == SizeProperty)
            Width = Size * Wide;
    }
}
