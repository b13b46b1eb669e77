/*
 * Flattens the figures gathered about a tier's under-21 players into plain columns that fit one
 * table row. Add copies them out of the parts of a SquadU21Composition, and the record works out
 * nothing itself.
 */
namespace Zor.World;

/// <summary>The players under 21 in the usual squad of a transfer tier.</summary>
public sealed class SquadU21CompositionRec
{
    /// <summary>
    /// Not marked as a key, so nothing here keeps a tier from having two rows.
    /// </summary>
    public int TransferTier { get; set; }

    public float AvgU21SquadSize { get; set; }

    public int MinU21SquadSize { get; set; }

    public int MaxU21SquadSize { get; set; }

    /// <summary>How many squads have no such player.</summary>
    public int U21SquadSize0 { get; set; }

    /// <summary>
    /// The three columns with Squad before U21 come from SquadPotential, the next three from
    /// Potential; a mix-up would still compile.
    /// </summary>
    public float AvgSquadU21Potential { get; set; }

    public int MinSquadU21Potential { get; set; }

    public int MaxSquadU21Potential { get; set; }

    public float AvgU21Potential { get; set; }

    public int MinU21Potential { get; set; }

    public int MaxU21Potential { get; set; }

    /// <summary>
    /// Of the loan figures only the averages are stored, without a lowest or highest value.
    /// </summary>
    public float AverageU21LoanedOutNumber { get; set; }

    public float AverageU21LoanedInNumber { get; set; }

    public void Add(int tierId, SquadU21Composition squadU21Composition)
    {
        TransferTier = tierId;
        AvgU21SquadSize = squadU21Composition.AverageCount.Calculate;
        MinU21SquadSize = squadU21Composition.AverageCount.MinValue;
        MaxU21SquadSize = squadU21Composition.AverageCount.MaxValue;
        U21SquadSize0 = squadU21Composition.AverageCount.Counter0;
        AvgSquadU21Potential = squadU21Composition.SquadPotential.Calculate;
        MinSquadU21Potential = squadU21Composition.SquadPotential.MinValue;
        MaxSquadU21Potential = squadU21Composition.SquadPotential.MaxValue;
        AvgU21Potential = squadU21Composition.Potential.Calculate;
        MinU21Potential = squadU21Composition.Potential.MinValue;
        MaxU21Potential = squadU21Composition.Potential.MaxValue;
        AverageU21LoanedOutNumber = squadU21Composition.AverageLoanedOutNumber.Calculate;
        AverageU21LoanedInNumber = squadU21Composition.AverageLoanedInNumber.Calculate;
    }
}
