namespace Zor.World;

/// <summary>The positions that a formation asks for.</summary>
public sealed class FormationHelper
{
    /// <summary>By place in the line-up a set of <see cref="PlayerPosition"/>, of which a player must have one.</summary>
    public int[] formationPositions { get; } = new int[Team.Starters];

    /// <summary>How many places ask for the same.</summary>
    public Dictionary<int, int> formationPosCount { get; } = [];

    /// <summary>In line-up order.</summary>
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
