using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>How income or outgoings are shared out, a bar for each kind.</summary>
public sealed class SharesPanel : Border
{
    private SharesPanel(TextKey title, bool compact, params (TextKey Name, double Amount)[] kinds)
    {
        Classes.Add("panel");
        Padding = new Thickness(16, compact ? 10 : 14);
        double all = kinds.Sum(kind => kind.Amount);
        var rows = new Grid { RowSpacing = compact ? 4 : 8 };
        foreach (var (row, (name, amount)) in kinds.Index())
        {
            rows.RowDefinitions.Add(new RowDefinition(1, GridUnitType.Star));
            rows.Children.Add(Share(Translation.GetText(name), amount, all > 0 ? amount / all : 0, compact));
            Grid.SetRow(rows.Children[^1], row);
        }
        var sum = Pose.Text(Money(all), compact ? "bold" : "sub");
        sum[DockPanel.DockProperty] = Dock.Right;
        Child = new DockPanel
        {
            VerticalSpacing = compact ? 4 : 12,
            Children =
            {
                new DockPanel
                {
                    Children = { sum, Pose.Text(Translation.GetText(title), "panelTitle", "name") },
                    [DockPanel.DockProperty] = Dock.Top,
                },
                new SnugBlock { Child = rows },
            },
        };
    }

    public static SharesPanel OfIncome(BalanceSheet sheet, bool compact) =>
        new(
            "income-by-kind",
            compact,
            ("ticket-revenue", sheet.GateReceipts + sheet.SeasonTicketReceipts),
            ("commercial", sheet.TVRevenue + sheet.Merchandise + sheet.Hospitality + sheet.Sponsor + sheet.OtherIncome),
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

    private static StackPanel Share(string name, double amount, double part, bool compact)
    {
        var figures = Pose.Row(
            12,
            Pose.Text(Money(amount), compact ? "bold" : "sub"),
            new TextBlock
            {
                Classes = { "t2" },
                Text = part > 0 ? part.ToString("P0", AppState.Culture) : "",
                MinWidth = 40,
                TextAlignment = Avalonia.Media.TextAlignment.End,
                VerticalAlignment = VerticalAlignment.Center,
            }
        );
        figures[DockPanel.DockProperty] = Dock.Right;
        var share = Pose.Column(
            compact ? 4 : 8,
            new DockPanel { Children = { figures, Pose.Label(name, "t2") } },
            new FillBar
            {
                FillAmount = part,
                Fill = Paint.ClubLine,
                Height = 8,
            }
        );
        share.VerticalAlignment = VerticalAlignment.Center;
        return share;
    }

    private static string Money(double amount) =>
        Math.Round(amount) == 0 ? Columns.Missing : MonetaryHelpers.GetValueTextPrecise(amount, true);
}
