using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>What the club has, in its colours, and how that came about month by month.</summary>
public sealed class BalancePanel : Border
{
    public BalancePanel(ManagedSeason season, bool compact)
    {
        Classes.Add("panel");
        var graph = Graph(season);
        graph.Margin = new Thickness(12, 16, 8, 12);
        Grid.SetColumn(graph, 1);
        Child = new Grid { ColumnDefinitions = new ColumnDefinitions(compact ? "272,*" : "392,*"), Children = { Till(season, compact), graph } };
    }

    private static Border Till(ManagedSeason season, bool compact)
    {
        var user = season.User;
        double change = user.Balance - user.StartBalance;
        var badge = new Picture { Width = compact ? 40 : 64, Height = compact ? 40 : 64, Recipe = new BadgeRecipe(Looks.Club(season.Club.ID)) };
        DockPanel.SetDock(badge, Dock.Left);
        var names = Pose.Column(0, Pose.Text(season.Club.Name, compact ? "sub" : "heading", "clubOn", "name"), Pose.Text($"{Helpers.GetOrdinalString(season.Place, false)} in the league", "small", "clubOn", "name"));
        names.VerticalAlignment = VerticalAlignment.Center;
        names.Margin = new Thickness(compact ? 10 : 14, 0, 0, 0);
        var head = new DockPanel { Children = { badge, names } };
        DockPanel.SetDock(head, Dock.Top);
        var amount = Pose.Column(
            2,
            Pose.Text($"Balance on {season.Today.ToString("d MMMM", AppState.Culture)}", "small", "clubOn"),
            Pose.Text(MonetaryHelpers.GetValueTextPrecise(user.Balance, true), compact ? "title" : "xl", "clubOn"),
            Pose.Text($"{MonetaryHelpers.GetValueTextPrecise(Math.Abs(change), true)} {(change < 0 ? "less" : "more")} than in summer", "small", "clubOn", "wrap"));
        amount.VerticalAlignment = VerticalAlignment.Bottom;
        var pitch = new PitchLines { Upright = true, Stripes = 7, LineStrength = .1 };
        var words = new Border { Background = Paint.Light, Padding = new Thickness(compact ? 16 : 24), Child = new DockPanel { Children = { head, amount } } };
        return new Border { Classes = { "club" }, Child = new Panel { Children = { pitch, words } } };
    }

    private static LineGraph Graph(ManagedSeason season)
    {
        double[] values = [season.User.StartBalance, .. season.User.BalanceLog.Values, season.User.Balance];
        var months = season.User.BalanceLog.Keys.Append(season.Today.Month).Select((month, i) => (i + 1.0, AppState.Culture.DateTimeFormat.GetAbbreviatedMonthName(month)));
        var graph = new LineGraph { WriteValue = value => MonetaryHelpers.GetValueText(value, true), Labels = [(0, "Start"), .. months], HasDots = true };
        graph.Show([GraphLine.Of("Balance", values)], AxisScale.OfLines(values).WithFoot());
        return graph;
    }
}
