namespace Zor.World.Tests;

/// <summary>Compares what players say, and what the user tells them, with what has really happened.</summary>
[Collection(ProcessWide.Name)]
public sealed class TruthWatchTests : IDisposable
{
    private readonly MarketWorld world = new();
    private readonly List<string> findings = [];
    private readonly TruthWatch watch;
    private readonly PlayerData player;

    public TruthWatchTests()
    {
        world.Game.g_season.Schedule.schedule = new FixtureSetList();
        player = world.Player(MarketWorld.Own);
        watch = new TruthWatch(world.Game, finding => findings.Add(FormattableString.Invariant(finding)));
        watch.Check();
    }

    public void Dispose() => world.Dispose();

    [Fact]
    public void NobodyThanksForMatchesThatHeDidNotGet()
    {
        var running = EventSystemFactory.Start(EventTypes.ConcernGameTime, player.Id)!;
        watch.Check();
        Assert.Empty(findings);
        running.EventMessage!.Words.Add("msg-event-keptpromise-1");
        watch.Check();
        watch.Check();
        Assert.Contains(player.Name, Assert.Single(findings), StringComparison.Ordinal);
    }

    [Theory]
    [InlineData(true, 0)]
    [InlineData(false, 1)]
    public void WhoeverLeavesIsNamedInALetter(bool isNamed, int found)
    {
        Game.CurrentUserClubData!.squad.players.Remove(player.Id);
        if (isNamed)
            MessageManager.PlayerReleased(player.Id);
        watch.Check();
        Assert.Equal(found, findings.Count);
    }
}
