using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>The best players by goals, assists, ratings, honours and cards, in six short lists. Each heading opens a longer one.</summary>
public sealed class StatsSections : Grid
{
    private const int NumRows = 5,
        LongList = 30,
        Columns = 3;

    /// <summary>So high that three of them fill a page in a large window and two in a small one.</summary>
    private const double RowOfPast = 46;

    private readonly bool isOfOneClub;

    /// <param name="fewest">Players with fewer matches are not ranked by their ratings.</param>
    /// <param name="isLow">Whether something else takes a part of the page, so that the rows are lower.</param>
    /// <param name="isOfOneClub">Whether all players belong to one club.</param>
    /// <param name="unplayed">The reason why there are no figures yet.</param>
    public StatsSections(
        Dictionary<int, StatContainer> all,
        int fewest,
        bool compact,
        bool isLow = false,
        bool isOfOneClub = false,
        string? unplayed = null
    )
    {
        this.isOfOneClub = isOfOneClub;
        if (all.Count == 0)
        {
            Children.Add(
                new Border
                {
                    Classes = { "panel" },
                    Child = new EmptyNote { Title = unplayed ?? Translation.GetText("no-players-yet") },
                }
            );
            return;
        }
        double rowHeight =
            compact ? (isLow ? 39 : 46)
            : isLow ? 50
            : 78;
        Fill(all, fewest, compact, rowHeight, Columns, CompetitionStats.Views.Count / Columns);
    }

    /// <summary>The lists of a past season. They stand beside something else, so only the most important ones have room.</summary>
    public StatsSections(Dictionary<int, StatContainer> past, bool compact, int columns)
    {
        // A player is ranked by his ratings if he played half as often as the one with the most matches.
        int fewest = past.Values.Select(player => player.TotalAppearances).DefaultIfEmpty().Max() / 2;
        Fill(past, fewest, compact, RowOfPast, columns, compact ? 2 : 3);
    }

    private void Fill(Dictionary<int, StatContainer> all, int fewest, bool compact, double rowHeight, int columns, int rows)
    {
        ColumnSpacing = RowSpacing = FrameSizes.Of(compact).Gap;
        ColumnDefinitions = [.. Enumerable.Range(0, columns).Select(_ => new ColumnDefinition(1, GridUnitType.Star))];
        RowDefinitions = [.. Enumerable.Range(0, rows).Select(_ => new RowDefinition(1, GridUnitType.Star))];
        foreach (var (place, view) in CompetitionStats.Views.Take(columns * rows).Index())
        {
            var section = Section(all, view, fewest, compact, rowHeight);
            SetColumn(section, place % columns);
            SetRow(section, place / columns);
            Children.Add(section);
        }
    }

    private Border Section(Dictionary<int, StatContainer> all, StatsViews view, int fewest, bool compact, double rowHeight)
    {
        var best = CompetitionStats.Best(all, view, LongList, fewest);
        var list = new TopList(NumRows, rowHeight, isOfOneClub);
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
                Children =
                {
                    new GameIcon
                    {
                        Icon = "ChevronRight",
                        Size = 18,
                        Foreground = Paint.T3,
                        IsVisible = best.Count > NumRows,
                        VerticalAlignment = VerticalAlignment.Center,
                        [DockPanel.DockProperty] = Dock.Right,
                    },
                    new TextBlock
                    {
                        Classes = { "panelTitle", "name" },
                        Text = title,
                        VerticalAlignment = VerticalAlignment.Center,
                    },
                },
            },
            [DockPanel.DockProperty] = Dock.Top,
        };
        (head.IsHitTestVisible, head.Focusable) = (best.Count >= NumRows, best.Count >= NumRows);
        Avalonia.Automation.AutomationProperties.SetName(head, title);
        head.OnPress(() => UI.GetInstance().Look(() => ModalController.Instance.ShowPlayerStatModal(view, best)));
        return new Border
        {
            Classes = { "panel" },
            Child = new DockPanel { Children = { head, list } },
        };
    }
}
