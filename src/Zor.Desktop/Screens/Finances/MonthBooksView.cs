using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>The income and outgoings of a season by month, with a forecast for the months to come.</summary>
public sealed class MonthBooksView : Border
{
    private const int MonthsOfYear = 12;

    private readonly ClubBooks books;
    private readonly bool compact;
    private readonly Decorator table = new();

    public MonthBooksView(ClubBooks books, bool compact)
    {
        (this.books, this.compact) = (books, compact);
        Classes.Add("panel");
        Padding = new Thickness(compact ? 12 : 20, compact ? 8 : 16);
        var seasons = SeasonAccounts.OfCareer();
        var choice = new ChoiceBox(
            Translation.GetText("gn-Season"),
            seasons.Select(season => new ChoiceView($"{season.SeasonId}  {Club.GetName(season.ClubId, false, false)}")),
            chosen: place => UI.GetInstance().Look(() => Show(seasons[place], isRunning: place == 0))
        )
        {
            Width = compact ? 260 : 340,
            [DockPanel.DockProperty] = Dock.Top,
            Margin = new Thickness(0, 0, 0, compact ? 4 : 12),
        }.Id("SeasonChoice");
        Child = new DockPanel { Children = { choice, table } };
        Show(seasons[0], isRunning: true);
    }

    private void Show(SeasonAccounts season, bool isRunning)
    {
        var grid = new Grid
        {
            ColumnDefinitions = new ColumnDefinitions(
                $"{(compact ? "2.5*" : "2.1*")},{string.Join(',', Enumerable.Repeat("*", MonthsOfYear))},1.2*{(isRunning ? ",1.2*" : "")}"
            ),
            ColumnSpacing = compact ? 4 : 8,
        };
        table.Child = grid;
        var whole = new BalanceSheet();
        foreach (var month in season.Months)
            whole.AddSheet(month);
        var forecast = books.Report.Forecast.Season;
        var first = isRunning ? books.Report.Forecast.Months[0].Start : season.Months[0].Date;
        var months = Enumerable.Range(0, MonthsOfYear).Select(number => first.AddMonths(number)).ToList();
        var booked = months.ConvertAll(start => season.Months.FirstOrDefault(month => SameMonth(month.Date, start)));

        Line(
            Text("", "caption"),
            months.ConvertAll(start =>
                Text(
                    AppState.Culture.DateTimeFormat.GetAbbreviatedMonthName(start.Month),
                    isRunning && SameMonth(start, books.Today) ? "bold" : "caption"
                )
            ),
            Text(Translation.GetText("gn-Season"), "caption"),
            Text(Translation.GetText("forecast"), "caption")
        );
        Side("income", BookKind.Income, month => month.Income, Paint.Pos);
        Side("outgoings", BookKind.Outgoings, month => month.Outgoings, Paint.Neg);
        Line(
            Text(Translation.GetText("profit-loss"), "bold"),
            booked.Select(
                (month, place) => month == null ? Expected(place, plan => plan.Result) : Result(month.TotalIncome - month.TotalOutgoings)
            ),
            Result(whole.TotalIncome - whole.TotalOutgoings),
            Result(books.Report.Forecast.Result)
        );
        Line(
            Text(Translation.GetText("balance-at-months-end"), "t2"),
            booked.Select(month => Figure(month, month => month.Balance, "t2")),
            Text("", "t2"),
            Text("", "t2")
        );

        void Side(TextKey title, IReadOnlyList<BookKind> kinds, Func<ForecastMonth, double> plan, IBrush colour)
        {
            foreach (var kind in kinds)
            {
                var name = Text(Translation.GetText(kind.Name), "t2");
                ToolTip.SetTip(name, Glossary.Explain(kind.Name));
                Line(
                    name,
                    booked.Select(month => Figure(month, kind.Amount, "")),
                    Money(kind.Amount(whole), "bold"),
                    Money(kind.Amount(forecast), "t3")
                );
            }
            var sum = Text(Translation.GetText(title), "bold");
            sum.Foreground = colour;
            var ground = new Border { Background = Paint.Stripe, Margin = new Thickness(-8, 0) };
            Grid.SetRow(ground, grid.RowDefinitions.Count);
            Grid.SetColumnSpan(ground, grid.ColumnDefinitions.Count);
            grid.Children.Add(ground);
            Line(
                sum,
                booked.Select(
                    (month, place) => month == null ? Expected(place, plan) : Money(kinds.Sum(kind => kind.Amount(month)), "bold")
                ),
                Money(kinds.Sum(kind => kind.Amount(whole)), "bold"),
                Money(kinds.Sum(kind => kind.Amount(forecast)), "t3")
            );
        }

        // Months to come show the forecast. Months before the user's career or job began stay empty, because nothing is known of them.
        TextBlock Expected(int place, Func<ForecastMonth, double> plan) =>
            isRunning && months[place] > books.Today ? Money(plan(books.Report.Forecast.Months[place]), "t3") : Text("", "t3");

        void Line(Control name, IEnumerable<Control> figures, Control total, Control plan) =>
            grid.AddLine(1, [Fit(name), .. figures.Select(Fit), Fit(total), .. isRunning ? [Fit(plan)] : Array.Empty<Control>()]);

        static Control Fit(Control figure) => new Snug { Child = figure };
    }

    private static bool SameMonth(DateTime one, DateTime other) => (one.Year, one.Month) == (other.Year, other.Month);

    private TextBlock Text(string text, string look) =>
        Pose.Text(text, [.. look.Split(' ', StringSplitOptions.RemoveEmptyEntries), "name", compact ? "small" : "body"]);

    private TextBlock Money(double amount, string look) =>
        Text(Math.Round(amount) == 0 ? Columns.Missing : MonetaryHelpers.GetTableText(amount), look);

    /// <summary>An amount of a month; empty when nothing is known of the month.</summary>
    private TextBlock Figure(ClubMonthRec? month, Func<ClubMonthRec, double> amount, string look) =>
        month == null ? Text("", look) : Money(amount(month), look);

    private TextBlock Result(double amount)
    {
        var text = Money(amount, "bold");
        text.Foreground = amount < 0 ? Paint.Neg : Paint.Pos;
        return text;
    }
}
