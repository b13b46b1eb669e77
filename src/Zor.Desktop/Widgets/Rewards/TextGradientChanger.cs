using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>A text whose colour changes along a gradient from one end to the other and back.</summary>
public class TextGradientChanger : TextBlock
{
    /// <summary>The colours of the gradient, at equal distances. There must be at least two.</summary>
    public IReadOnlyList<Color> myGradient { get; set; } = [Paint.Gold.Color, Paint.Pos.Color];

    /// <summary>How many seconds the colour takes from one end to the other.</summary>
    public float colourChangeDuration { get; set; } = 5f;

    protected override Type StyleKeyOverride => typeof(TextBlock);

    /// <summary>The colour at a moment, which is given as the number of times that the gradient has been passed through.</summary>
    public static Color ColourAt(IReadOnlyList<Color> gradient, double ways)
    {
        double along = (1 - Math.Abs(ways % 2 - 1)) * (gradient.Count - 1);
        int stop = Math.Min((int)along, gradient.Count - 2);
        Color a = gradient[stop],
            b = gradient[stop + 1];
        byte Between(byte from, byte to) => (byte)Math.Round(from + (to - from) * (along - stop));
        return Color.FromArgb(Between(a.A, b.A), Between(a.R, b.R), Between(a.G, b.G), Between(a.B, b.B));
    }

    protected override void OnAttachedToVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnAttachedToVisualTree(e);
        Routines.Current.Start(Wander(), this);
    }

    private IEnumerable<Wait> Wander()
    {
        while (true)
        {
            if (IsEffectivelyVisible)
                Foreground = new SolidColorBrush(ColourAt(myGradient, Motion.Less ? 0 : Routines.Current.RealTime / colourChangeDuration));
            yield return Wait.NextFrame;
        }
    }
}
