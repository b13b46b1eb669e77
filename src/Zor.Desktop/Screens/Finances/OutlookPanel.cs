using Avalonia.Controls;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>What week and season have brought so far, and how the season should end.</summary>
public sealed class OutlookPanel : Border
{
    public OutlookPanel(ClubBooks books, bool compact)
    {
        Classes.Add("panel");
        Classes.Add("padded");
        var report = books.Report;
        double season = report.IncomeDetail.SeasonIncome - report.OutgoingsDetail.SeasonOutgoings,
            forecast = report.Forecast.Result;
        var facts = new TitleValueList
        {
            RowHeight = compact ? 30 : 46,
            Facts =
            [
                Result(Translation.GetText("this-week"), report.IncomeDetail.WeeklyIncome - report.OutgoingsDetail.WeeklyOutgoings),
                Result(Translation.GetText("season-so-far"), season),
                Result(Translation.GetText("season-forecast"), forecast),
                new(Translation.GetText("wage-bill"), Translation.GetText("wages-a-week", ("Amount", Wages.Short(books.Club.PlayerWages)))),
                new(Translation.GetText("ticket"), MonetaryHelpers.GetLongValueText(Economy.GetPriceAtTheGate(books.Club), true)),
                new(
                    Translation.GetText("usual-crowd"),
                    Translation.GetText(
                        "number-of-number",
                        ("Number", Count(Economy.GetCrowdWith(books.Club, 0))),
                        ("Total", Count(Economy.OpenSeats(books.Club)))
                    )
                ),
            ],
        };
        var soFar = Statement(season < 0 ? "finance-summary-neg-season" : "finance-summary-pos-season", season);
        soFar.IsVisible = season != 0;
        Child = Pose.Column(
            compact ? 2 : 4,
            Pose.Text(Translation.GetText("season-name", ("Season", report.SeasonHeader)), "panelTitle"),
            facts,
            soFar,
            // The text named "pos" warns of a loss, and the one named "neg" says that none is expected.
            Statement(forecast < 0 ? "finance-projections-pos" : "finance-projections-neg", forecast)
        );
    }

    private static Fact Result(string title, double amount) =>
        new(title, MonetaryHelpers.GetValueTextPrecise(amount, true), Colour(amount));

    private static TextBlock Statement(TextKey key, double amount)
    {
        var text = Pose.Text(Translation.GetText(key), "small", "wrap");
        text.Foreground = Colour(amount);
        return text;
    }

    private static ISolidColorBrush Colour(double amount) => amount < 0 ? Paint.Neg : Paint.Pos;

    private static string Count(int number) => number.ToString("N0", AppState.Culture);
}
