namespace Zor.World;

/// <summary>The players under 21 in the usual squad of a transfer tier.</summary>
public sealed class SquadU21Composition
{
    public MinMaxAvgValue SquadPotential { get; } = new();

    public MinMaxAvgValue Potential { get; } = new();

    public AverageValue AverageLoanedOutNumber { get; } = new();

    public AverageValue AverageLoanedInNumber { get; } = new();

    /// <summary>How many of them a squad has.</summary>
    public MinMaxAvgValue AverageCount { get; } = new();

    public void Initialise(SquadU21CompositionRec row)
    {
        SquadPotential.Initialise(row.MinSquadU21Potential, row.MaxSquadU21Potential, row.AvgSquadU21Potential);
        Potential.Initialise(row.MinU21Potential, row.MaxU21Potential, row.AvgU21Potential);
        AverageLoanedOutNumber.Add(row.AverageU21LoanedOutNumber);
        AverageLoanedInNumber.Add(row.AverageU21LoanedInNumber);
        AverageCount.Initialise(row.MinU21SquadSize, row.MaxU21SquadSize, row.AvgU21SquadSize);
    }

    public bool IsPlayerSuitableForClub(PlayerData playerData, Club clubData) =>
        Potential.IsInRange(playerData.GeneratedPotential) && clubData.squad.Under21ActualCount <= AverageCount.MaxValue;
}
