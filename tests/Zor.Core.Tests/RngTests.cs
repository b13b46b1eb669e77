using Zor.Core;

namespace Zor.Core.Tests;

public class RngTests
{
    [Theory]
    [InlineData(1, new[] { 16807, 282475249, 1622650073, 984943658, 1144108930 })]
    [InlineData(null, new[] { 0, 1, 16807 })]
    public void DrawsThePublishedSequence(int? seed, int[] expected)
    {
        var random = seed is int s ? new RNG(s) : new RNG();
        Assert.Equal(expected, expected.Select(_ => random.GetRand()).ToArray());
    }
}
