using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Documents;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>An icon by name, in the colour of the text around it.</summary>
public class GameIcon : Control
{
    // Only arrows are mirrored when the layout runs from right to left.
    protected override bool BypassFlowDirectionPolicies => Icon == null || !(Icon.Contains("Chevron") || Icon.Contains("Arrow"));

    public static readonly StyledProperty<string?> IconProperty = AvaloniaProperty.Register<GameIcon, string?>(nameof(Icon));
    public static readonly StyledProperty<double> SizeProperty = AvaloniaProperty.Register<GameIcon, double>(nameof(Size), 20);
    public static readonly StyledProperty<IBrush?> ForegroundProperty = TextElement.ForegroundProperty.AddOwner<GameIcon>();

    static GameIcon()
    {
        AffectsRender<GameIcon>(IconProperty, ForegroundProperty);
        AffectsMeasure<GameIcon>(SizeProperty);
    }

    /// <summary>A name of <see cref="Icons"/>.</summary>
    public string? Icon
    {
        get => GetValue(IconProperty);
        set => SetValue(IconProperty, value);
    }

    public double Size
    {
        get => GetValue(SizeProperty);
        set => SetValue(SizeProperty, value);
    }

    public IBrush? Foreground
    {
        get => GetValue(ForegroundProperty);
        set => SetValue(ForegroundProperty, value);
    }

    protected override Size MeasureOverride(Size availableSize) => new(Size, Size);

    public override void Render(DrawingContext context)
    {
        if (string.IsNullOrEmpty(Icon) || Icons.Outline(Icon) is not { } outline)
            return;
        var scale = Math.Min(Bounds.Width, Bounds.Height) / Icons.Grid;
        var left = (Bounds.Width - Icons.Grid * scale) / 2;
        var top = (Bounds.Height - Icons.Grid * scale) / 2;
        using (context.PushTransform(Matrix.CreateScale(scale, scale) * Matrix.CreateTranslation(left, top)))
            context.DrawGeometry(Foreground, null, outline);
    }
}
