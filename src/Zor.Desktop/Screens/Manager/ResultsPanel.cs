using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>How many of his matches a manager has won: a ring of wins, draws and defeats with the share of wins in it.</summary>
public sealed class ResultsPanel : Border
{
    /// <param name="foot">Shown below the numbers, such as the manager's rating.</param>
    public ResultsPanel(string title, CareerTotals totals, bool compact, Control? foot = null)
    {
        Classes.AddRange(["panel", "padded"]);
        double size = compact ? 128 : 208;
        var words = new StackPanel
        {
            HorizontalAlignment = HorizontalAlignment.Center,
            VerticalAlignment = VerticalAlignment.Center,
            Children =
            {
                Centred(Pose.Text(totals.Games == 0 ? Columns.Missing : Written.Percent(Math.Round(totals.WinPercentage)), "title")),
                Centred(Pose.Text(Translation.GetText("win-percentage"), "caption")),
            },
        };
        var ring = new PieChart
        {
            Width = size,
            Height = size,
            HorizontalAlignment = HorizontalAlignment.Center,
            Parts = [new("", totals.Wins, Paint.Pos), new("", totals.Draws, Paint.Warn), new("", totals.Loses, Paint.Neg)],
        };
        var picture = new Panel { VerticalAlignment = VerticalAlignment.Center, Children = { ring, words } };
        var facts = new TitleValueList
        {
            RowHeight = compact ? 30 : 42,
            [DockPanel.DockProperty] = Dock.Bottom,
            Facts =
            [
                new(Translation.GetText("matches-played"), Number(totals.Games)),
                new(Translation.GetText("matches-won"), Number(totals.Wins), Paint.Pos),
                new(Translation.GetText("matches-drawn"), Number(totals.Draws), Paint.Warn),
                new(Translation.GetText("matches-lost"), Number(totals.Loses), Paint.Neg),
                new(Translation.GetText("trophies"), Number(totals.TrophyCount), Paint.Gold),
            ],
        };
        var content = new DockPanel
        {
            VerticalSpacing = compact ? 8 : 16,
            Children =
            {
                new TextBlock
                {
                    Classes = { "panelTitle", "name" },
                    Text = title,
                    [DockPanel.DockProperty] = Dock.Top,
                },
            },
        };
        if (foot != null)
        {
            DockPanel.SetDock(foot, Dock.Bottom);
            content.Children.Add(foot);
        }
        content.Children.AddRange([facts, picture]);
        Child = content;
    }

    private static TextBlock Centred(TextBlock text)
    {
        text.HorizontalAlignment = HorizontalAlignment.Center;
        return text;
    }

    private static string Number(int value) => value.ToString("N0", AppState.Culture);
}
