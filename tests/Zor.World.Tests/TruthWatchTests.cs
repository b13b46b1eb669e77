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
        watch = new TruthWatch(finding => findings.Add(FormattableString.Invariant(finding)));
        watch.Check();
    }

    public void Dispose() => world.Dispose();

    [Fact]
    public void NobodyThanksForMatchesThatHeDidNotGet()
    {
        var running = EventSystemFactory.Start(EventTypes.ConcernGameTime, player.Id)!;
        watch.Check();
        Assert.Empty(findings);
        player.ConcernsManagedClub!.PlayerGameTime.Concern = 1;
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

    /// <summary>Letters are sometimes read only days later, when the player may be fit again.</summary>
    [Theory]
    [InlineData(5, 0)]
    [InlineData(9, 1)]
    public void WhoeverIsStillHurtByHisLetterIsHurtOnHisPage(int days, int found)
    {
        MessageManager.PlayerInjuredFromTraining(player.Id, days, 100);
        world.Game.CurrentDate = world.Game.CurrentDate.AddDays(6);
        watch.Check();
        Assert.Equal(found, findings.Count);
    }

    /// <summary>The chairman may fill up the squad, also some days after somebody has left.</summary>
    [Theory]
    [InlineData(0, 2, 0)]
    [InlineData(0, 3, 1)]
    [InlineData(1, 3, 0)]
    [InlineData(1, 4, 1)]
    public void TheChairmanReplacesThoseWhoHaveLeft(int departures, int signings, int found)
    {
        var squad = Game.CurrentUserClubData!.squad;
        foreach (int id in squad.players.TakeLast(departures).ToList())
        {
            squad.players.Remove(id);
            MessageManager.PlayerReleased(id);
        }
        watch.Check();
        world.Game.CurrentDate = world.Game.CurrentDate.AddDays(8);
        for (int i = 0; i < signings; i++)
            MessageManager.ChairmanSignsPlayer(squad.players[i], new SquadGap(SquadGapKind.OwnPlayers, 21, 22));
        watch.Check();
        Assert.Equal(found, findings.Count);
    }
}
