using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>A figure, and before it what the session has just added.</summary>
public sealed class GainCell : StackPanel
{
    private readonly TextBlock gain = new TextBlock
    {
        Classes = { "small", "bold" },
        Foreground = Paint.Pos,
        VerticalAlignment = VerticalAlignment.Center,
    }.Id("Gain");
    private readonly TextBlock value = new TextBlock { VerticalAlignment = VerticalAlignment.Center }.Id("Value");

    public GainCell()
    {
        Orientation = Orientation.Horizontal;
        Spacing = 6;
        HorizontalAlignment = HorizontalAlignment.Right;
        Children.AddRange([gain, value]);
    }

    public void Show(string text, int added, IBrush? colour = null)
    {
        (value.Text, value.Foreground) = (text, colour ?? Paint.Chalk);
        gain.Text = Cultures.More(added.ToString(AppState.Culture));
        gain.IsVisible = added > 0;
    }
}
