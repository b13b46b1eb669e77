using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>The tabs of the panels that can be opened over a running match, one at a time. A second press closes a panel.</summary>
public sealed class MatchTabs : Border
{
    private readonly StackPanel list = new();
    private readonly List<(Button Button, Border Mark)> tabs = [];
    private readonly Action<int> chosen;
    private readonly bool compact;

    /// <param name="selected">The number of the open panel; -1 for none.</param>
    public MatchTabs(IReadOnlyList<(TextKey Key, string Icon)> names, int selected, bool compact, Action<int> chosen)
    {
        (this.chosen, this.compact) = (chosen, compact);
        Classes.Add("overScene");
        (HorizontalAlignment, VerticalAlignment, ClipToBounds, Child) = (HorizontalAlignment.Right, VerticalAlignment.Top, true, list);
        foreach (var (index, (key, icon)) in names.Index())
            Add(index, Translation.GetText(key), icon);
        Mark(selected);
    }

    public int Selected { get; private set; } = -1;

    public void Choose(int index)
    {
        Mark(index == Selected ? -1 : index);
        chosen(Selected);
    }

    /// <summary>Shows or hides the tab of a panel that not every match has.</summary>
    public void Offer(int index, bool isOffered) => tabs[index].Button.IsVisible = isOffered;

    private void Add(int index, string name, string icon)
    {
        var mark = new Border
        {
            Width = 3,
            Background = Paint.Bib,
            HorizontalAlignment = HorizontalAlignment.Left,
        };
        var content = new StackPanel
        {
            Spacing = 5,
            VerticalAlignment = VerticalAlignment.Center,
            Children =
            {
                new GameIcon
                {
                    Icon = icon,
                    Size = compact ? 20 : 24,
                    HorizontalAlignment = HorizontalAlignment.Center,
                },
            },
        };
        if (!compact)
            content.Children.Add(
                new TextBlock
                {
                    Classes = { "caption" },
                    Text = name,
                    HorizontalAlignment = HorizontalAlignment.Center,
                }
            );
        var button = new Button
        {
            Classes = { "quiet" },
            Width = compact ? 52 : 88,
            Height = compact ? 48 : 68,
            Padding = default,
            CornerRadius = default,
            HorizontalContentAlignment = HorizontalAlignment.Stretch,
            VerticalContentAlignment = VerticalAlignment.Stretch,
            Content = new Panel { Children = { mark, content } },
        }.Id($"Tab{index}");
        AutomationProperties.SetName(button, name);
        if (compact)
            ToolTip.SetTip(button, name);
        button.OnPress(() => Choose(index));
        tabs.Add((button, mark));
        list.Children.Add(button);
    }

    private void Mark(int selected)
    {
        Selected = selected;
        foreach (var (index, (button, mark)) in tabs.Index())
        {
            mark.IsVisible = index == selected;
            button.Foreground = index == selected ? Paint.Chalk : Paint.T2;
        }
    }
}
