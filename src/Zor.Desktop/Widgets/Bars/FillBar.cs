using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>A bar that is filled from the left by a part from 0 to 1. Behind it lies a track, unless that has no colour.</summary>
public class FillBar : Control
{
    public static readonly StyledProperty<double> FillAmountProperty = AvaloniaProperty.Register<FillBar, double>(
        nameof(FillAmount),
        coerce: (_, value) => double.IsNaN(value) ? 0 : Math.Clamp(value, 0, 1)
    );
    public static readonly StyledProperty<IBrush?> FillProperty = AvaloniaProperty.Register<FillBar, IBrush?>(nameof(Fill), Paint.Pos);
    public static readonly StyledProperty<IBrush?> TrackProperty = AvaloniaProperty.Register<FillBar, IBrush?>(nameof(Track), Paint.Hollow);

    static FillBar() => AffectsRender<FillBar>(FillAmountProperty, FillProperty, TrackProperty);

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

    public IBrush? Track
    {
        get => GetValue(TrackProperty);
        set => SetValue(TrackProperty, value);
    }

    protected override Size MeasureOverride(Size availableSize) => new(0, 6);

    public override void Render(DrawingContext context)
    {
        double round = Math.Min(Bounds.Height / 2, 3);
        context.DrawRectangle(Track, null, new Rect(Bounds.Size), round, round);
        if (FillAmount > 0)
            context.DrawRectangle(
                Fill,
                null,
                new Rect(0, 0, Math.Max(Bounds.Width * FillAmount, Math.Min(Bounds.Height, Bounds.Width)), Bounds.Height),
                round,
                round
            );
    }
}
