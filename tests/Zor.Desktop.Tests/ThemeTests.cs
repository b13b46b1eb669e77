using Avalonia;
using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.Input;
using Avalonia.Layout;
using Avalonia.Media;

namespace Zor.Desktop.Tests;

public class ThemeTests
{
    [AvaloniaFact]
    public void LooksFollowTheClasses()
    {
        var text = new TextBlock { Classes = { "caption", "small", "t2" } };
        var panel = new Border { Classes = { "panel" }, Child = text };
        using var window = new TestWindow(panel);
        // Of two that say the same the later one in the theme counts.
        Assert.Equal((12, Paint.T2, Paint.Panel), (text.FontSize, text.Foreground, panel.Background));

        text.Classes.Remove("caption");
        text.Classes.Add("bold");
        panel.Classes.Set("raise", true);
        window.Settle();
        Assert.Equal((13, FontWeight.SemiBold, Paint.Raise), (text.FontSize, text.FontWeight, panel.Background));

        text.Classes.Clear();
        window.Settle();
        Assert.Equal((14, Paint.Chalk), (text.FontSize, text.Foreground));
    }

    /// <summary>Who goes by keys sees where he is also on what fills its panel.</summary>
    [AvaloniaTheory]
    [InlineData(0, 1)]
    [InlineData(20, 17)]
    public void TheKeyboardsRingLiesInsideWhereAPanelWouldCutItOff(double room, int ring)
    {
        var button = new Button
        {
            Classes = { "bare" },
            Margin = new Thickness(room),
            Content = new Border { Height = 80, Background = Paint.Info },
            HorizontalAlignment = HorizontalAlignment.Stretch,
        };
        using var window = new TestWindow(
            new Border
            {
                Classes = { "panel" },
                Width = 300,
                HorizontalAlignment = HorizontalAlignment.Left,
                VerticalAlignment = VerticalAlignment.Top,
                Child = button,
            }
        );
        button.Focus(NavigationMethod.Directional);
        using var frame = window.Photograph();
        Assert.Equal(Paint.Bib.Color, Pixels.At(frame, ring, (int)room + 40));
    }
}
