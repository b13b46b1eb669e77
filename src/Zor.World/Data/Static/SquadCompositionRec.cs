namespace Zor.World;

/// <summary>The usual squad of a transfer tier.</summary>
public sealed class SquadCompositionRec
{
    public int TransferTier { get; set; }

    public float AvgSquadSize { get; set; }

    public int MinSquadSize { get; set; }

    public int MaxSquadSize { get; set; }

    public float AvgTeamAge { get; set; }

    public int MinTeamAge { get; set; }

    public int MaxTeamAge { get; set; }

    public float AvgTeamValue { get; set; }

    public int MinTeamValue { get; set; }

    public int MaxTeamValue { get; set; }

    public float AvgTeamRating { get; set; }

    public int MinTeamRating { get; set; }

    public int MaxTeamRating { get; set; }

    public float AvgTeamPotential { get; set; }

    public int MinTeamPotential { get; set; }

    public int MaxTeamPotential { get; set; }

    public float AverageLoanedOutNumber { get; set; }

    public float AverageLoanedInNumber { get; set; }

    public int OldestInTeam { get; set; }

    public int WeakestInTeam { get; set; }

    public void Add(int tierId, SquadComposition squadComposition)
    {
        TransferTier = tierId;
        AvgSquadSize = squadComposition.SquadSize.Calculate;
        MinSquadSize = squadComposition.SquadSize.MinValue;
        MaxSquadSize = squadComposition.SquadSize.MaxValue;
        AvgTeamAge = squadComposition.TeamAge.Calculate;
        MinTeamAge = squadComposition.TeamAge.MinValue;
        MaxTeamAge = squadComposition.TeamAge.MaxValue;
        AvgTeamValue = squadComposition.TeamValue.Calculate;
        MinTeamValue = squadComposition.TeamValue.MinValue;
        MaxTeamValue = squadComposition.TeamValue.MaxValue;
        AvgTeamRating = squadComposition.TeamRating.Calculate;
        MinTeamRating = squadComposition.TeamRating.MinValue;
        MaxTeamRating = squadComposition.TeamRating.MaxValue;
        AvgTeamPotential = squadComposition.TeamPotential.Calculate;
        MinTeamPotential = squadComposition.TeamPotential.MinValue;
        MaxTeamPotential = squadComposition.TeamPotential.MaxValue;
        AverageLoanedOutNumber = squadComposition.AverageLoanedOutNumber.Calculate;
        AverageLoanedInNumber = squadComposition.AverageLoanedInNumber.Calculate;
        OldestInTeam = squadComposition.OldestInTeam;
        WeakestInTeam = squadComposition.WeakestInTeam;
    }
}
