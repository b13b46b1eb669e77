namespace Zor.World;

/// <summary>The scale from 35 to 99 on which people see ratings.</summary>
public static class DisplayScale
{
    private const double Lowest = 35;
    private const double Highest = 99;

    public static double Of(double rating, byte playerRole) =>
        Math.Clamp(36 + (rating - PlayerData.MinRating) / 39 * 63 - Deduction(playerRole), Lowest, Highest);

    /// <summary>Keepers and the types that mostly defend show one point less.</summary>
    private static int Deduction(byte playerRole) =>
        playerRole
            is Constants.DescKeeper
                or Constants.DescStopper
                or Constants.DescGeneralDef
                or Constants.DescFullback
                or Constants.DescBallWinningMid
            ? 1
            : 0;
}
