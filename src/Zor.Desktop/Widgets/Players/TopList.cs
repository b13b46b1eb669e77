using Avalonia;
using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>The best players in one statistic. The number of rows is fixed, so the last ones stay empty in a short list.</summary>
public class TopList : StackPanel
{
    private readonly EmptyNote none = new EmptyNote().Id("NoStats");

    /// <param name="rowHeight">The height of a row, which also decides the size of faces. It is 54 in most lists.</param>
    /// <param name="isOfOneClub">Whether all players belong to one club. Their positions and ages are then shown instead of clubs.</param>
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

    /// <summary>Rows that do not fit completely are hidden.</summary>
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

    /// <summary>Shows the first entries, in the order in which they are given.</summary>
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
