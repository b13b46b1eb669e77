using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>The first page: the game's name before a match night.</summary>
public class LandingPage : Panel
{
    private readonly Picture title = new()
    {
        Recipe = new Wordmark(),
        Width = Wordmark.Width,
        Height = Wordmark.Height,
        HorizontalAlignment = HorizontalAlignment.Left,
        VerticalAlignment = VerticalAlignment.Top,
    };

    private readonly TitleActions actions = new();

    public LandingPage()
    {
        AutomationProperties.SetName(title, "Pitchvane");
        Children.Add(new Picture { Recipe = TouchlineScene.Neutral });
        Children.Add(title);
        Children.Add(actions);
    }

    /// <summary>Puts a line at the foot of the page.</summary>
    public void Say(string line) => Children.Add(new Border
    {
        Background = Paint.Panel,
        CornerRadius = new CornerRadius(6),
        MinHeight = 52,
        Padding = new Thickness(20, 0),
        Margin = new Thickness(24, 24, 24, 104),
        HorizontalAlignment = HorizontalAlignment.Center,
        VerticalAlignment = VerticalAlignment.Bottom,
        Child = new TextBlock { Text = line, VerticalAlignment = VerticalAlignment.Center, Classes = { "wrap" } },
    });

    protected override Size MeasureOverride(Size availableSize)
    {
        title.Margin = Stage.GetCompact(this) ? new Thickness(64, 48, 0, 0) : new Thickness(96, 72, 0, 0);
        actions.Margin = new Thickness(title.Margin.Left - 16, 0, 0, title.Margin.Top - 16);
        return base.MeasureOverride(availableSize);
    }
}
