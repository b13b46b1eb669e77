using static Zor.Core.Translation;

namespace Zor.Desktop;

public static partial class ScreenLabels
{
    // csharpier-ignore
    private static readonly ScreenLabel[] Finances =
    [
        new("SummaryPanel/Balance/CurrentTitle", Key("current-balance")),
        new("SummaryPanel/BuyNowButton/Text", Key("cash-injection")),
        new("SummaryPanel/WageBill/CurrentTitle", Key("wage-bill")),
        new("FinanceContainer/FinanceOverviewPanel/Income/Graph/Heading/Text", Key("balance-projection")),
        new("FinanceContainer/FinanceOverviewPanel/Income/Overview/Heading/Text", Key("income")),
        new("FinanceContainer/FinanceOverviewPanel/Income/Overview/Total/ItemS", Key("total-income")),
        new("FinanceContainer/FinanceOverviewPanel/Outgoings/Graph/Heading/Text", Key("overall-projection")),
        new("FinanceContainer/FinanceOverviewPanel/Outgoings/Overview/Heading/Text", Key("outgoings")),
        new("FinanceContainer/FinanceOverviewPanel/Outgoings/Overview/Total/ItemS", Key("total-expenditure")),
        new("FinanceContainer/FinanceDetailedPanel/ToggleButton/Text", Key("graph-list")),
        new("FinanceContainer/FinanceDetailedPanel/FinanceContainer/FinanceDetailedPanel/Income/Heading/Text", Key("income")),
        new("FinanceContainer/FinanceDetailedPanel/FinanceContainer/FinanceDetailedPanel/Income/List/Title/ItemS", Key("item")),
        new("FinanceContainer/FinanceDetailedPanel/FinanceContainer/FinanceDetailedPanel/Income/List/Title/Season", Key("gn-Season")),
        new("FinanceContainer/FinanceDetailedPanel/FinanceContainer/FinanceDetailedPanel/Income/List/Title/Week", Key("gn-Week")),
        new("FinanceContainer/FinanceDetailedPanel/FinanceContainer/FinanceDetailedPanel/Income/List/Row0/ItemS", Key("season-tickets"), Heading: false),
        new("FinanceContainer/FinanceDetailedPanel/FinanceContainer/FinanceDetailedPanel/Income/List/Row1/ItemS", Key("gate-receipts"), Heading: false),
        new("FinanceContainer/FinanceDetailedPanel/FinanceContainer/FinanceDetailedPanel/Income/List/Row2/ItemS", Key("tv-revenue"), Heading: false),
        new("FinanceContainer/FinanceDetailedPanel/FinanceContainer/FinanceDetailedPanel/Income/List/Row3/ItemS", Key("sponsor"), Heading: false),
        new("FinanceContainer/FinanceDetailedPanel/FinanceContainer/FinanceDetailedPanel/Income/List/Row4/ItemS", Key("merchandise"), Heading: false),
        new("FinanceContainer/FinanceDetailedPanel/FinanceContainer/FinanceDetailedPanel/Income/List/Row5/ItemS", Key("transfer-money-in"), Heading: false),
        new("FinanceContainer/FinanceDetailedPanel/FinanceContainer/FinanceDetailedPanel/Income/List/Row6/ItemS", Key("cash-injection"), Heading: false),
        new("FinanceContainer/FinanceDetailedPanel/FinanceContainer/FinanceDetailedPanel/Income/List/Row7/ItemS", Key("prize-money"), Heading: false),
        new("FinanceContainer/FinanceDetailedPanel/FinanceContainer/FinanceDetailedPanel/Income/List/Row8/ItemS", Key("other-income"), Heading: false),
        new("FinanceContainer/FinanceDetailedPanel/FinanceContainer/FinanceDetailedPanel/Income/List/Total/ItemS", Key("total-income"), Heading: false),
        new("FinanceContainer/FinanceDetailedPanel/FinanceContainer/FinanceDetailedPanel/Outcome/Headings/Text", Key("outgoings")),
        new("FinanceContainer/FinanceDetailedPanel/FinanceContainer/FinanceDetailedPanel/Outcome/List/Title/ItemS", Key("item")),
        new("FinanceContainer/FinanceDetailedPanel/FinanceContainer/FinanceDetailedPanel/Outcome/List/Title/Season", Key("gn-Season")),
        new("FinanceContainer/FinanceDetailedPanel/FinanceContainer/FinanceDetailedPanel/Outcome/List/Title/Week", Key("gn-Week")),
        new("FinanceContainer/FinanceDetailedPanel/FinanceContainer/FinanceDetailedPanel/Outcome/List/Row0/ItemS", Key("player-wages"), Heading: false),
        new("FinanceContainer/FinanceDetailedPanel/FinanceContainer/FinanceDetailedPanel/Outcome/List/Row1/ItemS", Key("staff-wages"), Heading: false),
        new("FinanceContainer/FinanceDetailedPanel/FinanceContainer/FinanceDetailedPanel/Outcome/List/Row2/ItemS", Key("ground-maintenance"), Heading: false),
        new("FinanceContainer/FinanceDetailedPanel/FinanceContainer/FinanceDetailedPanel/Outcome/List/Row3/ItemS", Key("training-ground"), Heading: false),
        new("FinanceContainer/FinanceDetailedPanel/FinanceContainer/FinanceDetailedPanel/Outcome/List/Row4/ItemS", Key("youth-academy"), Heading: false),
        new("FinanceContainer/FinanceDetailedPanel/FinanceContainer/FinanceDetailedPanel/Outcome/List/Row5/ItemS", Key("transfer-money-out"), Heading: false),
        new("FinanceContainer/FinanceDetailedPanel/FinanceContainer/FinanceDetailedPanel/Outcome/List/Row6/ItemS", Key("administration"), Heading: false),
        new("FinanceContainer/FinanceDetailedPanel/FinanceContainer/FinanceDetailedPanel/Outcome/List/Row7/ItemS", Key("overheads"), Heading: false),
        new("FinanceContainer/FinanceDetailedPanel/FinanceContainer/FinanceDetailedPanel/Outcome/List/Row8/ItemS", Key("other-outgoings"), Heading: false),
        new("FinanceContainer/FinanceDetailedPanel/FinanceContainer/FinanceDetailedPanel/Outcome/List/Total/ItemS", Key("total-expenditure"), Heading: false),
        new("FinanceButtons/OverviewButton/text", Key("overview")),
        new("FinanceButtons/DetailedButton/text", Key("detailed")),
    ];
}
