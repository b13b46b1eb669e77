namespace Zor.World;

/// <summary>A line of the books.</summary>
/// <param name="Name">The key of its text.</param>
public sealed record BookKind(TextKey Name, Func<BalanceSheet, double> Amount)
{
    public static IReadOnlyList<BookKind> Income { get; } =
    [
        new("season-tickets", sheet => sheet.SeasonTicketReceipts),
        new("gate-receipts", sheet => sheet.GateReceipts),
        new("tv-revenue", sheet => sheet.TVRevenue),
        new("sponsor", sheet => sheet.Sponsor),
        new("merchandise", sheet => sheet.Merchandise),
        new("hospitality", sheet => sheet.Hospitality),
        new("transfer-money-in", sheet => sheet.TransfersIn),
        new("cash-injection", sheet => sheet.CashInjection),
        new("prize-money", sheet => sheet.PrizeMoney),
        new("other-income", sheet => sheet.OtherIncome),
    ];

    public static IReadOnlyList<BookKind> Outgoings { get; } =
    [
        new("player-wages", sheet => sheet.PlayerWages),
        new("staff-wages", sheet => sheet.StaffWages),
        new("ground-maintenance", sheet => sheet.GroundMaintenance),
        new("training-ground", sheet => sheet.TrainingGround),
        new("youth-academy", sheet => sheet.YouthAcademy),
        new("transfer-money-out", sheet => sheet.TransfersOut),
        new("administration", sheet => sheet.Administration),
        new("overheads", sheet => sheet.Overheads),
        new("other-outgoings", sheet => sheet.OtherOutgoings),
    ];
}
