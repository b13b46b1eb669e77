using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>How a season's income or outgoings are shared out.</summary>
public sealed class SharesPanel : Border
{
    private static readonly ISolidColorBrush[] Colours = [Paint.Pos, Paint.Info, Paint.Gold, Paint.Neg, Paint.T3];

    private SharesPanel(string title, bool compact, params (string Name, double Amount)[] kinds)
    {
        Classes.Add("panel");
        Padding = new Thickness(16, compact ? 10 : 14, 16, compact ? 12 : 20);
        var parts = kinds
            .Index()
            .Select(kind => new ChartPart(Translation.GetText(kind.Item.Name), kind.Item.Amount, Colours[kind.Index]))
            .ToList();
        var pie = new PieView();
        pie.Chart.Parts = parts;
        pie.ShowLegend(parts);
        Child = new DockPanel
        {
            VerticalSpacing = compact ? 6 : 12,
            Children =
            {
                new TextBlock
                {
                    Classes = { "panelTitle", "name" },
                    Text = Translation.GetText(title),
                    [DockPanel.DockProperty] = Dock.Top,
                },
                pie,
            },
        };
    }

    public static SharesPanel OfIncome(BalanceSheet season, bool compact) =>
        new(
            "season-income",
            compact,
            ("ticket-revenue", season.GateReceipts + season.SeasonTicketReceipts),
            ("commercial", season.TVRevenue + season.Merchandise + season.Hospitality + season.Sponsor),
            ("prize-money", season.PrizeMoney),
            ("cash-injection", season.CashInjection),
            ("transfers", season.TransfersIn)
        );

    public static SharesPanel OfOutgoings(BalanceSheet season, bool compact) =>
        new(
            "season-outgoings",
            compact,
            ("player-wages", season.PlayerWages),
            ("facilities", season.GroundMaintenance + season.TrainingGround + season.YouthAcademy + season.OtherOutgoings),
            ("administration", season.Administration + season.StaffWages + season.Overheads),
            ("transfers", season.TransfersOut)
        );
}
