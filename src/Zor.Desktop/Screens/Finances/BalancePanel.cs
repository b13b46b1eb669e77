using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>The club's balance, and how it has changed month by month, in the colours of the club.</summary>
public sealed class BalancePanel : Border
{
    public BalancePanel(ClubBooks books, bool compact)
    {
        Node.SetId(this, "Balance");
        Classes.Add("panel");
        var graph = Graph(books);
        var legend = new ChartLegend { [DockPanel.DockProperty] = Dock.Right };
        legend.Add("balance", Translation.GetText("current-balance"), Paint.ClubText);
        legend.Add("forecast", Translation.GetText("season-forecast"), Paint.ClubGrey);
        var head = new DockPanel
        {
            Margin = new Thickness(4, 0, 4, 8),
            Children = { legend, Pose.Text(Translation.GetText("gn-Season"), "panelTitle", "name") },
            [DockPanel.DockProperty] = Dock.Top,
        };
        var course = new DockPanel
        {
            Margin = new Thickness(12, compact ? 10 : 14, 8, 12),
            Children = { head, Ends(books), graph },
            [Grid.ColumnProperty] = 1,
        };
        Child = new Grid
        {
            ColumnDefinitions = new ColumnDefinitions(compact ? "272,*" : "392,*"),
            Children = { Till(books, compact), course },
        };
    }

    private static Border Till(ClubBooks books, bool compact)
    {
        var user = books.User;
        double change = user.Balance - user.StartBalance;
        var badge = new Picture(new BadgeRecipe(Looks.Club(books.Club.ID)), compact ? 40 : 64);
        DockPanel.SetDock(badge, Dock.Left);
        var names = Pose.Column(
            0,
            Pose.Label(books.Club.Name, compact ? "sub" : "heading", "clubOn"),
            Pose.Text(
                books.Place > 0 ? Translation.GetText("place-in-league", ("Place", Helpers.GetOrdinalString(books.Place, false))) : "",
                "small",
                "clubOn",
                "name"
            )
        );
        names.VerticalAlignment = VerticalAlignment.Center;
        names.Margin = new Thickness(compact ? 10 : 14, 0, 0, 0);
        var head = new DockPanel { Children = { badge, names } };
        DockPanel.SetDock(head, Dock.Top);
        var amount = Pose.Column(
            2,
            Pose.Text(Translation.GetText("balance-on-date", ("Date", TimeDateHelpers.Write(books.Today, "d MMMM"))), "small", "clubOn"),
            Pose.Text(MonetaryHelpers.GetValueTextPrecise(user.Balance, true), compact ? "title" : "xl", "clubOn"),
            Pose.Text(
                Translation.GetText(
                    change < 0 ? "balance-less-than-at-start" : "balance-more-than-at-start",
                    ("Amount", MonetaryHelpers.GetValueTextPrecise(Math.Abs(change), true))
                ),
                "small",
                "clubOn",
                "wrap"
            )
        );
        var pitch = new PitchLines
        {
            Ground = Paint.Club,
            Upright = true,
            Stripes = 7,
            LineStrength = .1,
            // Its lines would run behind the words.
            Box = 0,
        };
        var words = new Border
        {
            Padding = new Thickness(compact ? 16 : 24),
            Child = new DockPanel
            {
                Children =
                {
                    head,
                    new SnugBlock { Child = amount, VerticalAlignment = VerticalAlignment.Bottom },
                },
            },
        };
        return new Border
        {
            Classes = { "club" },
            Child = new Panel { Children = { pitch, words } },
        };
    }

    /// <summary>The balance at the start of the season, the result that is expected, and the balance that is expected at the end.</summary>
    private static Grid Ends(ClubBooks books)
    {
        double start = books.User.StartBalance,
            end = books.ExpectedBalance;
        var ends = new Grid
        {
            ColumnDefinitions = new ColumnDefinitions("*,*,*"),
            Margin = new Thickness(4, 8, 4, 0),
            [DockPanel.DockProperty] = Dock.Bottom,
        };
        foreach (
            var (column, (title, amount)) in new (TextKey, double)[]
            {
                ("start-balance", start),
                ("expected-result", books.Report.Forecast.Result),
                ("end-balance", end),
            }.Index()
        )
        {
            var figure = Pose.Text(MonetaryHelpers.GetValueTextPrecise(amount, true), "sub");
            if (column == 1)
                figure.Foreground = amount > 0 ? Paint.Pos : Paint.Neg;
            var words = Pose.Column(0, Pose.Text(Translation.GetText(title), "caption", "name"), figure);
            Grid.SetColumn(words, column);
            ends.Children.Add(words);
        }
        return ends;
    }

    /// <summary>The balance from the first day of the season to its last: first the known part, then the forecast.</summary>
    private static LineGraph Graph(ClubBooks books)
    {
        var log = books.User.BalanceLog;
        // On its last day, the running month is already in the log.
        int past = log.Keys.LastOrDefault() == books.Today.Month ? log.Count - 1 : log.Count;
        double[] values = [books.User.StartBalance, .. log.Values.Take(past), books.User.Balance];
        int now = values.Length - 1;
        double balance = books.User.Balance;
        List<(double, double)> expected = [(now, balance)];
        foreach (var (month, result) in books.MonthsToCome.Index())
            expected.Add((now + month + 1, balance += result));
        var first = books.Today.AddMonths(1 - now);
        var months = Enumerable
            .Range(1, now + expected.Count - 1)
            .Select(at => ((double)at, AppState.Culture.DateTimeFormat.GetAbbreviatedMonthName(first.AddMonths(at - 1).Month)));
        var graph = new LineGraph
        {
            WriteValue = value => MonetaryHelpers.GetValueText(value, true),
            Labels = [(0, Translation.GetText("season-start")), .. months],
            HasDots = true,
        };
        graph.Show(
            [
                GraphLine.Of(Translation.GetText("current-balance"), values),
                new(Translation.GetText("season-forecast"), expected, Paint.ClubGrey, IsQuiet: true),
            ],
            AxisScale.OfLines([.. values, .. expected.Select(point => point.Item2)]).WithFoot()
        );
        return graph;
    }
}
