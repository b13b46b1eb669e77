using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>A scout and his task, or an empty place for one.</summary>
public sealed class ScoutCard : Button
{
    /// <param name="scout">Null for a place that the network's level does not allow yet.</param>
    /// <param name="level">The level that opens the place.</param>
    public ScoutCard(int slot, Scout? scout, int level, bool isChosen, bool compact)
    {
        this.Id($"Scout{slot + 1}");
        Classes.AddRange(["bare", "card", "pick"]);
        Classes.Set("chosen", isChosen);
        (HorizontalAlignment, VerticalAlignment, Background) = (HorizontalAlignment.Stretch, VerticalAlignment.Stretch, Paint.Panel);
        var search = scout?.GetCurrentSearch();
        string name = scout?.Name ?? Translation.GetText("free-place");
        var words = new StackPanel
        {
            Margin = new Thickness(compact ? 8 : 12, compact ? 6 : 10),
            Spacing = 2,
            [DockPanel.DockProperty] = Dock.Bottom,
            Children =
            {
                new Snug
                {
                    Child = new TextBlock { Classes = { compact ? "bold" : "sub", "name" }, Text = name },
                },
                State(scout, search, level),
            },
        };
        Control picture =
            scout == null
                ? new GameIcon
                {
                    Icon = "LockOutline",
                    Size = compact ? 24 : 32,
                    Foreground = Paint.T3,
                    HorizontalAlignment = HorizontalAlignment.Center,
                    VerticalAlignment = VerticalAlignment.Center,
                }
                : new Picture { Recipe = Looks.Scout(scout), Margin = new Thickness(0, compact ? 6 : 14, 0, 0) };
        var ground = new Panel { Children = { picture } };
        if (scout != null)
            ground.Children.Insert(
                0,
                new PitchLines
                {
                    Ground = Paint.Club,
                    Stripes = 4,
                    LineStrength = .22,
                    Circle = compact ? 34 : 60,
                    Box = 0,
                }
            );
        Content = new DockPanel { Children = { words, ground } };
        AutomationProperties.SetName(this, name);
    }

    protected override Type StyleKeyOverride => typeof(Button);

    private static Snug State(Scout? scout, ScoutSearch? search, int level)
    {
        string text =
            scout == null ? Translation.GetText("facility-level", ("Level", level.ToString(AppState.Culture)))
            : search == null ? Translation.GetText("scout-at-home")
            : ScoutTexts.Target(search);
        return new Snug
        {
            Child = new TextBlock { Classes = { "small", "name", scout != null && search == null ? "pos" : "t2" }, Text = text },
        };
    }
}
