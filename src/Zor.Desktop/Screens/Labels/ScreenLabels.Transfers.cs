using static Zor.Core.Translation;

namespace Zor.Desktop;

public static partial class ScreenLabels
{
    // csharpier-ignore
    private static readonly ScreenLabel[] ClubTransfers =
    [
        new("ClubTransferButtons/TransfersIn/text", Key("transfers-in")),
        new("ClubTransferButtons/TransfersOut/text", Key("transfers-out")),
        new("ClubTransferButtons/LoansIn/text", Key("loans-in")),
        new("ClubTransferButtons/LoansOut/text", Key("loans-out")),
        new("ClubTransferButtons/ShortList/text", Key("short-list")),
        new("TransfersInContainer/ScrollView/Viewport/TransferPanel/NoPlayerInfo/PlayerContent/PlayerName", Key("no-players")),
        new("TransfersOutContainer/ScrollView/Viewport/TransferPanel/NoPlayerInfo/PlayerContent/PlayerName", Key("no-players")),
        new("LoansInContainer/ScrollView/Viewport/TransferPanel/NoPlayerInfo/PlayerContent/PlayerName", Key("no-players")),
        new("LoansOutContainer/ScrollView/Viewport/TransferPanel/NoPlayerInfo/PlayerContent/PlayerName", Key("no-players")),
        new("TransfersInContainer/PlayerStatsHeader/Pos", Key("Squad-Position")),
        new("TransfersInContainer/PlayerStatsHeader/Nation", Key("Squad-Nat")),
        new("TransfersInContainer/PlayerStatsHeader/Name", Key("Squad-Name")),
        new("TransfersInContainer/PlayerStatsHeader/Age", Key("Squad-Age")),
        new("TransfersInContainer/PlayerStatsHeader/Rating", Key("Squad-Rating")),
        new("TransfersOutContainer/PlayerStatsHeader/Pos", Key("Squad-Position")),
        new("TransfersOutContainer/PlayerStatsHeader/Nation", Key("Squad-Nat")),
        new("TransfersOutContainer/PlayerStatsHeader/Name", Key("Squad-Name")),
        new("TransfersOutContainer/PlayerStatsHeader/Age", Key("Squad-Age")),
        new("TransfersOutContainer/PlayerStatsHeader/Rating", Key("Squad-Rating")),
        new("LoansInContainer/PlayerStatsHeader/Pos", Key("Squad-Position")),
        new("LoansInContainer/PlayerStatsHeader/Nation", Key("Squad-Nat")),
        new("LoansInContainer/PlayerStatsHeader/Name", Key("Squad-Name")),
        new("LoansInContainer/PlayerStatsHeader/Age", Key("Squad-Age")),
        new("LoansInContainer/PlayerStatsHeader/Rating", Key("Squad-Rating")),
        new("LoansOutContainer/PlayerStatsHeader/Pos", Key("Squad-Position")),
        new("LoansOutContainer/PlayerStatsHeader/Nation", Key("Squad-Nat")),
        new("LoansOutContainer/PlayerStatsHeader/Name", Key("Squad-Name")),
        new("LoansOutContainer/PlayerStatsHeader/Age", Key("Squad-Age")),
        new("LoansOutContainer/PlayerStatsHeader/Rating", Key("Squad-Rating")),
        new("ShortListContainer/PlayerStatsHeader/Pos", Key("Squad-Position")),
        new("ShortListContainer/PlayerStatsHeader/Nation", Key("Squad-Nat")),
        new("ShortListContainer/PlayerStatsHeader/Name", Key("Squad-Name")),
        new("ShortListContainer/PlayerStatsHeader/Age", Key("Squad-Age")),
        new("ShortListContainer/PlayerStatsHeader/Rating", Key("Squad-Rating")),
        new("TransfersInContainer/PlayerStatsHeader/PlayerValue", Key("Squad-Value")),
        new("TransfersInContainer/PlayerStatsHeader/ClubToFrom", Key("club-from")),
        new("TransfersInContainer/PlayerStatsHeader/TransferFee", Key("amount")),
        new("TransfersOutContainer/PlayerStatsHeader/PlayerValue", Key("Squad-Value")),
        new("TransfersOutContainer/PlayerStatsHeader/ClubToFrom", Key("club-to")),
        new("TransfersOutContainer/PlayerStatsHeader/TransferFee", Key("amount")),
        new("LoansInContainer/PlayerStatsHeader/PlayerValue", Key("Squad-Value")),
        new("LoansInContainer/PlayerStatsHeader/ClubToFrom", Key("club-from")),
        new("LoansOutContainer/PlayerStatsHeader/PlayerValue", Key("Squad-Value")),
        new("LoansOutContainer/PlayerStatsHeader/ClubToFrom", Key("club-to")),
        new("ShortListContainer/PlayerStatsHeader/Club", Key("club")),
        new("ShortListContainer/PlayerStatsHeader/Value", Key("Squad-Value")),
        new("ShortListContainer/PlayerStatsHeader/Remove", Key("delete")),
    ];

    private static readonly ScreenLabel[] TransferList =
    [
        new("Container/TransferListHeader/PlayerPos/Text", Key("Squad-Position")),
        new("Container/TransferListHeader/PlayerName/Text", Key("Squad-Name")),
        new("Container/TransferListHeader/PlayerRating/Text", Key("Squad-Rating")),
        new("Container/TransferListHeader/Club/Text", Key("Squad-Club")),
        new("Container/TransferListHeader/Value/Text", Key("Squad-Value")),
    ];
}
