namespace Zor.World.Tests;

/// <summary>Which news of the world is kept, listed on its page and shown in the ticker.</summary>
[Collection(ProcessWide.Name)]
public sealed class WorldNewsTests : IDisposable
{
    private readonly MarketWorld world = new();

    public void Dispose() => world.Dispose();

    /// <summary>News is kept for a month, and at least five stories; the page has room for 35, the ticker for nine.</summary>
    [Theory]
    [InlineData(0, 0, 0, 0, 0)]
    [InlineData(7, 29, 5, 5, 5)]
    [InlineData(7, 28, 7, 7, 7)]
    [InlineData(50, 3, 50, 35, 9)]
    public void OldStoriesGo(int stories, int days, int kept, int shown, int headlines)
    {
        var today = Game.GetInstance().CurrentDate;
        for (int id = 0; id < stories; id++)
            world.User.newsMessages.Add(
                new Message
                {
                    Id = id,
                    TemplateID = (MessageID)id,
                    Date = today.AddDays(-days).AddHours(days == 28 ? -23 : 0),
                    title = $"{id}",
                }
            );

        Assert.Equal(headlines, WorldNews.Headlines().Count);
        Assert.Equal(stories, world.User.newsMessages.Count);
        WorldNews.DropOldStories();
        var latest = WorldNews.Latest();

        Assert.Equal(kept, world.User.newsMessages.Count);
        Assert.Equal(Enumerable.Range(0, stories).Reverse().Take(shown), latest.Select(message => message.Id));
        Assert.Equal(latest.Take(headlines).Select(message => message.title), WorldNews.Headlines());
    }
}
