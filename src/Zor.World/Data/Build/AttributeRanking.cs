namespace Zor.World;

/// <summary>
/// Ranks a player's attributes from 1, his strongest, in the order of the attribute ids; 0 for attributes without a rank.
/// </summary>
public static class AttributeRanking
{
    public const int Attributes = 29;

    /// <summary>How many attributes have a rank at most.</summary>
    private const int MostCounted = 14;

    private static readonly int[] Keeper = [14, 12, 15, 13, 10, 16, 6, 2, 11, 1, 5, 4, 0, 8];

    /// <summary>What a line's players are usually best at, by attribute id.</summary>
    // csharpier-ignore
    private static readonly int[][] Strengths =
    [
        Keeper,
        [11, 10, 12, 2, 6, 5, 0, 25, 27, 21, 4, 8, 1, 19, 20, 18, 14, 16, 13, 17, 23, 22, 7, 24, 15],
        [21, 13, 19, 20, 27, 25, 1, 14, 16, 17, 7, 23, 22, 11, 18, 12, 2, 4, 15, 24, 0, 10, 8, 5, 6],
        [15, 14, 16, 1, 4, 17, 19, 7, 6, 5, 24, 13, 23, 27, 25, 21, 0, 18, 22, 8, 20, 2, 12, 11, 10],
    ];

    private static readonly int[] Wide = [4, 16, 18, 14, 7, 25, 19, 27, 13, 17, 21, 22, 15, 1, 23, 20, 24, 11, 12, 0, 2, 10, 5, 8, 6];

    public static int[] Next(SourcePlayer player, Chance chance)
    {
        const int Flanks = 128 | 512 | 1024 | 4096 | 8192 | 32768;
        int[] usual = ((int)player.Preferred & Flanks) != 0 ? Wide : Strengths[player.Line];
        var ranks = new int[Attributes];
        int rank = 1;
        foreach (
            int attribute in usual.Select((id, place) => (Id: id, At: place + chance.Bell() * 3.2)).OrderBy(a => a.At).Select(a => a.Id)
        )
            ranks[attribute] = rank <= MostCounted ? rank++ : 0;
        return ranks;
    }
}
