namespace Zor.World.Tests;

/// <summary>The user's match between the calendar and the engine.</summary>
[Collection(ProcessWide.Name)]
public sealed class WatchedMatchTests : IClassFixture<FewCountries>, IDisposable
{
    private readonly Game game;

    public WatchedMatchTests(FewCountries world)
    {
        Assert.NotNull(world);
        Shell.Current = new HeadlessShell();
        Shell.CurrentScreen = Constants.CLUB_OVERVIEW_SCREEN;
        game = FewCountries.NewCareer();
    }

    public void Dispose()
    {
        Shell.Current = new HeadlessShell();
        Shell.CurrentScreen = 0;
    }

    [Fact]
    public void TheResultOfAMatchThatTheEngineHasPlayedStandsInTheCareer()
    {
        var user = game.CurrentManagedClub;
        var fixture = game.g_season.Schedule.Index.OfTeam(user.ClubID, GameMode.Club)[0];
        new ContinueRun(game).To(fixture.Time.Date);
        TacticsController.AutoPickTeam();
        int[] fitness = FitnessOfTheEleven();

        for (int presses = 0; presses < 10 && !fixture.IsPlayed; presses++)
            game.Continue();

        Assert.True(fixture.IsPlayed);
        Assert.Equal(fixture.homeScore + fixture.awayScore, fixture.goal.Count);
        Assert.Equal(100, fixture.fixtureClubs!.Sum(side => side.possession));
        Assert.All(fixture.fixtureClubs!, side => Assert.All(side.playerFixtureData.Take(Team.Starters), line => Assert.Equal(0, line.timeStarted)));
        var lines = fixture.fixtureClubs!.SelectMany(side => side.playerFixtureData).ToList();
        Assert.All(fixture.goal, goal => Assert.Contains(lines, line => line.Id == goal.playerid && line.timeStarted <= goal.time));
        Assert.Contains(lines, line => line.Id == fixture.manofmatch && line.TimePlayed >= 30);
        Assert.True(FitnessOfTheEleven().Sum() < fitness.Sum());
        Assert.False(game.App.ReturningFromMatchday);

        int[] FitnessOfTheEleven() => [.. user.currentTactics.lineUp.Take(Team.Starters).Select(id => Game.playerData(id).Fitness)];
    }
}
