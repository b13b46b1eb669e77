namespace Zor.World.Tests;

/// <summary>What the user finds in his inbox.</summary>
[Collection(ProcessWide.Name)]
public sealed class InboxTests : IClassFixture<FewCountries>
{
    private readonly Game game;

    public InboxTests(FewCountries world)
    {
        Assert.NotNull(world);
        game = FewCountries.NewCareer();
    }

    private ManagedClub User => game.CurrentManagedClub;

    /// <summary>A season and a summer, with everything that is written in them: no placeholder may be left, and reading must change nothing.</summary>
    [Fact]
    public void EveryMessageOfASeasonIsFinishedAndReadingChangesNothing()
    {
        var seen = new Dictionary<int, Message>();
        var end = new DateTime(2024, 9, 1);
        var run = new ContinueRun(game);
        for (var day = game.CurrentDate.Date; day <= end; day = day.AddDays(7))
        {
            run.To(day);
            foreach (var message in User.messages.Concat(User.newsMessages))
                (seen[message.Id], message.Read) = (message, true);
        }
        run.To(end);

        Assert.All(seen.Values, message => Assert.DoesNotMatch(@"[{}]|###|UNKNOWN|\b0001\b|^\s*$|\bTo be decided\b", $"{message.title}\n{message.Text}"));
        Assert.True(seen.Values.DistinctBy(message => message.TemplateID).Count() >= 12, string.Join(' ', seen.Values.Select(message => message.TemplateID).Distinct()));
        string read = CareerFingerprint.Of(game);
        var other = FewCountries.NewCareer();
        new ContinueRun(other).To(end);
        Assert.Equal(read, CareerFingerprint.Of(other));
    }

    [Theory]
    [InlineData(Constants.CONST_MESSAGE_TYPE_CLUB, 14, true, false)]
    [InlineData(Constants.CONST_MESSAGE_TYPE_CLUB, 15, false, false)]
    [InlineData(Constants.CONST_MESSAGE_TYPE_BOTH, 15, false, true)]
    [InlineData(Constants.CONST_MESSAGE_TYPE_NEWS, 400, false, true)]
    [InlineData(Constants.CONST_MESSAGE_TYPE_EVENT, 400, true, false)]
    [InlineData(5, 0, false, false)]
    public void OldMessagesGoUnlessTheyWaitForADecision(int type, int days, bool isInInbox, bool isNews)
    {
        var message = Messages.AddMessage(new Message { Type = type });
        game.CurrentDate = game.CurrentDate.AddDays(days);
        Messages.CleanupInbox();
        Assert.Equal((isInInbox, isNews), (User.messages.Contains(message), User.newsMessages.Contains(message)));
    }

    [Fact]
    public void AMessageTakesItsWordingAndLeavesTheTemplateAlone()
    {
        var players = Game.CurrentUserClubData!.squad.players;
        MessageManager.PlayersLowFitness([players[0]]);
        string one = User.messages[^1].title;
        MessageManager.PlayersLowFitness([players[0], players[1]]);
        var both = User.messages[^1];
        MessageManager.PlayersLowFitness([players[0]]);
        Assert.Equal(one, User.messages[^1].title);
        Assert.NotEqual(one, both.title);
        Assert.Contains(Game.playerData(players[1]).Surname, both.Text);
        Assert.Equal(2, both.Players.Count);
    }
}
