using TriggerPoint = Zor.World.RandomGameEvent.TriggerPoint;

namespace Zor.World.Tests;

/// <summary>Even in a squad full of worries, the players don't all speak at once.</summary>
[Collection(ProcessWide.Name)]
public sealed class PlayerQuestionsTests : IDisposable
{
    private const int WeeksOfMatches = 20;

    private readonly MarketWorld world = new();

    public PlayerQuestionsTests()
    {
        Game.ChosenCountries = [1];
        Game.g_season.Schedule.schedule = new FixtureSetList();
        Game.g_season.seasonIdStringManager.AddEntry("2023/2024");
        // Without matches no player asks for a place in the team.
        for (int week = 0; week < WeeksOfMatches; week++)
            Game.g_season.Schedule.AddFixture(
                new Fixture
                {
                    TeamIDs = [MarketWorld.Own, MarketWorld.Rival],
                    competitiontype = (int)CompetitionType.League,
                    CompetitionID = 1,
                },
                PlainWorld.Start.Date.AddDays(7 * week + 3).AddHours(15)
            );
    }

    private Game Game => world.Game;

    private List<PlayerData> Squad => Game.g_ClubData[MarketWorld.Own].squad.playerData;

    private List<RandomGameEvent> Pool => Game.eventSystemController.PooledEvents;

    public void Dispose() => world.Dispose();

    [Fact]
    public void TheGravestComesFirstAndTheOthersWaitOrLapse()
    {
        var (bored, content, angry) = (Squad[3], Squad[4], Squad[5]);
        Worry(bored, 1);
        Worry(content, 1);
        Worry(angry, 2);
        Assert.Empty(Pool);
        Pass(hours: 1);
        Assert.Equal([angry.Id], Pool.Select(running => running.Int1));

        content.ConcernsManagedClub!.PlayerGameTime.Concern = 0;
        Pass(hours: 24 * 29);
        Assert.Single(Pool);
        Pass(hours: 24 * 2);
        Assert.Equal([angry.Id, bored.Id], Pool.Select(running => running.Int1));
        Pass(hours: 24 * 40);
        Assert.Equal(2, Pool.Count);
        Assert.DoesNotContain(Game.EventHistory, question => question.IsWaiting);
    }

    [Fact]
    public void NobodyHearsMoreThanFourQuestionsAWeek()
    {
        EventTypes[] kinds =
        [
            EventTypes.TrainingBustUp,
            EventTypes.TrainingPerformance,
            EventTypes.ConcernGameTime,
            EventTypes.ConcernClubStatus,
            EventTypes.ConcernNotNeeded,
        ];
        int asked = 0;
        for (int hour = 0; hour < 24 * 7; hour++)
        {
            int now = kinds.Count(kind => EventSystemFactory.Start(kind, Squad[hour % Squad.Count].Id) != null);
            Assert.InRange(now, 0, 2);
            asked += now;
            Game.CurrentDate = Game.CurrentDate.AddHours(1);
        }
        Assert.Equal(4, asked);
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
        newcomer.LastTransferDate = Game.CurrentDate.AddDays(-7);
        world.PlayEverybody();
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

    private void Pass(int hours)
    {
        for (int i = 0; i < hours; i++)
        {
            Game.CurrentDate = Game.CurrentDate.AddHours(1);
            PlayerQuestions.Hear();
        }
    }
}
