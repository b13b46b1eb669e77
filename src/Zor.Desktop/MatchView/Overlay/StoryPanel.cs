using Avalonia.Controls;
using Avalonia.Controls.Primitives;

namespace Zor.Desktop;

/// <summary>What has happened so far, the latest first.</summary>
public sealed class StoryPanel : MatchPanel
{
    private readonly StackPanel rows = new();
    private int shown = -1;

    public StoryPanel(WatchedMatch match, bool compact) : base(match, Translation.Key("match-story"), compact)
    {
        Add(new ScrollViewer { VerticalScrollBarVisibility = ScrollBarVisibility.Auto, Content = rows }, fills: true);
        Refresh();
    }

    public override void Refresh()
    {
        var events = MatchStory.Of(Controller);
        if (events.Count == shown)
            return;
        shown = events.Count;
        rows.Children.Clear();
        if (shown == 0)
            rows.Children.Add(new TextBlock { Classes = { "t2", "wrap" }, Text = Translation.GetText("no-events"), Margin = new Avalonia.Thickness(16, 0, 16, 8) });
        foreach (var (place, entry) in events.AsEnumerable().Reverse().Index())
            rows.Children.Add(new MatchEventRow(entry, place % 2 == 0));
    }
}
