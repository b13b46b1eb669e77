namespace Zor.World;

/// <remarks>The best and the worst at clubs.</remarks>
public sealed partial class ManagedClubProfile : ManagedTeamProfile
{
    public OrderedDictionary<int, CustomFormation> CustomFormations { get; set; } = [];

    public InvestorObjective CurInvestorObjective { get; set; } = new();

    public int RecordSigningAmount { get; set; }

    public int RecordSigningPlayerID { get; set; }

    public int RecordSigningReceivedAmount { get; set; }

    public int RecordSigningReceivedPlayerID { get; set; }

    public short GoalsScoredSeason { get; set; }

    public short GoalsConcededSeason { get; set; }

    public short CleanSheetsSeason { get; set; }

    public short AverageAttendanceSeason { get; set; }

    public short HomeMatchesSeason { get; set; }
}
