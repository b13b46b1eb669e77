namespace Zor.World.Tests;

[Collection(ProcessWide.Name)]
public sealed class ChampionsWatchTests : IDisposable
{
    private readonly PlainWorld world = new();

    public void Dispose() => world.Dispose();

    [Theory]
    // One champion of eleven years is one too many. Of nine years one league in ten may have one, but not two.
    [InlineData(10, 0, 0)]
    [InlineData(11, 0, 1)]
    [InlineData(9, 8, 0)]
    [InlineData(9, 9, 1)]
    [InlineData(11, 9, 2)]
    public void EternalChampionsAreFound(int first, int second, int found)
    {
        world.Club(1);
        world.Club(2);
        List<FormattableString> findings = [];
        var watch = new ChampionsWatch(world.Game, new WorldFigures(), findings.Add);
        for (short id = 1; id <= 10; id++)
        {
            int reign = id switch
            {
                1 => first,
                2 => second,
                _ => 1,
            };
            var league = new LeagueData { Id = id, Division = 1 };
            for (short year = 0; year < 20; year++)
                league.Honours[(short)(2040 - year)] = (short)(year < reign ? 1 : 2 + year % 2);
            watch.EndSeason(league);
        }
        watch.EndYear();
        Assert.Equal(found, findings.Count);
    }
}
