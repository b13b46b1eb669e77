using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.Input;
using Avalonia.VisualTree;

namespace Zor.Desktop.Tests;

/// <summary>The inbox of a user who has just taken over, in front of a world without clubs.</summary>
public sealed class InboxTests : IDisposable
{
    private readonly TestWindow window;
    private readonly UI hub;
    private readonly List<Message> inbox;

    public InboxTests()
    {
        var game = Game.instance = new Game { managedClub = [new ManagedClub()], CurrentDate = new DateTime(2024, 3, 4) };
        inbox = Game.LastUserClub!.messages;
        window = new TestWindow();
        hub = new UI(new ScreenRegistry(typeof(InboxPage)));
        window.Stage.Page.Show(hub.Frame);
    }

    public void Dispose()
    {
        UI.Close();
        Game.instance = null;
        window.Dispose();
    }

    [AvaloniaFact]
    public void TheNewestComesFirstAndOnlyKindsThatThereAreAreOffered()
    {
        Message[] messages = [Of(1, 3, MessageFilterType.Player), Of(2, 1, MessageFilterType.Club), Of(3, 3, MessageFilterType.Player)];
        Assert.Equal([3, 1, 2], InboxRules.Shown(messages, MessageFilterType.All).Select(message => message.Id));
        Assert.Equal([3, 1], InboxRules.Shown(messages, MessageFilterType.Player).Select(message => message.Id));
        Assert.Equal([MessageFilterType.All, MessageFilterType.Club, MessageFilterType.Player], InboxRules.Filters(messages));
    }

    [AvaloniaFact]
    public void OpeningReadsTheNewestUnreadAndDeletingGoesToTheOneBefore()
    {
        // Other letters between them are gone already.
        inbox.AddRange([Of(1, 1), Of(4, 2), Of(7, 3)]);
        inbox[2].Read = true;
        hub.ChangeScreen(Constants.INBOX_SCREEN);
        window.Pass(.5);
        Assert.Equal([false, true, true], inbox.Select(message => message.Read));
        Assert.Equal("Title 4", Shown());

        window.Click(hub.Frame.FindShown("DeleteMessage")!);
        window.Pass(.5);
        Assert.Equal([1, 7], inbox.Select(message => message.Id));
        Assert.Equal("Title 1", Shown());
    }

    [AvaloniaFact]
    public void OnlyALetterWithoutAnOpenMatterCanBeDeleted()
    {
        Message offer = Of(1, 1),
            letter = Of(2, 2);
        offer.HasResponses = true;
        (letter.TemplateID, letter.Player.PlayerId) = (MessageID.Transfer_Bid_Recieved, 5);
        var bid = new TransferBid { PlayerId = 5, ClubBidToId = Game.GetCurrentUserClubID() };
        TransfersController.GetInstance().TransferBidManager.TransferBids.Add(bid);
        Assert.Equal((false, false), (InboxRules.IsDeletable(offer), InboxRules.IsDeletable(letter)));
        bid.Processed = eBidStatus.ClubRejectedDeadlinePassed;
        Assert.True(InboxRules.IsDeletable(letter));
    }

    [AvaloniaFact]
    public void ALetterThatComesWhileThePageIsLeftStaysUnread()
    {
        inbox.Add(Of(1, 1));
        hub.ChangeScreen(Constants.INBOX_SCREEN);
        window.Pass(.5);
        inbox[0] = Of(2, 2);
        var shell = new WindowShell();
        shell.CloseAllModals();
        shell.ChangeScreen(Constants.CLUB_OVERVIEW_SCREEN);
        window.Pass(.5);
        Assert.False(inbox[0].Read);
    }

    [AvaloniaFact]
    public void WhoComesBackFindsTheLetterThatHeWasReading()
    {
        inbox.AddRange([Of(1, 1), Of(2, 2), Of(3, 3)]);
        hub.ChangeScreen(Constants.INBOX_SCREEN);
        window.Pass(.5);
        hub.ChangeScreen(Constants.INTERNATIONAL_INBOX_SCREEN);
        window.Pass(.5);
        hub.BackButton();
        window.Pass(.5);
        Assert.Equal("Title 3", Shown());
        Assert.Equal([false, false, true], inbox.Select(message => message.Read));
    }

    [AvaloniaFact]
    public async Task ContinueLeadsToWhatWantsAnAnswerAndTheAnswerIsWrittenDown()
    {
        var question = Ask();
        await hub.ContinueButtonClick();
        window.Pass(.5);
        Assert.Equal("Title 2", Shown());

        window.Click(hub.Frame.FindShown("Answer2")!);
        window.Click(hub.Frame.FindShown("Confirm")!);
        window.Pass(.5);
        Assert.False(question.HasResponses);
        Assert.Equal("No.", Assert.Single(MessageChain.Read(question.Text)).Text);
        Assert.Null(hub.Frame.FindShown("Confirm"));
    }

    /// <summary>The first press opens the letter, or lets the days pass that bring it. The calendar does not stop for it again.</summary>
    [AvaloniaTheory]
    [InlineData(false)]
    [InlineData(true)]
    public async Task PressesOnContinueInOneGoMissNoQuestion(bool isBroughtByDays)
    {
        int runs = 0;
        hub.OnContinueClick += () => runs++;
        window.Stage.SecondPress.LongestDoubleClick = TimeSpan.FromMinutes(1);
        if (isBroughtByDays)
        {
            hub.ChangeScreen(Constants.INBOX_SCREEN);
            await hub.Work(() => hub.ChangeScreen(Constants.INBOX_SCREEN, Ask().Id));
            window.Settle();
        }
        else
        {
            Ask();
            window.Press(PhysicalKey.Space);
        }
        window.Press(PhysicalKey.Space);
        Assert.Equal(("Title 2", 0), (Shown(), runs));
    }

    [AvaloniaFact]
    public async Task WhoeverHasLeftAQuestionOpenIsNotStoppedByItAgain()
    {
        int runs = 0;
        hub.OnContinueClick += () => runs++;
        window.Stage.SecondPress.LongestDoubleClick = TimeSpan.FromMinutes(1);
        hub.ChangeScreen(Constants.INBOX_SCREEN, Ask().Id);
        window.Pass(.5);
        for (int presses = 1; presses <= 3; presses++)
        {
            window.Press(PhysicalKey.Space);
            while (hub.IsBusy)
                await Task.Delay(10);
            window.Settle();
            Assert.Equal(presses, runs);
        }
    }

    [AvaloniaFact]
    public void OfALongInboxOnlyTheRowsInViewExistAndTheKeysStillReachEach()
    {
        for (int id = 1; id <= 2000; id++)
            inbox.Add(Of(id, 1 + id / 100));
        hub.ChangeScreen(Constants.INBOX_SCREEN);
        window.Pass(.5);
        Assert.InRange(hub.Frame.GetVisualDescendants().OfType<MessageRow>().Count(), 5, 60);

        window.Click(hub.Frame.GetVisualDescendants().OfType<MessageRow>().First(row => row.IsChosen));
        for (int presses = 0; presses < 50; presses++)
            window.Press(PhysicalKey.ArrowDown);
        window.Pass(.5);
        Assert.Equal("Title 1950", Shown());
        Assert.Contains(hub.Frame.GetVisualDescendants().OfType<MessageRow>(), row => row.IsChosen);
    }

    [AvaloniaTheory]
    [InlineData("Ayr Rovers offer £2,000 for K. MacPhail.", "They expect an answer.")]
    [InlineData("Das Spiel ist am 16. August.", "Es kommt auf uns an.")]
    [InlineData("Vor der neuen Saison hat der Präsident 12 Mio.\u00A0£ zugeschossen.", "Das hilft.")]
    public void TheListTellsTheFirstSentence(string first, string second)
    {
        var letter = Of(1, 1);
        letter.Text = $"{first} {second}";
        Assert.Equal(first, InboxRules.Preview(letter));
    }

    [AvaloniaFact]
    public void TheListTellsWhatIsNewInAConversation()
    {
        var letter = Of(1, 1);
        letter.Text = "";
        MessageChain.AppendMessage(letter, "2 October", timeStamp: true);
        MessageChain.UpdateMessage(letter, "His morale has risen.", "You will play.", neutralResponse: true);
        Assert.Equal("\u201cYou will play.\u201d", InboxRules.Preview(letter));
        MessageChain.AppendMessage(letter, "2 December", timeStamp: true);
        Assert.Equal("\u201cYou will play.\u201d", InboxRules.Preview(letter));
        MessageChain.UpdateMessage(letter, "He tells the others what your word is worth.", null, neutralResponse: true);
        MessageChain.AppendMessage(letter, "His morale has fallen.", timeStamp: false);
        Assert.Equal("He tells the others what your word is worth.", InboxRules.Preview(letter));
    }

    [AvaloniaFact]
    public void ASponsorsLetterCarriesHisSign()
    {
        var letter = Of(1, 1);
        letter.SponsorID = 3;
        Assert.Equal(new SponsorRecipe("Orsino"), InboxRules.MarkOf(letter).Picture);
    }

    [AvaloniaTheory]
    [InlineData(2, 1, 0, 0, 10)]
    [InlineData(0, 2, 0, 0, 20)]
    [InlineData(1, 1, 3, 4, 20)]
    public void AFinalOfOthersShowsItsWinner(byte home, byte away, short homePenalties, short awayPenalties, short winner)
    {
        var letter = Of(1, 1);
        letter.SubType = MessageSubType.Match;
        letter.Match.MessageFixture = new MessageFixture
        {
            homeClubId = 10,
            awayClubId = 20,
            homeScore = home,
            awayScore = away,
            homePenalties = homePenalties,
            awayPenalties = awayPenalties,
        };
        Assert.Equal(winner, InboxRules.RivalIn(letter));
    }

    private static Message Of(int id, int day, MessageFilterType filter = MessageFilterType.Club) =>
        new()
        {
            Id = id,
            Date = new DateTime(2024, 3, day),
            title = $"Title {id}",
            Text = "Text.",
            FilterType = filter,
        };

    /// <summary>A question between two other letters.</summary>
    private Message Ask()
    {
        var question = Of(2, 1);
        question.HasResponses = true;
        inbox.AddRange([Of(1, 1), question, Of(3, 3)]);
        Game.GetInstance()
            .eventSystemController.PooledEvents.Add(
                new Question
                {
                    EventMessageID = question.Id,
                    StoredOptionTexts = ["Yes.", "No."],
                    StoredOptionIDs = [4, 5],
                    TimeOutDate = Game.GetInstance().CurrentDate,
                }
            );
        return question;
    }

    private string? Shown() => ((TextBlock)hub.Frame.FindShown("MessageTitle")!).Text;

    /// <summary>A question whose answers have no effect.</summary>
    private sealed class Question : ClubEvent
    {
        protected override bool EventCriteria() => true;

        protected override void CreateInboxMessage() { }

        protected override IEnumerable<World.Node> CreateNodes() =>
            [
                new OptionsNode(
                    0,
                    TriggerPoint.NewDay,
                    this,
                    _ => MessageChain.UpdateMessage(EventMessage, null, ChosenOptionText, false),
                    ConcludeEvent
                ),
            ];
    }
}
