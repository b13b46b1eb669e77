/*
 * Pins small helpers to known numbers: curves, ranges and line crossings in cGameutil, the
 * landmarks of cPlaces, the draws of cRand and the names of engineStates. No match is played, and
 * the tests share only a constant curve.
 */
namespace ME.Tests;

public class GameutilTests
{
    /// <summary>
    /// Pairs of input and score: (0, 0), (10, 1) and (20, 3). Beyond an end the last slope goes on,
    /// so 30 gives 3 + 10 * 0.2 = 5 and -5 gives -0.5.
    /// </summary>
    private static readonly float[] Curve = [0f, 0f, 10f, 1f, 20f, 3f];

    [Theory]
    [InlineData(15f, 2f)]
    [InlineData(-5f, -0.5f)]
    [InlineData(30f, 5f)]
    [InlineData(10f, 1f)]
    public void ACurveGoesOnBeyondItsEnds(float t, float expected) => Assert.Equal(expected, cGameutil.scoreFromArray(t, Curve));

    /// <summary>
    /// The limits 0, 10 and 20 stand for -1, 0 and 1. Values between them are scaled, 5 to -0.5,
    /// and values outside are cut off, 25 to 1.
    /// </summary>
    [Theory]
    [InlineData(5f, -0.5f)]
    [InlineData(15f, 0.5f)]
    [InlineData(25f, 1f)]
    [InlineData(-1f, -1f)]
    [InlineData(10f, 0f)]
    public void ScoresRunFromBehindToAhead(float value, float expected) =>
        Assert.Equal(expected, cGameutil.GetScoreBetweenLimits(value, 0f, 10f, 20f));

    [Fact]
    public void RangesMayRunDownwards()
    {
        Assert.Equal(0.5f, cGameutil.limitRange(5f, 10f, 0f));
        Assert.Equal(1f, cGameutil.limitRange(20f, 0f, 10f));
        Assert.Equal(0.6f, cGameutil.ApplyWeight(0.5f, 0.2f), 6);
    }

    /// <summary>
    /// The first line runs from (0, 0) to (10, 0), so 0 and 10 only touch its ends and 12 misses
    /// it.
    /// </summary>
    [Theory]
    [InlineData(5f, true)]
    [InlineData(0f, false)]
    [InlineData(10f, false)]
    [InlineData(12f, false)]
    public void SegmentsThatOnlyTouchDoNotCross(float x, bool cross)
    {
        Assert.Equal(cross, cGameutil.AreLinesIntersecting(default, new(10f, 0f), new(x, -1f), new(x, 1f), true));
        Assert.Equal(cross, cGameutil.AreLinesIntersecting(default, new(10f, 0f), new(x, -1f), new(x, 1f), false));
    }

    [Fact]
    public void DefendersHeadForTheirOwnEnd()
    {
        var places = new cPlaces();
        // The goal mouth runs from -3.66 over 7.32 m. However wide the attacker is, the point
        // stops at four fifths of it, here 2.196.
        Assert.Equal(-3.66f + 0.8f * 7.32f, places.GetClosestGoalLinePoint(1, new(30f, 100f)).vy, 4);
        Assert.Equal(-52f, places.GetClosestGoalLinePoint(0, new(30f, 100f)).vx);
        Assert.Equal(20.15f, places.GetClosestGoalLinePoint(0, new(0f, 39f)).vy, 4);
        Assert.True(places.penaltyArea[0].Contains(places.penaltySpot[0]));
        Assert.False(places.sixYardBox[0].Contains(places.penaltySpot[0]));
        Assert.False(places.penaltyArea[1].Contains(new(35.5f, 0f)));
    }

    [Fact]
    public void AnEmptyListCostsNoDraw()
    {
        var rand = new cRand(7);
        // An empty list gives the default value and leaves the seed alone, so later draws stay the
        // same.
        Assert.Equal(0, rand.list(new List<int>()));
        Assert.Equal(7, rand.getSeed());
        Assert.Equal(0.016807f, new cRand(1).Float());
        Assert.Equal((-1, 1), (rand.Toss(0f), rand.Toss(1f)));
    }

    [Fact]
    public void StatesKeepTheirNumbers()
    {
        Assert.Equal("HALF_END_DEPART_END", engineStates.GetConstantName(212));
        // A number without a state gives an empty name and no exception.
        Assert.Equal("", engineStates.GetConstantName(4));
    }
}
