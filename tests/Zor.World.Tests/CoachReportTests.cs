namespace Zor.World.Tests;

/// <summary>What the coaches say about a player.</summary>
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

    public void Dispose() => world.Dispose();

    [Theory]
    [InlineData(30, 50)]
    [InlineData(70, 80)]
    [InlineData(99, 99)]
    public void TheCoachesFindWordsForEverybody(byte rating, byte potential)
    {
        var player = world.Player(PlayerPosition.FL, 20, rating, potential, id: 900, club: Own);
        Game.clubData(Own)!.squad.AddPlayer(player.Id, eSquadAction.Ignore);
        foreach (string words in new[] { CoachReport.GetCurrentAbilityString(player), CoachReport.GetPotentialAbilityString(player) })
        {
            Assert.Contains(player.Surname, words, StringComparison.Ordinal);
            Assert.DoesNotContain('{', words);
        }
    }

    [Fact]
    public void TheCoachesDoNotChangeTheirMindsFromOneLookToTheNext()
    {
        var player = world.Player(PlayerPosition.FL, 20, 70, 80, id: 900, club: Own);
        Game.clubData(Own)!.squad.AddPlayer(player.Id, eSquadAction.Ignore);
        Assert.Single(
            Enumerable
                .Range(0, 20)
                .Select(_ => (CoachReport.GetCurrentAbilityString(player), CoachReport.GetPotentialAbilityString(player)))
                .Distinct()
        );
    }
}
