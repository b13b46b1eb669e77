namespace Zor.World;

/// <summary>A line of the books.</summary>
/// <param name="Name">The key of its text.</param>
public sealed record BookKind(string Name, Func<BalanceSheet, double> Amount)
{
    public static IReadOnlyList<BookKind> Income { get; } =
    [
        new(Translation.Key("season-tickets"), sheet => sheet.SeasonTicketReceipts),
        new(Translation.Key("gate-receipts"), sheet => sheet.GateReceipts),
        new(Translation.Key("tv-revenue"), sheet => sheet.TVRevenue),
        new(Translation.Key("sponsor"), sheet => sheet.Sponsor),
        new(Translation.Key("merchandise"), sheet => sheet.Merchandise + sheet.Hospitality),
        new(Translation.Key("transfer-money-in"), sheet => sheet.TransfersIn),
        new(Translation.Key("cash-injection"), sheet => sheet.CashInjection),
        new(Translation.Key("prize-money"), sheet => sheet.PrizeMoney),
        new(Translation.Key("other-income"), sheet => sheet.OtherIncome),
    ];

    public static IReadOnlyList<BookKind> Outgoings { get; } =
    [
        new(Translation.Key("player-wages"), sheet => sheet.PlayerWages),
        new(Translation.Key("staff-wages"), sheet => sheet.StaffWages),
        new(Translation.Key("ground-maintenance"), sheet => sheet.GroundMaintenance),
        new(Translation.Key("training-ground"), sheet => sheet.TrainingGround),
        new(Translation.Key("youth-academy"), sheet => sheet.YouthAcademy),
        new(Translation.Key("transfer-money-out"), sheet => sheet.TransfersOut),
        new(Translation.Key("administration"), sheet => sheet.Administration),
        new(Translation.Key("overheads"), sheet => sheet.Overheads),
        new(Translation.Key("other-outgoings"), sheet => sheet.OtherOutgoings),
    ];
}
