using static Zor.Core.Translation;

namespace Zor.Desktop;

public static partial class ScreenLabels
{
    // csharpier-ignore
    private static readonly ScreenLabel[] Squad =
    [
        new("OptionsBar/SquadButtons/FirstTeamButton/Text", Key("first-team")),
        new("OptionsBar/SquadButtons/ReserveTeamButton/Text", Key("reserve-team")),
        new("OptionsBar/SquadButtons/LoanedOutButton/Text", Key("loaned-out")),
        new("OptionsBar/Dropdown/Label", Key("general")),
        new("SquadContainer/PlayerGeneralHeaders/Pos", Key("Squad-Position")),
        new("SquadContainer/PlayerGeneralHeaders/Nat", Key("Squad-Nat")),
        new("SquadContainer/PlayerGeneralHeaders/Name", Key("Squad-Name")),
        new("SquadContainer/PlayerGeneralHeaders/Number", Key("Squad-Number")),
        new("SquadContainer/PlayerStatsHeader/Pos", Key("Squad-Position")),
        new("SquadContainer/PlayerStatsHeader/Nat", Key("Squad-Nat")),
        new("SquadContainer/PlayerStatsHeader/Name", Key("Squad-Name")),
        new("SquadContainer/PlayerStatsHeader/Number", Key("Squad-Number")),
        new("SquadContainer/PlayerAttrlHeader/Pos", Key("Squad-Position")),
        new("SquadContainer/PlayerAttrlHeader/Nat", Key("Squad-Nat")),
        new("SquadContainer/PlayerAttrlHeader/Name", Key("Squad-Name")),
        new("SquadContainer/PlayerAttrlHeader/Num", Key("Squad-Number")),
        new("SquadContainer/PlayerContractHeader/Pos", Key("Squad-Position")),
        new("SquadContainer/PlayerContractHeader/Nat", Key("Squad-Nat")),
        new("SquadContainer/PlayerContractHeader/Name", Key("Squad-Name")),
        new("SquadContainer/PlayerContractHeader/Number", Key("Squad-Number")),
        new("SquadContainer/PlayerGeneralHeaders/Info", Key("Squad-Info")),
        new("SquadContainer/PlayerGeneralHeaders/Age", Key("Squad-Age")),
        new("SquadContainer/PlayerGeneralHeaders/Wage", Key("wages")),
        new("SquadContainer/PlayerGeneralHeaders/PotentialRating", Key("potential")),
        new("SquadContainer/PlayerGeneralHeaders/Value", Key("Squad-Value")),
        new("SquadContainer/PlayerGeneralHeaders/Condition", Key("fitness-title")),
        new("SquadContainer/PlayerGeneralHeaders/PlayerMoral", Key("Squad-Mor")),
        new("SquadContainer/PlayerGeneralHeaders/Rating", Key("Squad-Rating")),
        new("SquadContainer/PlayerGeneralHeaders/Chemistry", Key("abbv-team-chemistry")),
        new("SquadContainer/PlayerStatsHeader/Appearances", Key("Squad-Apps")),
        new("SquadContainer/PlayerStatsHeader/Goals", Key("Squad-GoalsScored")),
        new("SquadContainer/PlayerStatsHeader/Assists", Key("Squad-Assists")),
        new("SquadContainer/PlayerStatsHeader/Duv", Key("DuV")),
        new("SquadContainer/PlayerStatsHeader/AverageRating", Key("Squad-AvgPerformance")),
        new("SquadContainer/PlayerAttrlHeader/Att", Key("attacking")),
        new("SquadContainer/PlayerAttrlHeader/Def", Key("defending")),
        new("SquadContainer/PlayerContractHeader/Age", Key("Squad-Age")),
        new("SquadContainer/PlayerContractHeader/Wage", Key("wages")),
        new("SquadContainer/PlayerContractHeader/Value", Key("Squad-Value")),
        new("SquadContainer/PlayerContractHeader/ContractYearsLeft", Key("contract-expiry")),
        new("SquadContainer/PlayerContractHeader/ContractExpireDate", Key("expire-date")),
        new("SquadContainer/PlayerContractHeader/status", Key("squad-status")),
    ];
}
