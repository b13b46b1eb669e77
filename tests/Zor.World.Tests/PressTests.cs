namespace Zor.World.Tests;

/// <summary>Which matches the press writes about, and for how long a story counts.</summary>
[Collection(ProcessWide.Name)]
public sealed class PressTests : IDisposable
{
    private readonly MarketWorld world = new();

    public PressTests() => Game.g_season.Schedule.schedule = new FixtureSetList();

    private Game Game => world.Game;

    public void Dispose() => world.Dispose();

    [Theory]
    [InlineData(CompetitionType.League, true, "Randev_BigGame_1_RivalsA Randev_BigGame_2_RivalsB")]
    [InlineData(CompetitionType.Friendly, true, "")]
    [InlineData(CompetitionType.League, false, "")]
    [InlineData(CompetitionType.Cup, false, "Randev_BigGame_5_SimilarA Randev_BigGame_6_SimilarB")]
    public void EachKindOfMatchHasItsStories(CompetitionType type, bool areRivals, string stories)
    {
        var match = Match(type);
        if (areRivals)
            Game.g_ClubData[MarketWorld.Own].Rivals.Add(MarketWorld.Rival);
        var told = new SortedSet<string>(StringComparer.Ordinal);
        for (int day = 0; day < 200; day++)
        {
            Game.CurrentDate = Game.CurrentDate.AddDays(1);
            if (!Ask(match))
                continue;
            var story = world.User.messages[^1];
            Assert.DoesNotContain("{", story.title + story.Text);
            told.Add(story.TemplateID.ToString());
        }
        Assert.Equal(stories, string.Join(' ', told));
    }

    [Fact]
    public void TheUserHearsOfOneThingADayAndOnlyUntilTheMatch()
    {
        Messages.AddMessage(new Message { Type = Constants.CONST_MESSAGE_TYPE_CLUB });
        Game.g_ClubData[MarketWorld.Own].Rivals.Add(MarketWorld.Rival);
        var match = Match(CompetitionType.League);
        while (!Ask(match)) { }
        Assert.True(Ask(match));
        Assert.Equal(2, world.User.messages.Count);
        Assert.True(TasklistManager.ContainsType(TaskType.MediaQuestion));
        Game.CurrentDate = Game.CurrentDate.AddDays(1);
        Assert.False(RandomEvent.MEDIA_QUESTION_SENT_TODAY);
        RandomEvent.ClearOldMessages();
        Assert.Equal(Constants.CONST_MESSAGE_TYPE_CLUB, Assert.Single(world.User.messages).Type);
    }

    [Theory]
    [InlineData(1, 1, 6)]
    [InlineData(1_000_000_000, 0, 0)]
    public void ThePoorAreRemindedOfTheirMoneyAtMostOnceAYear(int balance, int least, int most)
    {
        world.User.Balance = balance;
        for (int day = 0; day < 2000; day++)
        {
            Game.CurrentDate = Game.CurrentDate.AddDays(1);
            RandomEvent.SendMediaQuestion(RandomEvent.QuestionType.LowBalance, null, -1, -1, -1, -1);
        }
        Assert.InRange(world.User.messages.Count(letter => letter.TemplateID == MessageID.Randev_Low_Balance), least, most);
        Assert.Equal(least > 0, TasklistManager.ContainsType(TaskType.LowFinances));
    }

    private static bool Ask(Fixture match) => RandomEvent.SendMediaQuestion(RandomEvent.QuestionType.NextFixture, match, -1, -1, -1, -1);

    private static Fixture Match(CompetitionType type) =>
        new() { TeamIDs = [MarketWorld.Own, MarketWorld.Rival], competitiontype = (int)type };
}
