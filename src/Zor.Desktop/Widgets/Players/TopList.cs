using Avalonia;
using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>The best players by one statistic. Rows are there from the start, so a short list leaves the last ones empty.</summary>
public class TopList : StackPanel
{
    private readonly EmptyNote none = new EmptyNote().Id("NoStats");

    /// <param name="rowHeight">54 in most lists; faces grow with it.</param>
    /// <param name="isOfOneClub">Tells places and ages in the place of clubs.</param>
    public TopList(int rows, double rowHeight = 54, bool isOfOneClub = false)
    {
        for (int i = 0; i < rows; i++)
        {
            var row = new TopListRow { RowHeight = rowHeight, IsOfOneClub = isOfOneClub };
            row.Classes.Set("striped", i % 2 == 0);
            Children.Add(row);
        }
        Children.Add(none);
        none.IsVisible = false;
    }

    private IEnumerable<TopListRow> Rows => Children.OfType<TopListRow>();

    /// <summary>Rows that have no room are left out whole.</summary>
    protected override Size ArrangeOverride(Size finalSize)
    {
        var size = base.ArrangeOverride(finalSize);
        foreach (var row in Rows)
            row.Opacity = row.Bounds.Bottom <= finalSize.Height + 1 ? 1 : 0;
        return size;
    }

    public void PopulateStatsView(IReadOnlyList<StatsView> statistics, StatsViews statView, int requiredRows, string? noDataText = null) =>
        PopulateStatsPanel(
            statistics,
            statView switch
            {
                StatsViews.Goals => StatType.Goal,
                StatsViews.AvgPerform => StatType.AveragePerformance,
                StatsViews.Assists => StatType.Assist,
                StatsViews.DuV => StatType.ManOfTheMatch,
                StatsViews.Yellows => StatType.Yellows,
                _ => StatType.Reds,
            },
            requiredRows,
            noDataText
        );

    /// <summary>Shows the first entries in the order given.</summary>
    public void PopulateStatsPanel(IReadOnlyList<StatsView> statistics, StatType statType, int requiredRows, string? noneText = null)
    {
        none.IsVisible = statistics.Count == 0;
        none.Title = noneText ?? Caption.Of(Translation.GetText("None"));
        foreach (var row in Rows)
            row.IsVisible = statistics.Count > 0;
        foreach (var (i, row) in Rows.Take(requiredRows).Index())
        {
            if (i < statistics.Count)
                row.Show(statistics[i], statType);
            else
                row.Clear();
        }
    }
}
