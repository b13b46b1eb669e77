using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>The income and outgoings that the club plans for the whole season, by kind.</summary>
public sealed class SeasonPlanPanel : Border
{
    public SeasonPlanPanel(FinanceReport report, bool compact)
    {
        Classes.Add("panel");
        Padding = new Thickness(compact ? 12 : 16, compact ? 10 : 14);
        var season = report.Plan;
        var table = new Grid { ColumnDefinitions = new ColumnDefinitions("*,Auto,Auto"), ColumnSpacing = compact ? 8 : 12 };
        var hopes = Pose.Text(Translation.GetText("plan-counts-on-prizes"), "small", "t3", "wrap");
        hopes.IsVisible = season.PrizeMoney > report.Forecast.Season.PrizeMoney;
        DockPanel.SetDock(hopes, Dock.Bottom);
        Child = new DockPanel { Children = { hopes, table } };
        Line(
            Pose.Text(Translation.GetText("season-plan"), "panelTitle", "name"),
            Pose.Label(Translation.GetText("income"), "caption"),
            Pose.Label(Translation.GetText("outgoings"), "caption")
        );
        Kind("ticket-revenue", season.SeasonTicketReceipts + season.GateReceipts, null);
        Kind("commercial", season.TVRevenue + season.Merchandise + season.Hospitality + season.Sponsor + season.OtherIncome, null);
        Kind("prize-money", season.PrizeMoney, null);
        Kind("cash-injection", season.CashInjection, null);
        Kind("player-wages", null, season.PlayerWages);
        Kind("facilities", null, season.GroundMaintenance + season.TrainingGround + season.YouthAcademy + season.OtherOutgoings);
        Kind("administration", null, season.Administration + season.StaffWages + season.Overheads);
        Kind("transfers", season.TransfersIn, season.TransfersOut);
        Line(
            Pose.Text(Translation.GetText("total"), "bold", "name"),
            Money(season.TotalIncome, "bold"),
            Money(season.TotalOutgoings, "bold")
        );
        double profit = season.TotalIncome - season.TotalOutgoings;
        var result = Pose.Text(MonetaryHelpers.GetValueTextPrecise(profit, true), "sub");
        result.Foreground = profit > 0 ? Paint.Pos : Paint.Neg;
        Line(Pose.Text(Translation.GetText("profit-loss"), "bold", "name"), null, result);

        void Kind(TextKey key, double? income, double? outgoings) =>
            Line(
                Pose.Text(Translation.GetText(key), "t2", "name"),
                income is { } more ? Money(more, "bold") : null,
                outgoings is { } less ? Money(less, "bold") : null
            );

        void Line(params Control?[] cells) => table.AddLine(1, cells);
    }

    private static TextBlock Money(double amount, string look) =>
        Pose.Text(Math.Round(amount) == 0 ? Columns.Missing : MonetaryHelpers.GetValueTextPrecise(amount, true), look);
}
