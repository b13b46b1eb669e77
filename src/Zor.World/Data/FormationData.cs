namespace Zor.World;

/// <summary>All formations that the game knows, and what the cells of the pitch's grid mean.</summary>
public static partial class FormationData
{
    public const int NumPositions = 16;
    public const int GridNumRows = 9;
    public const int GridNumCols = 7;

    /// <summary>The user's three formations, and the one that he is working on.</summary>
    public const int CustomFormationID1 = 29;
    public const int CustomFormationID2 = 30;
    public const int CustomFormationID3 = 31;
    public const int CustomFormationIDSoftSave = 32;

    /// <summary>The formation to play against any that is not among <see cref="UserFormations"/>, such as the user's own.</summary>
    public const byte CustomFormationCounter = 12;

    /// <summary>Formations that the shipped clubs may not start with.</summary>
    public static readonly int[] invalidFormationIds = [5, 7, 18, 21, 25];

    /// <summary>The formations that every user is offered, in this order.</summary>
    public static readonly byte[] UserFormations = [0, 26, 12, 20, 1, 3, 4, 5, 28];

    /// <summary>The formation to play against each of <see cref="UserFormations"/>.</summary>
    public static readonly byte[] OppositeFormations = [20, 12, 3, 12, 12, 3, 5, 26, 28];

    /// <summary>
    /// Formations in which clubs take clearly fewer points than with the same men in a 4-4-2, even if they are used to them: 5-4-1, 3-4-1-2,
    /// 4-3-1-2, 4-2-2-2, 4-3-2-1, 3-4-2-1, 4-2-4 and 3-4-3 with a diamond.
    /// </summary>
    public static readonly byte[] WeakFormations = [6, 8, 11, 14, 15, 17, 19, 27];

    private static readonly byte[] threeAtTheBack = [3, 4, 5, 6, 7, 8, 16, 17, 18, 21, 23, 25, 27];
    private static readonly byte[] fourAtTheBack = [0, 1, 2, 9, 10, 11, 12, 13, 14, 15, 19, 20, 22, 24, 26];

    /// <summary>How many defenders stand at the back, for the formations that have a fixed number.</summary>
    public static readonly IReadOnlyDictionary<byte, int> formation_num_defenders = threeAtTheBack
        .Select(id => (id, 3))
        .Concat(fourAtTheBack.Select(id => (id, 4)))
        .ToDictionary();

    /// <summary>The single positions in the order of their bits.</summary>
    public static readonly PlayerPosition[] AllPositions = Enumerable
        .Range(0, NumPositions)
        .Select(bit => (PlayerPosition)(1 << bit))
        .ToArray();

    /// <summary>The positions that are natural in each cell; empty until <see cref="MakeGridPos"/>.</summary>
    public static readonly PlayerPosition[,] g_black_gridpos = new PlayerPosition[GridNumRows, GridNumCols];

    /// <summary>All formations by their ids.</summary>
    public static List<Formation> Formations { get; set; } = [];

    /// <summary>Reads the formations from the static database and makes room for the user's own.</summary>
    public static void Initialise()
    {
        var tables = Game.GetInstance().StaticTables;
        var formations = tables.formationDataTbl.GetItems().Select(row => new Formation { Id = row.Id, Name = row.Name }).ToList();
        for (int id = CustomFormationID1; id <= CustomFormationIDSoftSave; id++)
            formations.Add(new Formation { Id = id });
        foreach (var row in tables.formationPositionDataTbl.GetItems())
            if (row.FormationId < formations.Count)
                formations[row.FormationId].SetFormationPositions(row);
        foreach (var row in tables.formationSquadPositionDataTbl.GetItems())
            formations[row.FormationId].SetRequiredSquadPositions(row);
        Formations = formations;
    }

    public static FormationDataFor2DPitch GetFormation(int formationId) => new(GridNumRows, GridNumCols, Formations[formationId].PosData);

    public static void MakeGridPos()
    {
        for (int position = 0; position < NumPositions; position++)
        for (int y = 0; y < GridNumRows; y++)
        for (int x = 0; x < GridNumCols; x++)
            if (Grid_outtapos_multi[position, y, x] == 0)
                g_black_gridpos[y, x] |= AllPositions[position];
    }

    public static FormationPositionGrid GetFormationPositionGrid(byte formationId) =>
        formation_num_defenders.GetValueOrDefault(formationId) == 3
            ? g_formation_grid_position_3_at_the_back
            : g_formation_grid_position_4_at_the_back;

    public static byte GetFormationToCounter(byte formationID)
    {
        int index = Array.IndexOf(UserFormations, formationID);
        return index >= 0 ? OppositeFormations[index] : CustomFormationCounter;
    }

    /// <summary>A formation as it is drawn on the flat pitch.</summary>
    public sealed record FormationDataFor2DPitch(int numrows, int numcols, FormationPosData[] positions);
}
