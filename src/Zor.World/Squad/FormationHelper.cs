namespace Zor.World;

/// <summary>The positions that a formation needs.</summary>
public sealed class FormationHelper
{
    /// <summary>For each place in the line-up a set of <see cref="PlayerPosition"/>, of which a player must be able to play one.</summary>
    public int[] formationPositions { get; } = new int[Team.Starters];

    /// <summary>How many places need the same positions.</summary>
    public Dictionary<int, int> formationPosCount { get; } = [];

    /// <summary>The different sets of positions, in the order of the line-up.</summary>
    public List<int> uniqueFormationPositions { get; } = [];

    public void FillFormationPositions(byte formationId)
    {
        var grid = FormationData.GetFormationPositionGrid(formationId).posGrid;
        foreach (var (place, cell) in FormationData.Formations[formationId].PosData.Index())
        {
            int position = (int)grid[cell.pos[1], cell.pos[0]];
            formationPositions[place] = position;
            int known = formationPosCount.GetValueOrDefault(position);
            if (known == 0)
                uniqueFormationPositions.Add(position);
            formationPosCount[position] = known + 1;
        }
    }
}
