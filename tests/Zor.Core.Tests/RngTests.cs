namespace Zor.Core.Tests;

public class RngTests
{
    [Theory]
    [InlineData(1, new[] { 16807, 282475249, 1622650073, 984943658, 1144108930 })]
    [InlineData(null, new[] { 0, 1, 16807 })]
    [InlineData(int.MinValue, new[] { 2147466840 })]
    public void DrawsThePublishedSequence(int? seed, int[] expected)
    {
        var random = seed is int s ? new RNG(s) : new RNG();
        Assert.Equal(expected, expected.Select(_ => random.GetRand()).ToArray());
    }

    [Fact]
    public void TheTenThousandthDrawAfterSeedOneIsThePublishedOne()
    {
        var random = new RNG(1);
        for (int i = 1; i < 10_000; i++)
            random.GetRand();
        Assert.Equal(1043618065, random.GetRand());
    }

    [Fact]
    public void TheZeroStateCountsOnAcrossSeeds()
    {
        var random = new RNG();
        random.GetRand();
        random.GetRand();
        random.SetSeed(0);
        Assert.Equal([2, 33614], new[] { random.GetRand(), random.GetRand() });
        random.SetSeed(int.MaxValue);
        Assert.Equal(3, random.GetRand());
    }

    [Fact]
    public void AMaximumOfZeroGivesZeroWithoutADraw()
    {
        var random = new RNG(77);
        Assert.Equal(0.0, random.GetRand(0) + random.GetRand(-5, 0) + random.Range(3, 0) + random.GetRand(2.0, 0.0));
        Assert.Equal(77, random.GetSeed());
    }

    [Fact]
    public void RangesKeepTheirOddEnds()
    {
        var random = new RNG(1);
        Assert.Equal(5, random.GetRand(5, 5));
        Assert.Equal(16807, random.GetSeed());
        for (int i = 0; i < 1000; i++)
        {
            Assert.InRange(random.GetRand(10, 5), 10, 13);
            Assert.InRange(random.GetRand(-3), 0, 2);
            Assert.InRange(random.GetRandByteLessThan(100), 0, 99);
            Assert.InRange(random.Range(-5, 5), -5, 4);
        }
    }

    [Fact]
    public void RangeTruncatesTowardZero()
    {
        var random = new RNG(1);
        Assert.Equal([-4, 0, 1, 4, -3, -2, -4, 3, 2, -2], Enumerable.Range(0, 10).Select(_ => random.Range(-5, 5)));
    }

    /// <summary>With double precision anywhere on the way the digits would differ, and in time the whole career.</summary>
    [Fact]
    public void FractionsAreSinglePrecision()
    {
        Assert.Equal(0.01680699922144413, new RNG(1).GetRand(0.0, 1.0));
        Assert.Equal(0.10336139798164368, new RNG(1).GetRand(0.1, 0.3));
        Assert.Equal((1, -1, -1), (new Rand(1).Toss(0.02f), new Rand(1).Toss(0.01f), new Rand(1).Toss(float.NaN)));
    }

    [Fact]
    public void ABellCurveOfNothingDrawsNothing()
    {
        var random = new RNG(1);
        Assert.True(float.IsNaN(random.BellCurve(0)));
        Assert.Equal(-0.5f, random.BellCurve(-2));
        Assert.Equal(1, random.GetSeed());
    }
}
