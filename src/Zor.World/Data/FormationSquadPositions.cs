using static Zor.Core.PlayerPosition;

namespace Zor.World;

/// <summary>The squad that a formation asks for.</summary>
public sealed class FormationSquadPositions
{
    public List<RequiredSquadPosition> RequiredSquadPositions { get; } = [];

    /// <summary>A player on a flank may also stand in the lines beside his own, so two entries may ask for the same positions.</summary>
    public void SetRequiredSquadPositions(FormationSquadPositionDataRec row)
    {
        Add(GK, row.NumGK);
        Add(DL | DML, row.NumDL);
        Add(DR | DMR, row.NumDR);
        Add(DC, row.NumDC);
        Add(DL | DML, row.NumDML);
        Add(DR | DMR, row.NumDMR);
        Add(DMC, row.NumDMC);
        Add(DML | ML | AML, row.NumML);
        Add(DMR | MR | AMR, row.NumMR);
        Add(MC, row.NumMC);
        Add(AML | FL, row.NumAML);
        Add(AMR | FR, row.NumAMR);
        Add(AMC, row.NumAMC);
        Add(AML | FL, row.NumFL);
        Add(AMR | FR, row.NumFR);
        Add(FC, row.NumFC);
    }

    private void Add(PlayerPosition positions, int count)
    {
        if (count > 0)
            RequiredSquadPositions.Add(new RequiredSquadPosition(positions, count));
    }
}
