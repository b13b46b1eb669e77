namespace Zor.World.Tests;

/// <summary>A club managed for a season by the computer's user of the career tool.</summary>
[Collection(ProcessWide.Name)]
public sealed class SensibleUserTests : IClassFixture<FewCountries>
{
    public SensibleUserTests(FewCountries world) => Assert.NotNull(world);

    [Fact]
    public void HeDealsWithinHisMeansAndKeepsASquadThatCanPlay()
    {
        var game = FewCountries.NewCareer();
        List<string> deeds = [];
        var user = new SensibleUser(game) { Decided = deeds.Add };
        var watch = new UserSeasonWatch(game);
        var run = new ContinueRun(game);
        while (game.CurrentDate < new DateTime(2024, 7, 1))
        {
            run.To(game.CurrentDate.Date.AddDays(1));
            user.Act();
            watch.EndDay();
        }
        watch.BeforeNewSeasons();
        run.To(game.CurrentDate.AddHours(2));
        watch.AfterNewSeasons();

        var season = Assert.Single(watch.Seasons);
        Assert.True(season.LowestBalance > 0);
        Assert.InRange(season.Players, 20, 40);
        Assert.InRange(season.Place, 1, season.Clubs);
        Assert.True(season.Books.Sponsor > 0);
        foreach (string deed in new[] { "signs", "is sold", "builds" })
            Assert.Contains(deeds, told => told.Contains(deed, StringComparison.Ordinal));
    }
}
