namespace Zor.World.Tests;

public class FixtureDataTests
{
    public static TheoryData<int, int> Served =>
        new()
        {
            { 4, 1 },
            { 5, 1 },
            { 2, 2 },
            { 4, 2 },
            { 5, 2 },
            { 8, 2 },
            { 10, 2 },
            { 12, 2 },
            { 14, 2 },
            { 16, 2 },
            { 18, 2 },
            { 20, 2 },
            { 22, 2 },
            { 24, 2 },
            { 10, 3 },
            { 12, 3 },
            { 8, 4 },
            { 10, 4 },
        };

    [Theory]
    [MemberData(nameof(Served))]
    public void EveryoneMeetsEveryoneOnceALeg(int clubs, int legs)
    {
        int[][][] table = FixtureData.GetFixtureArray(clubs, legs);
        int rounds = clubs - 1 + clubs % 2;
        Assert.Equal(legs * rounds, table.Length);
        foreach (var leg in table.Chunk(rounds))
        {
            Assert.All(leg, round => Assert.Equal(clubs / 2 * 2, round.SelectMany(match => match).Distinct().Count()));
            Assert.Equal(
                clubs * (clubs - 1) / 2,
                leg.SelectMany(round => round).Select(match => (match.Min(), match.Max())).Distinct().Count()
            );
            Assert.All(leg.SelectMany(round => round), match => Assert.True(match.Length == 2 && match.Min() >= 0 && match.Max() < clubs));
        }
        var venues = table.SelectMany(round => round).GroupBy(match => (match[0], match[1])).Select(group => group.Count());
        Assert.All(venues, times => Assert.InRange(times, legs / 2, (legs + 1) / 2));
    }

    [Theory]
    [InlineData(4, 2, 0, "0-1 2-3")]
    [InlineData(4, 2, 1, "3-0 1-2")]
    [InlineData(4, 2, 2, "2-0 1-3")]
    [InlineData(4, 2, 3, "1-0 3-2")]
    [InlineData(2, 2, 1, "1-0")]
    [InlineData(5, 2, 6, "0-3 2-4")]
    [InlineData(8, 2, 0, "7-0 5-2 3-4 1-6")]
    [InlineData(8, 2, 1, "0-5 2-3 4-1 6-7")]
    [InlineData(8, 2, 2, "2-0 4-5 6-3 1-7")]
    [InlineData(8, 2, 5, "7-4 2-6 0-1 5-3")]
    [InlineData(8, 4, 6, "6-4 1-2 3-0 5-7")]
    [InlineData(8, 4, 7, "0-7 2-5 4-3 6-1")]
    [InlineData(8, 4, 14, "7-0 5-2 3-4 1-6")]
    [InlineData(22, 2, 0, "0-21 1-20 2-19 3-18 4-17 5-16 6-15 7-14 8-13 9-12 10-11")]
    [InlineData(22, 2, 1, "21-11 12-10 13-9 14-8 15-7 16-6 17-5 18-4 19-3 20-2 0-1")]
    [InlineData(22, 2, 21, "21-10 9-11 8-12 7-13 6-14 5-15 4-16 3-17 2-18 1-19 0-20")]
    [InlineData(22, 2, 41, "21-0 20-1 19-2 18-3 17-4 16-5 15-6 14-7 13-8 12-9 11-10")]
    public void RoundsAndMatchesKeepTheirOrder(int clubs, int legs, int round, string expected) =>
        Assert.Equal(expected, string.Join(' ', FixtureData.GetFixtureArray(clubs, legs)[round].Select(match => $"{match[0]}-{match[1]}")));

    [Theory]
    [InlineData(6, 2, 20, 2)]
    [InlineData(12, 1, 4, 1)]
    [InlineData(10, 5, 20, 2)]
    [InlineData(8, 3, 10, 3)]
    public void AGroupThatNoTableFitsGetsAnother(int clubs, int legs, int clubsServed, int legsServed) =>
        Assert.Same(FixtureData.GetFixtureArray(clubsServed, legsServed), FixtureData.GetFixtureArray(clubs, legs));
}
