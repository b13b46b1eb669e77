using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>Who scores, who sets up, who shines and who is booked in a league. Each heading opens the longer list.</summary>
[Screen(Constants.LEAGUE_STATS_SCREEN)]
public sealed class LeagueStatsPage : LeagueGamePage
{
    private const int NumRows = 5, LongList = 30, Columns = 3;

    protected override Control Draw(ChosenLeague league, bool compact)
    {
        var all = CompetitionStats.OfLeague(league.LeagueDataID);
        // Half of what the user's club has played makes a season that can be judged.
        int fewest = (Game.CurrentUserClubData?.NumberOfLeagueGamesPlayed ?? 0) / 2;

        double gap = FrameSizes.Of(compact).Gap;
        var sections = new Grid { ColumnSpacing = gap, RowSpacing = gap, ColumnDefinitions = new ColumnDefinitions("*,*,*"), RowDefinitions = new RowDefinitions("*,*") };
        foreach (var (place, view) in CompetitionStats.Views.Index())
        {
            var section = Section(all, view, fewest, compact);
            Grid.SetColumn(section, place % Columns);
            Grid.SetRow(section, place / Columns);
            sections.Children.Add(section);
        }
        var choices = Choices(league);
        DockPanel.SetDock(choices, Dock.Top);
        return new DockPanel { VerticalSpacing = gap, Children = { choices, sections } };
    }

    private static Border Section(Dictionary<int, StatContainer> all, StatsViews view, int fewest, bool compact)
    {
        var best = CompetitionStats.Best(all, view, LongList, fewest);
        var list = new TopList(NumRows, compact ? 46 : 78);
        Helpers.PopulateStatsView(list, best, view, NumRows, Translation.GetText("no-players-yet"));
        string title = Translation.GetText(CompetitionStats.TitleKey(view));
        var head = new Button
        {
            Classes = { "bare", "row" },
            HorizontalAlignment = HorizontalAlignment.Stretch,
            Content = new DockPanel
            {
                Height = compact ? 38 : 46,
                Margin = new Thickness(16, 0),
                Children = { new GameIcon { Icon = "ChevronRight", Size = 18, Foreground = Paint.T3, IsVisible = best.Count > NumRows, VerticalAlignment = VerticalAlignment.Center, [DockPanel.DockProperty] = Dock.Right }, new TextBlock { Classes = { "panelTitle", "name" }, Text = title, VerticalAlignment = VerticalAlignment.Center } },
            },
            [DockPanel.DockProperty] = Dock.Top,
        };
        (head.IsHitTestVisible, head.Focusable) = (best.Count >= NumRows, best.Count >= NumRows);
        Avalonia.Automation.AutomationProperties.SetName(head, title);
        head.OnPress(() => Hub.WhenFree(() => ModalController.Instance.ShowPlayerStatModal(view, best)));
        return new Border { Classes = { "panel" }, Child = new DockPanel { Children = { head, list } } };
    }
}
