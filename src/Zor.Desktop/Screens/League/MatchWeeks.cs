using Avalonia;
using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>
/// A season in columns, three match weeks at a time beginning with the one to come. Its drop-down and buttons stand in the page's own bar.
/// </summary>
public sealed class MatchWeeks : Grid
{
    private const int InSight = 3;

    private readonly IReadOnlyList<List<Fixture>> weeks;
    private readonly Func<int, string> titleOf;
    private readonly Button back = MatchWeekPanel.Step("ChevronLeft", "week-before"),
        next = MatchWeekPanel.Step("ChevronRight", "week-after");
    private readonly int inSight;

    /// <param name="titleOf">Returns the heading of a week by its index.</param>
    public MatchWeeks(IReadOnlyList<List<Fixture>> weeks, int first, Func<int, string> titleOf, OptionsBar choices, bool compact)
    {
        (this.weeks, this.titleOf) = (weeks, titleOf);
        inSight = compact ? InSight - 1 : InSight;
        ColumnSpacing = FrameSizes.Of(compact).Gap;
        for (int i = 0; i < inSight; i++)
            ColumnDefinitions.Add(new ColumnDefinition(1, GridUnitType.Star));
        int shown = first;
        var round = choices.Add(
            Translation.GetText("choose-week"),
            weeks.Select(
                (week, number) => new ChoiceView(Written.List([titleOf(number), TimeDateHelpers.FormatDayAndMonth(week[0].Time)]))
            ),
            Choose
        );
        round.Width = 240;
        back.OnPress(() => round.Choose(shown - 1));
        next.OnPress(() => round.Choose(shown + 1));
        choices.Children.AddRange([back, next]);
        round.SetSilently(first);
        Show(first);

        void Choose(int week)
        {
            shown = week;
            UI.GetInstance().Look(() => Show(week));
        }
    }

    private void Show(int first)
    {
        (back.IsEnabled, next.IsEnabled) = (first > 0, first < weeks.Count - 1);
        Children.Clear();
        // Near the end of the season, the last weeks still fill the whole page.
        int start = Math.Clamp(first, 0, Math.Max(0, weeks.Count - inSight));
        foreach (var (column, number) in Enumerable.Range(start, Math.Min(inSight, weeks.Count)).Index())
            Children.Add(Week(number, column));
    }

    private Border Week(int number, int column)
    {
        var title = new TextBlock
        {
            Classes = { "panelTitle" },
            Text = titleOf(number),
            Margin = new Thickness(16, 14, 16, 6),
            [DockPanel.DockProperty] = Dock.Top,
        };
        return new Border
        {
            Classes = { "panel" },
            Child = new DockPanel
            {
                Children =
                {
                    title,
                    new MatchList(MatchWeekPanel.ByDay(weeks[number])) { Roomy = 72 },
                },
            },
            [ColumnProperty] = column,
        };
    }
}
