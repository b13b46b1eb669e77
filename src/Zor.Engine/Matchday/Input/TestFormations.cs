using Zor.Core;

namespace ME;

/// <summary>Four formations for matches without a career, by the ids that the game knows them by.</summary>
public static class TestFormations
{
    public const int f442 = 0;
    public const int f433 = 1;
    public const int f352 = 4;
    public const int f4231 = 12;

    /// <summary>Column and row of each shirt number: 1 the goalkeeper, 7 and 11 on the flanks, 9 in front.</summary>
    public static readonly IReadOnlyDictionary<int, FormationPosData[]> All = new Dictionary<int, FormationPosData[]>
    {
        [f442] = Cells((3, 0), (0, 2), (2, 1), (4, 1), (6, 2), (2, 5), (0, 5), (4, 5), (2, 8), (4, 8), (6, 5)),
        [f433] = Cells((3, 0), (0, 2), (2, 1), (4, 1), (6, 2), (3, 4), (0, 7), (2, 5), (3, 8), (4, 5), (6, 7)),
        [f352] = Cells((3, 0), (0, 4), (1, 1), (3, 1), (5, 1), (3, 4), (2, 5), (4, 5), (2, 8), (4, 8), (6, 4)),
        [f4231] = Cells((3, 0), (0, 2), (2, 1), (4, 1), (6, 2), (2, 4), (0, 6), (4, 4), (3, 8), (3, 6), (6, 6)),
    };

    private static FormationPosData[] Cells(params ReadOnlySpan<(int column, int row)> cells)
    {
        var places = new FormationPosData[cells.Length];
        for (int i = 0; i < cells.Length; i++)
            places[i] = new FormationPosData(cells[i].column, cells[i].row);
        return places;
    }
}
