using TriggerPoint = Zor.World.RandomGameEvent.TriggerPoint;

namespace Zor.World.Tests;

/// <summary>The way from a worry to a message, an answer, a promise and its outcome.</summary>
[Collection(ProcessWide.Name)]
public sealed class DecisionEventTests : IDisposable
{
    private readonly MarketWorld world = new();
    private readonly PlayerData player;

    public DecisionEventTests()
    {
        Game.g_season.Schedule.schedule = new FixtureSetList();
        player = world.Player(MarketWorld.Own);
        player.SquadStatus = ePlayerSquadStatus.NotNeeded;
    }

    private Game Game => world.Game;

    private List<RandomGameEvent> Pool => Game.eventSystemController.PooledEvents;

    private PlayerConcernsManagedClub AtClub => player.ConcernsManagedClub!;

    public void Dispose()
    {
        world.Dispose();
    }

    [Fact]
    public void AWorryThatGrowsBringsOneQuestion()
    {
        Worry();
        Worry();
        var question = Assert.Single(world.User.messages);
        Assert.Equal([question], EventSystemController.UrgentMessages);
        Assert.Equal(
            [MessageChain.Speaker.Date, MessageChain.Speaker.Player],
            MessageChain.Read(question.Text).Select(line => line.Speaker)
        );
        Assert.Equal([0, 1, 2], Game.eventSystemController.EventOf(question)!.StoredOptionIDs);
        Assert.DoesNotContain("{", string.Concat(Pool[0].StoredOptionTexts.Append(question.Text)));
    }

    [Theory]
    // The user promises a better status and keeps it or not, refuses, or refuses and puts the player on the transfer list.
    [InlineData(0, ePlayerSquadStatus.Backup, 1, 0, 0)]
    [InlineData(0, ePlayerSquadStatus.NotNeeded, 2 - 2, 0, 1)]
    [InlineData(1, ePlayerSquadStatus.NotNeeded, -1, 1, 0)]
    [InlineData(2, ePlayerSquadStatus.NotNeeded, -2, 1, 0)]
    public void TheAnswerAndWhatFollowsChangeHisMood(int option, ePlayerSquadStatus then, int mood, int refusals, int broken)
    {
        Worry();
        EventSystemController.Answer(Pool[0], option);
        Assert.False(world.User.messages[0].HasResponses);
        player.SquadStatus = then;
        for (int day = 0; day < 70 && Pool.Count > 0; day++)
            Pass(1);
        Assert.Empty(Pool);
        Assert.Equal(
            (mood, refusals, broken),
            (
                AtClub.MoraleModifiers.Sum(memory => memory.MoraleModifier),
                AtClub.PlayerMemory.RefusalCount,
                AtClub.PlayerMemory.BrokenPromiseCount
            )
        );
        Assert.Equal(option == 2, player.IsOnTransferList);
    }

    [Fact]
    public void SilenceIsANoButNotWhileTheUserReads()
    {
        Worry();
        var question = Assert.Single(Pool);
        GameLoopController.Instance.Page = Constants.INBOX_SCREEN;
        Pass(3);
        Assert.Contains(question, Pool);
        GameLoopController.Instance.Page = Constants.SQUAD_LIST_SCREEN;
        Pass(1);
        Assert.DoesNotContain(question, Pool);
        Assert.Equal(1, AtClub.PlayerMemory.RefusalCount);
    }

    /// <summary>The user has done what he wanted, though he never answered.</summary>
    [Fact]
    public void WhoHasGotHisWayDoesNotMissAWord()
    {
        Worry();
        player.SquadStatus = ePlayerSquadStatus.Backup;
        Pass(4);
        Assert.Equal((0, 0, 0), (Pool.Count, AtClub.PlayerMemory.RefusalCount, AtClub.MoraleModifiers.Count));
    }

    [Fact]
    public void WhoLeavesTakesHisMattersWithHim()
    {
        Worry();
        Game.g_ClubData[MarketWorld.Own].squad.players.Remove(player.Id);
        EventSystemController.TriggerEvents(TriggerPoint.PostMatch);
        Assert.Empty(Pool);
        Assert.False(world.User.messages[0].HasResponses);
    }

    [Fact]
    public void PlayersForget()
    {
        AtClub.AddMoraleModifier(new(EventMoraleModifier.MoraleModifierID.None, "", -2, Game.CurrentDate.AddDays(2)));
        Pass(1);
        Assert.Single(AtClub.MoraleModifiers);
        Pass(1);
        Assert.Empty(AtClub.MoraleModifiers);
    }

    [Theory]
    [InlineData(1, EventTypes.ConcernGameTime)]
    [InlineData(3, EventTypes.ConcernTransferRequest)]
    public void TheStrongestWorryIsARequestToLeave(sbyte level, EventTypes type) =>
        Assert.Equal(type, new PlayerConcernGameTime { Concern = level }.Question);

    [Fact]
    public void WhoWantedToLeaveStaysWhenNothingDrivesHimAway()
    {
        player.SquadStatus = ePlayerSquadStatus.KeyPlayer;
        AtClub.PlayerGameTime.Concern = 3;
        var request = EventSystemFactory.Start(EventTypes.ConcernTransferRequest, player.Id)!;
        EventSystemController.Answer(request, 1);
        Pass(70);
        Assert.Contains(request, Pool);
        AtClub.PlayerGameTime.Concern = 2;
        Pass(1);
        Assert.DoesNotContain(request, Pool);
        Assert.Equal(
            [MessageChain.Speaker.Date, MessageChain.Speaker.Player],
            MessageChain.Read(request.EventMessage!.Text).TakeLast(2).Select(line => line.Speaker)
        );
    }

    /// <summary>Eight months on the list are the user's time to sell him.</summary>
    [Fact]
    public void WhoMayGoAndFindsNoClubFeelsLetDownOnce()
    {
        player.SquadStatus = ePlayerSquadStatus.KeyPlayer;
        AtClub.PlayerGameTime.Concern = 3;
        var request = EventSystemFactory.Start(EventTypes.ConcernTransferRequest, player.Id)!;
        EventSystemController.Answer(request, 0);
        Pass(240);
        Assert.Equal(0, AtClub.PlayerMemory.BrokenPromiseCount);
        Pass(20);
        Assert.Equal((true, 1), (Pool.Contains(request), AtClub.PlayerMemory.BrokenPromiseCount));
    }

    [Fact]
    public void WhoIsSoldAndWaitsForTheWindowDoesNotAskToLeave()
    {
        world.SetWindow(isOpen: false);
        var deal = world.Bid(MarketWorld.Rival, player, 5_000_000);
        (deal.Date, deal.ContractInfo) = (Game.CurrentDate.AddDays(30), new ContractInfo());
        world.Market.CreatePendingTransfer(deal, false);
        AtClub.PlayerGameTime.Concern = 3;
        Assert.Null(EventSystemFactory.Start(EventTypes.ConcernTransferRequest, player.Id));
    }

    private void Worry()
    {
        AtClub.ContractSquadStatusExtra.Concern = 0;
        AtClub.ContractSquadStatusExtra.Process(player);
        PlayerQuestions.Hear();
    }

    private void Pass(int days)
    {
        for (int i = 0; i < days; i++)
        {
            Game.CurrentDate = Game.CurrentDate.AddDays(1);
            EventSystemController.TriggerEvents(TriggerPoint.NewDay);
        }
    }
}
