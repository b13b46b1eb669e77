using Avalonia.Controls;
using Avalonia.Headless.XUnit;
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
}
