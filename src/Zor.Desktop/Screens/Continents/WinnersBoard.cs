using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>The winners of several competitions side by side, year by year since the career began.</summary>
public sealed class WinnersBoard : Border
{
    /// <param name="lookOf">Returns null for a winner that no longer exists.</param>
    public WinnersBoard(IReadOnlyList<Competition> competitions, Func<short, ClubLook?> lookOf, bool compact)
    {
        Classes.Add("panel");
        Padding = new Thickness(compact ? 12 : 20, compact ? 8 : 16);
        int first = Game.GetInstance().StartDate.Year;
        var years = competitions
            .SelectMany(competition => competition.Honours.Keys)
            .Where(year => year >= first)
            .Distinct()
            .OrderDescending()
            .ToList();
        if (years.Count == 0)
        {
            Child = new EmptyNote { Title = Translation.GetText("no-winners-yet"), Advice = Translation.GetText("no-winners-yet-advice") };
            return;
        }
        var board = new Grid
        {
            ColumnDefinitions = new ColumnDefinitions(string.Join(',', ["56", .. competitions.Select(_ => "*")])),
            ColumnSpacing = compact ? 8 : 16,
        };
        Line(44, null, [.. competitions.Select(competition => Heading(competition))]);
        foreach (short year in years)
            Line(
                compact ? 36 : 44,
                Pose.Text(year.ToString(AppState.Culture), "t2"),
                [
                    .. competitions.Select(competition =>
                        competition.Honours.TryGetValue(year, out short winner) && lookOf(winner) is { } look ? Winner(look) : null
                    ),
                ]
            );
        Child = new ScrollViewer { Content = board };

        void Line(double height, Control? year, Control?[] cells)
        {
            board.RowDefinitions.Add(new RowDefinition(height, GridUnitType.Pixel));
            board.FillLine(board.RowDefinitions.Count - 1, int.MaxValue, [year, .. cells]);
        }
    }

    private static TextBlock Heading(Competition competition)
    {
        string name = competition.IsInternationalMode ? competition.PackName : competition.Name;
        var heading = Pose.Text(name, "caption", "name");
        ToolTip.SetTip(heading, name);
        return heading;
    }

    private static Button Winner(ClubLook look)
    {
        var cell = new ClubCell { IsBold = Game.IsUserClub(look.Id) };
        cell.Show(look);
        var button = new Button
        {
            Classes = { "bare" },
            HorizontalAlignment = HorizontalAlignment.Stretch,
            Content = cell,
        };
        AutomationProperties.SetName(button, look.Name);
        UI.Current?.LinkToClub(button, look.Id);
        return button;
    }
}
