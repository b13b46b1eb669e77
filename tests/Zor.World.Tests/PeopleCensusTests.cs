namespace Zor.World.Tests;

/// <summary>The people of a small world over the years.</summary>
[Collection(ProcessWide.Name)]
public sealed class PeopleCensusTests(FewCountries world) : IClassFixture<FewCountries>
{
    [Fact]
    public void TheWorldKeepsItsShapeForTenSeasons()
    {
        Assert.NotNull(world);
        var run = Run(seed: 7, years: 10, looks: false);
        Assert.Empty(run.Census.Findings);
        Assert.Equal(11, run.Census.Counts.Count);
        foreach (var country in run.Game.g_PlayerData.Values.Where(player => player.IsRespawn).GroupBy(player => player.CountryDataID))
        {
            int namesakes = country.CountBy(player => player.Forename).Max(name => name.Value);
            Assert.InRange(namesakes / (double)country.Count(), 0, 0.05);
        }
    }

    [Fact]
    public void TheSameSeedGivesTheSameCareerAndLookingChangesNothing()
    {
        string first = PeopleFingerprint.Of(Run(seed: 3, years: 1, looks: false).Game);
        Assert.Equal(first, PeopleFingerprint.Of(Run(seed: 3, years: 1, looks: true).Game));
        Assert.NotEqual(first, PeopleFingerprint.Of(Run(seed: 4, years: 1, looks: false).Game));
    }

    [Fact]
    public void AUserWhoDoesNothingKeepsASquadAndTrueBooks()
    {
        var club = FewCountries.Load().g_ClubData.Values.First(club => club.AssociationID == Association.EnglandID);
        var run = Run(seed: 5, years: 5, looks: false, club.ID);
        Assert.Empty(run.Census.Findings);
        Assert.Equal(5, run.Messages.Count(message => message.TemplateID == MessageID.Chairman_Invests));
        Assert.NotEmpty(run.Game.ManagedClubProfile.ObjectivesList.ClubObjectives);
    }

    private static PeopleRun Run(int seed, int years, bool looks, short club = 0)
    {
        var run = new PeopleRun(FewCountries.Load(), Association.EnglandID, club, seed) { Looks = looks };
        run.To(run.Game.StartDate.Date.AddYears(years));
        return run;
    }
}
