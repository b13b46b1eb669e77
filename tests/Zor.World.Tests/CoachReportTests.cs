namespace Zor.World.Tests;

/// <summary>What the coaches write about a player.</summary>
[Collection(ProcessWide.Name)]
public sealed class CoachReportTests : IDisposable
{
    private const short Own = 1;

    private readonly PlainWorld world = new();

    public CoachReportTests()
    {
        world.ClubWithSquad(Own, 24);
        world.ManageClub(Own);
        Facilities.Open(Own);
    }

    private Game Game => world.Game;

    public void Dispose() => world.Dispose();

    [Fact]
    public void TheCoachesWatchAPlayerForAMonth()
    {
        var player = world.Player(PlayerPosition.FL, 25, 70, 80, id: 900, club: Own);
        Game.clubData(Own)!.squad.AddPlayer(player.Id, eSquadAction.Ignore);
        var better = world.Player(PlayerPosition.FL, 25, 75, 80, id: 901, club: Own);
        Game.clubData(Own)!.squad.AddPlayer(better.Id, eSquadAction.Ignore);

        var report = new CoachReport().GenerateReport(player);
        Game.g_coachReports[player.Id] = report;
        Assert.Equal([better.Id, player.Id, player.Id], report.similarPlayerIDs);
        Assert.Equal((player.DisplayRating, PlainWorld.Start.AddDays(30)), (report.currentRating, report.dateend));
        Assert.Equal(.5, report.CoachingFacilityRating, 4);
        Assert.Contains(player.Surname, report.currentAbility, StringComparison.Ordinal);
        Assert.True(CoachReport.IsReportInProgress(player.Id));
        CoachReport.ActivateReportBoost(player.Id);
        Assert.False(CoachReport.IsReportInProgress(player.Id));
    }

    [Fact]
    public void ReportsAreKeptForHalfAYear()
    {
        Game.g_coachReports[1] = new CoachReport { dateend = new DateTime(2025, 1, 1) };
        Game.CurrentDate = new DateTime(2025, 7, 1);
        Scout.DeleteCoachReports();
        Assert.Single(Game.g_coachReports);
        Game.CurrentDate = new DateTime(2025, 7, 15);
        Scout.DeleteCoachReports();
        Assert.Empty(Game.g_coachReports);
    }

    [Theory]
    [InlineData(0, 1)]
    [InlineData(4, 1)]
    [InlineData(5, 2)]
    [InlineData(24, 5)]
    [InlineData(60, 6)]
    public void APlaceInTheClubIsOneOfSixBands(int place, int band) => Assert.Equal(band, CoachReport.ConvertPercentileToRanking(place));
}
