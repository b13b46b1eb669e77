using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>
/// The events of the match so far, the latest first, each in the colour of its side. In quick play, it also has the statistics and a choice
/// of what the match stops for.
/// </summary>
public sealed class StoryPanel : MatchPanel
{
    private readonly StackPanel rows = new();
    private readonly StackPanel quick = new() { Spacing = 8, Margin = new Thickness(16, 0, 16, 12) };
    private readonly Decorator figures = new();
    private int shown = -1;

    public StoryPanel(WatchedMatch match, bool compact)
        : base(match, "match-story", compact)
    {
        var replays = SwitchRow("quick-replays", MatchSettings.QuickReplays, Controller.ShowQuickReplays);
        replays.IsVisible = MatchSettings.QuickGoals && MatchScenes.Has3D;
        var goals = SwitchRow(
            "quick-goals",
            MatchSettings.QuickGoals,
            isOn =>
            {
                MatchSettings.QuickGoals = isOn;
                replays.IsVisible = isOn && MatchScenes.Has3D;
            }
        );
        quick.Children.AddRange([figures, goals, replays]);
        Add(quick);
        Add(new ScrollViewer { VerticalScrollBarVisibility = ScrollBarVisibility.Auto, Content = rows }, fills: true);
        Refresh();
    }

    public override void Refresh()
    {
        quick.IsVisible = Controller.IsQuickPlay;
        if (quick.IsVisible)
            figures.Child = MatchNotice.Figures(Match);
        var events = MatchStory.Of(Controller);
        if (events.Count == shown)
            return;
        shown = events.Count;
        rows.Children.Clear();
        if (shown == 0)
            rows.Children.Add(
                new TextBlock
                {
                    Classes = { "t2", "wrap" },
                    Text = Translation.GetText("no-events"),
                    Margin = new Thickness(16, 0, 16, 8),
                }
            );
        rows.Children.AddRange(events.AsEnumerable().Reverse().Select(Row));
    }

    private Border Row(MatchEvent entry, int place)
    {
        var side = new Border { Width = 4, Background = (entry.IsHome ? Match.Colours.Home : Match.Colours.Away).Fill };
        var minute = new TextBlock
        {
            Classes = { "small", "bold", "t2" },
            Text = entry.Minute + "′",
            TextAlignment = Avalonia.Media.TextAlignment.End,
            VerticalAlignment = VerticalAlignment.Center,
            [Grid.ColumnProperty] = 1,
        };
        var mark = entry.Mark;
        mark.HorizontalAlignment = HorizontalAlignment.Center;
        Grid.SetColumn(mark, 2);
        var words = new StackPanel
        {
            VerticalAlignment = VerticalAlignment.Center,
            Children =
            {
                new TextBlock { Classes = { "bold", "name" }, Text = Game.playerData(entry.PlayerID).ShortName },
            },
            [Grid.ColumnProperty] = 3,
        };
        if (entry.Detail != "")
            words.Children.Add(new TextBlock { Classes = { "small", "t2", "name" }, Text = entry.Detail });
        return new Border
        {
            Background = place % 2 == 0 ? Paint.Stripe : null,
            Child = new Grid
            {
                ColumnDefinitions = new ColumnDefinitions("4,34,20,*"),
                ColumnSpacing = 8,
                MinHeight = IsCompact ? 38 : 46,
                Margin = new Thickness(0, 0, 12, 0),
                Children = { side, minute, mark, words },
            },
        };
    }
}
