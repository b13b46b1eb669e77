using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>What the club has, in its colours, and how that came about month by month.</summary>
public sealed class BalancePanel : Border
{
    public BalancePanel(ClubBooks books, bool compact)
    {
        Classes.Add("panel");
        var graph = Graph(books);
        graph.Margin = new Thickness(12, 16, 8, 12);
        Grid.SetColumn(graph, 1);
        Child = new Grid { ColumnDefinitions = new ColumnDefinitions(compact ? "272,*" : "392,*"), Children = { Till(books, compact), graph } };
    }

    private static Border Till(ClubBooks books, bool compact)
    {
        var user = books.User;
        double change = user.Balance - user.StartBalance;
        var badge = new Picture { Width = compact ? 40 : 64, Height = compact ? 40 : 64, Recipe = new BadgeRecipe(Looks.Club(books.Club.ID)) };
        DockPanel.SetDock(badge, Dock.Left);
        var names = Pose.Column(0, Pose.Text(books.Club.Name, compact ? "sub" : "heading", "clubOn", "name"), Pose.Text(books.Place > 0 ? Translation.GetText("place-in-league", ("Place", Helpers.GetOrdinalString(books.Place, false))) : "", "small", "clubOn", "name"));
        names.VerticalAlignment = VerticalAlignment.Center;
        names.Margin = new Thickness(compact ? 10 : 14, 0, 0, 0);
        var head = new DockPanel { Children = { badge, names } };
        DockPanel.SetDock(head, Dock.Top);
        var amount = Pose.Column(
            2,
            Pose.Text(Translation.GetText("balance-on-date", ("Date", books.Today.ToString("d MMMM", AppState.Culture))), "small", "clubOn"),
            Pose.Text(MonetaryHelpers.GetValueTextPrecise(user.Balance, true), compact ? "title" : "xl", "clubOn"),
            Pose.Text(Translation.GetText(change < 0 ? "balance-less-than-at-start" : "balance-more-than-at-start", ("Amount", MonetaryHelpers.GetValueTextPrecise(Math.Abs(change), true))), "small", "clubOn", "wrap"));
        amount.VerticalAlignment = VerticalAlignment.Bottom;
        var pitch = new PitchLines { Upright = true, Stripes = 7, LineStrength = .1 };
        var words = new Border { Background = Paint.Light, Padding = new Thickness(compact ? 16 : 24), Child = new DockPanel { Children = { head, amount } } };
        return new Border { Classes = { "club" }, Child = new Panel { Children = { pitch, words } } };
    }

    private static LineGraph Graph(ClubBooks books)
    {
        double[] values = [books.User.StartBalance, .. books.User.BalanceLog.Values, books.User.Balance];
        var months = books.User.BalanceLog.Keys.Append(books.Today.Month).Select((month, i) => (i + 1.0, AppState.Culture.DateTimeFormat.GetAbbreviatedMonthName(month)));
        var graph = new LineGraph { WriteValue = value => MonetaryHelpers.GetValueText(value, true), Labels = [(0, Translation.GetText("season-start")), .. months], HasDots = true };
        graph.Show([GraphLine.Of(Translation.GetText("current-balance"), values)], AxisScale.OfLines(values).WithFoot());
        return graph;
    }
}
