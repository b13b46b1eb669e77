/*
 * Lays a dimmed border with a spinner and a text over its area, at first fully transparent, and
 * lets a routine started in the constructor reveal it.
 */
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>Covers the page while the game is busy. After a moment, it also says with what.</summary>
public sealed class LoadingCover : Border
{
    private const double Patience = 0.2;

    public LoadingCover(string text)
    {
        Background = Paint.Dim;
        // Applies to the whole border, so the dimming, the spinner and the words all appear
        // together after the delay of .2 seconds.
        Opacity = 0;
        var words = new TextBlock { Text = text + "…", VerticalAlignment = VerticalAlignment.Center };
        Child = new StackPanel
        {
            Orientation = Orientation.Horizontal,
            Spacing = 16,
            HorizontalAlignment = HorizontalAlignment.Center,
            VerticalAlignment = VerticalAlignment.Center,
            Children = { new LoadSpinner(), words },
        };
        Routines.Current.Start(Appear(), this);
    }

    private IEnumerable<Wait> Appear()
    {
        yield return Wait.RealSeconds(Patience);
        Opacity = 1;
    }
}
