namespace Zor.World;

/// <summary>
/// The ages at which players of each type reach their peak, with their weights. The second table is for great talents, who reach it
/// earlier.
/// </summary>
public static class PotentialAges
{
    // csharpier-ignore
    private static readonly int[][,] Keepers =
    [
        new[,] { { 24, 1 }, { 25, 2 }, { 26, 5 }, { 27, 10 }, { 28, 20 }, { 29, 40 }, { 30, 10 }, { 31, 5 }, { 32, 2 } },
        new[,] { { 22, 1 }, { 23, 1 }, { 24, 2 }, { 25, 5 }, { 26, 20 }, { 27, 40 }, { 28, 10 }, { 29, 5 }, { 30, 2 } },
    ];

    // csharpier-ignore
    private static readonly int[][,] Centre =
    [
        new[,] { { 23, 1 }, { 24, 1 }, { 25, 5 }, { 26, 10 }, { 27, 20 }, { 28, 40 }, { 29, 20 }, { 30, 10 }, { 31, 5 }, { 32, 2 } },
        new[,] { { 21, 1 }, { 22, 1 }, { 23, 2 }, { 24, 5 }, { 25, 10 }, { 26, 40 }, { 27, 20 }, { 28, 10 }, { 29, 5 }, { 30, 2 } },
    ];

    // csharpier-ignore
    private static readonly int[][,] Runners =
    [
        new[,] { { 23, 1 }, { 24, 1 }, { 25, 10 }, { 26, 20 }, { 27, 40 }, { 28, 20 }, { 29, 10 }, { 30, 5 }, { 31, 2 } },
        new[,] { { 21, 1 }, { 22, 1 }, { 23, 5 }, { 24, 10 }, { 25, 20 }, { 26, 20 }, { 27, 10 }, { 28, 5 }, { 29, 2 } },
    ];

    // csharpier-ignore
    private static readonly int[][,] WingBacks =
    [
        Runners[0],
        new[,] { { 21, 1 }, { 22, 1 }, { 23, 10 }, { 24, 20 }, { 25, 40 }, { 26, 20 }, { 27, 10 }, { 28, 5 }, { 29, 2 } },
    ];

    // csharpier-ignore
    private static readonly int[][,] DeepPlaymakers =
    [
        new[,] { { 24, 1 }, { 25, 1 }, { 26, 5 }, { 27, 10 }, { 28, 20 }, { 29, 40 }, { 30, 20 }, { 31, 10 }, { 32, 5 }, { 33, 2 } },
        new[,] { { 22, 1 }, { 23, 1 }, { 24, 2 }, { 25, 5 }, { 26, 20 }, { 27, 40 }, { 28, 20 }, { 29, 10 }, { 30, 5 }, { 31, 2 } },
    ];

    /// <summary>The table of a player type; the best talents have one of their own.</summary>
    public static int[,] Of(byte type, byte potential) =>
        (
            type switch
            {
                Constants.DescKeeper or Constants.DescModernKeeper => Keepers,
                Constants.DescFullback
                or Constants.DescBallWinningMid
                or Constants.DescBoxToBoxMid
                or Constants.DescWideMid
                or Constants.DescWinger
                or Constants.DescWideFwd => Runners,
                Constants.DescWingback => WingBacks,
                Constants.DescDeepPlaymaker => DeepPlaymakers,
                _ => Centre,
            }
        )[PlayerData.GetPotentialAgeRatingBracket(potential)];
}
