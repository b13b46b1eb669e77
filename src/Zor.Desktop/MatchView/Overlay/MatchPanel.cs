using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>A panel at the edge of the match picture that follows the match.</summary>
public abstract class MatchPanel : Border
{
    private readonly DockPanel content = new();

    protected MatchPanel(WatchedMatch match, TextKey titleKey, bool compact)
    {
        (Match, IsCompact) = (match, compact);
        Classes.Add("overScene");
        Width = compact ? 264 : 304;
        Padding = new Thickness(0, 0, 0, 8);
        Title = new TextBlock
        {
            Classes = { "panelTitle", "name" },
            Text = Translation.GetText(titleKey),
            Margin = new Thickness(16, 12, 16, 8),
            [DockPanel.DockProperty] = Dock.Top,
        };
        content.Children.Add(Title);
        Child = content;
    }

    protected TextBlock Title { get; }

    protected WatchedMatch Match { get; }

    protected SeController Controller => Match.Controller;

    protected bool IsCompact { get; }

    /// <summary>Shows the match as it is now.</summary>
    public abstract void Refresh();

    /// <summary>A row with a switch for a setting of the match, which takes effect at once.</summary>
    protected static DockPanel SwitchRow(TextKey key, bool isOn, Action<bool> set)
    {
        string name = Translation.GetText(key);
        var turn = new Switch { IsChecked = isOn, [DockPanel.DockProperty] = Dock.Right };
        AutomationProperties.SetName(turn, name);
        turn.IsCheckedChanged += (_, _) => set(turn.IsChecked == true);
        return new DockPanel
        {
            MinHeight = 32,
            Children =
            {
                turn,
                new TextBlock
                {
                    Classes = { "t2", "wrap" },
                    Text = name,
                    VerticalAlignment = VerticalAlignment.Center,
                },
            },
        };
    }

    /// <summary>Adds a control below the title and the controls before it. The last one can fill the rest of the panel.</summary>
    protected void Add(Control part, bool fills = false)
    {
        if (!fills)
            DockPanel.SetDock(part, Dock.Top);
        content.Children.Add(part);
    }
}
