namespace Zor.Core.Tests;

[Collection(ProcessWide.Name)]
public class ChanceTests
{
    private readonly RNG random;

    public ChanceTests()
    {
        ProcessWide.OpenCareer();
        random = Career.Current.Random;
    }

    [Fact]
    public void AShuffleRepeatsFromItsSeed()
    {
        List<int> list = Helpers.CreateRangedList(10);
        list.Shuffle();
        Assert.Equal([2, 8, 1, 7, 6, 9, 5, 4, 3, 0], list);
        Assert.Equal(2007237709, random.GetSeed());
    }

    [Theory]
    [InlineData(0, 1)]
    [InlineData(1, 16807)]
    [InlineData(2, 282475249)]
    [InlineData(3, 1622650073)]
    public void AShuffleDrawsOnceAnElementAndLeavesNoneInItsPlace(int count, int stateAfter)
    {
        List<int> shuffled = [.. Enumerable.Range(0, count)];
        shuffled.Shuffle();
        Assert.Equal(stateAfter, random.GetSeed());
        Assert.True(count < 2 || shuffled.Index().All(entry => entry.Index != entry.Item));
    }

    [Fact]
    public void PicksMapTheirOneDrawInTwoWays()
    {
        List<int> ten = Helpers.CreateRangedList(10);
        Assert.Equal(0, ten.RandomElement());
        random.SetSeed(1);
        Assert.Equal(16807 % 10, ten.SelectRandomElement());
        Assert.Equal(16807, random.GetSeed());
    }

    [Fact]
    public void OnlyOneOfThePicksDrawsOnAnEmptyList()
    {
        Assert.Throws<ArgumentOutOfRangeException>(() => new List<int>().RandomElement());
        Assert.Equal(1, random.GetSeed());
        Assert.Throws<ArgumentOutOfRangeException>(() => new List<int>().SelectRandomElement());
        Assert.Equal(16807, random.GetSeed());
    }

    [Fact]
    public void WeightsDecideAndZeroWeightsNeverWin()
    {
        for (int i = 0; i < 50; i++)
            Assert.Equal(
                9,
                WeightedRand.GetValue(
                    new[,]
                    {
                        { 7, 0 },
                        { 9, 5 },
                    }
                )
            );
        random.SetSeed(1);
        Assert.Equal(
            0,
            WeightedRand.GetValue([
                [7, 0],
                [8, 0],
            ])
        );
        Assert.Equal(16807, random.GetSeed());
        // 282475249 modulo 10 is 9, which only the last weight covers.
        Assert.Equal(3, WeightedRand.GetValue(new byte[][] { [1, 4], [2, 5], [3, 1] }));
    }
}
