namespace Zor.World;

/// <summary>The scale from 35 to 99 on which people see ratings.</summary>
public static class DisplayScale
{
    private const double Lowest = 35;
    private const double Highest = 99;

    /// <summary>Keepers and the types that mostly defend show one point less.</summary>
    public static double Of(double rating, byte playerRole)
    {
        double shown = 36 + (rating - PlayerData.MinRating) / 39 * 63;
        if (
            playerRole
            is Constants.DescKeeper
                or Constants.DescStopper
                or Constants.DescGeneralDef
                or Constants.DescFullback
                or Constants.DescBallWinningMid
        )
            shown--;
        return Math.Clamp(shown, Lowest, Highest);
    }
}
