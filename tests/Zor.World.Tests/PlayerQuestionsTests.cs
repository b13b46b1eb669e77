using TriggerPoint = Zor.World.RandomGameEvent.TriggerPoint;

namespace Zor.World.Tests;

/// <summary>Even in a squad full of worries, the players don't all speak at once.</summary>
[Collection(ProcessWide.Name)]
public sealed class PlayerQuestionsTests : IDisposable
{
    private readonly MarketWorld world = new();

    public PlayerQuestionsTests() => Game.g_season.Schedule.schedule = new FixtureSetList();

    private Game Game => world.Game;

    private List<PlayerData> Squad => Game.g_ClubData[MarketWorld.Own].squad.playerData;

    private List<RandomGameEvent> Pool => Game.eventSystemController.PooledEvents;

    public void Dispose() => world.Dispose();

    [Fact]
    public void FourQuestionsAreEnoughToReadAndTheOthersWaitOrLapse()
    {
        var worried = Squad.GetRange(3, 6);
        worried.ForEach(player => Worry(player, 1));
        Worry(worried[5], 2);
        Assert.Empty(Pool);
        PlayerQuestions.Hear();
        Assert.Equal([worried[5].Id, .. worried.Take(3).Select(player => player.Id)], Pool.Select(running => running.Int1));

        PlayerQuestions.Hear();
        Assert.Equal(4, Pool.Count);
        worried[3].ConcernsManagedClub!.PlayerGameTime.Concern = 0;
        world.User.messages.ForEach(letter => letter.Read = true);
        PlayerQuestions.Hear();
        Assert.Equal(worried[4].Id, Pool[^1].Int1);
        Assert.Equal(5, Pool.Count);
        Assert.DoesNotContain(Game.EventHistory, question => question.IsWaiting);
    }

    /// <summary>The user could only refuse.</summary>
    [Fact]
    public void WhoCannotBeSoldYetWaitsWithHisWishToLeave()
    {
        var player = Squad[3];
        player.LastTransferDate = Game.CurrentDate.AddMonths(-3);
        Worry(player, 3);
        PlayerQuestions.Hear();
        Assert.Empty(Pool);
        player.LastTransferDate = Game.CurrentDate.AddYears(-1);
        PlayerQuestions.Hear();
        Assert.Equal([0, 1], Assert.Single(Pool).StoredOptionIDs);
    }

    /// <summary>These events need a player of another club, or a rival for a place; the daily clean-up must not remove them.</summary>
    [Fact]
    public void WhatIsUnderWaySurvivesTheNextMorning()
    {
        var star = world.Player(MarketWorld.Seller);
        world.Market.BigPlayers.PlayersList.Add(star.Id, false);
        Assert.NotNull(EventSystemFactory.Start(EventTypes.SpotlightPlayer));
        foreach (var player in Squad)
            (player.SquadStatus, player.HiddenAttributes._handlingPressureValue) = (ePlayerSquadStatus.Rotation, 1);
        var newcomer = world.Player(MarketWorld.Own);
        var doubt = EventSystemFactory.Start(EventTypes.NewSigningConcern, newcomer.Id)!;
        EventSystemController.TriggerEvents(TriggerPoint.ConcernChange);
        Assert.Equal(2, Pool.Count);

        Game.g_ClubData[MarketWorld.Own].squad.players.Remove(((NewSigningConcernEvent)doubt).RecentlySignedPlayerID);
        EventSystemController.TriggerEvents(TriggerPoint.ConcernChange);
        Assert.Equal([(int)EventTypes.SpotlightPlayer], Pool.Select(running => running.EventID));
    }

    private static void Worry(PlayerData player, int level)
    {
        player.SquadStatus = ePlayerSquadStatus.KeyPlayer;
        player.ConcernsManagedClub!.PlayerGameTime.Concern = 0;
        for (int i = 0; i < level; i++)
            player.ConcernsManagedClub!.PlayerGameTime.IncreaseConcern(player);
    }
}
