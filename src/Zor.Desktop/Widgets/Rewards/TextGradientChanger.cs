using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>Text whose colour wanders from one end of a gradient to the other and back.</summary>
public class TextGradientChanger : TextBlock
{
    /// <summary>Evenly spaced, two at least.</summary>
    public IReadOnlyList<Color> myGradient { get; set; } = [Paint.Gold.Color, Paint.Pos.Color];

    /// <summary>Seconds from one end to the other.</summary>
    public float colourChangeDuration { get; set; } = 5f;

    protected override Type StyleKeyOverride => typeof(TextBlock);

    /// <summary>The colour after so many times the way from one end to the other.</summary>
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
