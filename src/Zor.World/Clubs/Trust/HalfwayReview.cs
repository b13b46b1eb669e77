namespace Zor.World;

/// <summary>What a board says of a place depends on the place that it had expected.</summary>
public static class HalfwayReview
{
    private const int AsExpectedWithin = 2;
    private const int PlacesInSight = 5;

    /// <summary>
    /// Where the top of a table ends and its bottom begins, and up to which expected place Europe is no news, as shares of the table.
    /// </summary>
    private const double Top = .3,
        Bottom = .67,
        EuropeExpected = .2;

    /// <param name="place">Counted from 1.</param>
    /// <param name="expected">The expected place, counted in the same way; 0 when nothing was expected.</param>
    /// <returns>Null where there is nothing to say.</returns>
    public static HalfwayStatement? On(int place, int expected, int clubs, bool canGoUp, bool isInEurope)
    {
        if (place == 1)
            return HalfwayStatement.InTheLead;
        int better = expected == 0 ? 0 : expected - place;
        if (better < -AsExpectedWithin)
            return place > clubs * Bottom ? HalfwayStatement.Worried : HalfwayStatement.HopedForMore;
        if (place <= clubs * Top)
        {
            if (canGoUp && place <= PlacesInSight)
                return HalfwayStatement.PromotionIsOn;
            // A place in Europe is no news where it was expected.
            if (isInEurope && !canGoUp && (expected == 0 || expected > clubs * EuropeExpected))
                return HalfwayStatement.EyesOnEurope;
        }
        if (better > AsExpectedWithin)
            return HalfwayStatement.BetterThanExpected;
        if (place >= clubs / 2)
            return HalfwayStatement.AsExpected;
        return canGoUp ? HalfwayStatement.MoreIsPossible
            : isInEurope ? HalfwayStatement.AsExpected
            : null;
    }
}
