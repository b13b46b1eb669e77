using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>How income or outgoings are shared out.</summary>
public sealed class SharesPanel : Border
{
    private static readonly ISolidColorBrush[] Colours = [Paint.Pos, Paint.Info, Paint.Gold, Paint.Neg, Paint.T3];

    private SharesPanel(TextKey title, bool compact, params (TextKey Name, double Amount)[] kinds)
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

    public static SharesPanel OfIncome(BalanceSheet sheet, bool compact) =>
        new(
            "income-by-kind",
            compact,
            ("ticket-revenue", sheet.GateReceipts + sheet.SeasonTicketReceipts),
            ("commercial", sheet.TVRevenue + sheet.Merchandise + sheet.Hospitality + sheet.Sponsor),
            ("prize-money", sheet.PrizeMoney),
            ("cash-injection", sheet.CashInjection),
            ("transfers", sheet.TransfersIn)
        );

    public static SharesPanel OfOutgoings(BalanceSheet sheet, bool compact) =>
        new(
            "outgoings-by-kind",
            compact,
            ("player-wages", sheet.PlayerWages),
            ("facilities", sheet.GroundMaintenance + sheet.TrainingGround + sheet.YouthAcademy + sheet.OtherOutgoings),
            ("administration", sheet.Administration + sheet.StaffWages + sheet.Overheads),
            ("transfers", sheet.TransfersOut)
        );
}
