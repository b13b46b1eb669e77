namespace Zor.World.Tests;

/// <summary>Single kicks made up for shoot-outs of which only the result is known.</summary>
public sealed class ShootOutStoryTests
{
    private static readonly int[] home = [.. Enumerable.Range(1, 11)],
        away = [.. Enumerable.Range(101, 11)];

    [Theory]
    [InlineData(3, 0)]
    [InlineData(1, 3)]
    [InlineData(4, 1)]
    [InlineData(2, 4)]
    [InlineData(4, 3)]
    [InlineData(5, 3)]
    [InlineData(4, 5)]
    [InlineData(6, 5)]
    public void TheLastKickDecidesAndTheScoreIsThatOfTheMatch(int homeGoals, int awayGoals)
    {
        for (int seed = 1; seed < 60; seed++)
        {
            var kicks = PenaltyShootout.Tell(homeGoals, awayGoals, home, away, seed)!;
            Assert.Equal((homeGoals, awayGoals), (kicks[^1].homeScore, kicks[^1].awayScore));
            Assert.Equal(homeGoals + awayGoals, kicks.Count(kick => kick.scored));
            Assert.All(kicks.Zip(kicks.Skip(1)), pair => Assert.NotEqual(pair.First.isHome, pair.Second.isHome));
            Assert.All(kicks.GroupBy(kick => kick.taker), man => Assert.Single(man));
            for (int taken = 1; taken <= kicks.Count; taken++)
                Assert.Equal(taken == kicks.Count, IsDecided(kicks, taken));
        }
    }

    [Fact]
    public void OtherResultsAreNotMadeUp() => Assert.Null(PenaltyShootout.Tell(9, 8, home, away, 1));

    private static bool IsDecided(List<PenaltyKick> kicks, int taken)
    {
        bool homeFirst = kicks[0].isHome;
        var now = kicks[taken - 1];
        var (first, second) = homeFirst ? (now.homeScore, now.awayScore) : (now.awayScore, now.homeScore);
        return PenaltyShootout.isShootoutWinner(first, second, (taken + 1) / 2, taken / 2) != 0;
    }
}
