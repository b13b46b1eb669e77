namespace Zor.World.Tests;

/// <summary>The people of a small world over the years.</summary>
[Collection(ProcessWide.Name)]
public sealed class PeopleCensusTests(FewCountries world) : IClassFixture<FewCountries>
{
    [Fact]
    public void TheWorldKeepsItsShapeForTenSeasons()
    {
        Assert.NotNull(world);
        var (census, _) = Run(seed: 7, years: 10);
        Assert.Empty(census.Findings);
        Assert.Equal(11, census.Counts.Count);
        Assert.Equal(0, census.Counts[0].Made);
    }

    [Fact]
    public void TheSameSeedGivesTheSameCareerAndLookingChangesNothing()
    {
        var first = Run(seed: 3, years: 1);
        Assert.Equal(first.Fingerprint, Run(seed: 3, years: 1, looks: true).Fingerprint);
        Assert.NotEqual(first.Fingerprint, Run(seed: 4, years: 1).Fingerprint);
    }

    private static (PeopleCensus Census, string Fingerprint) Run(int seed, int years, bool looks = false)
    {
        var game = FewCountries.Load();
        NewCareer.Begin(game, Association.EnglandID, 0, seed);
        var census = new PeopleCensus(game);
        census.Count();
        var calendar = new PeopleCalendar(game)
        {
            MonthBegun = () =>
            {
                if (game.CurrentDate.Month == 7)
                    census.Count();
            },
        };
        while (game.CurrentDate.Date < game.StartDate.Date.AddYears(years))
        {
            calendar.PassDay();
            if (looks && game.CurrentDate.DayOfWeek == DayOfWeek.Sunday)
                PeopleLook.AtEverything(game, clubs: 5);
        }
        return (census, PeopleFingerprint.Of(game));
    }
}
