namespace Zor.Desktop;

/// <summary>A player of the sample career who wants to talk, and the answers to him.</summary>
public sealed class ConversationGalleryPage() : CareerPage("Inbox conversation", Constants.INBOX_SCREEN, 208)
{
    private const int Event = 9001;

    protected override object? Subject
    {
        get
        {
            var game = Game.GetInstance();
            if (game.CurrentManagedClub.messages.Find(message => message.Player.EventID == Event) is { } there)
                return there.Id;
            var player = Game.CurrentUserClubData!.squad.playerData.MaxBy(player => player.RatingQuick)!;
            var message = new Message
            {
                Id = game.CurrentManagedClub.MessageCounter++,
                Type = Constants.CONST_MESSAGE_TYPE_EVENT,
                SubType = MessageSubType.Player,
                FilterType = MessageFilterType.Event,
                title = $"{player.Surname} wants to talk",
                Player = new PlayerMessage { PlayerId = player.Id, IsEventType = true, EventID = Event },
            };
            MessageChain.AppendMessage(message, "4 March", timeStamp: true);
            MessageChain.UpdateMessage(message, "Boss, another club has made an offer. I'm told it is a good one.", null, neutralResponse: false);
            MessageChain.UpdateMessage(message, "They are top of the league. Will you let me speak to them?", "I've seen it. You matter to this team.", neutralResponse: false);
            MessageChain.AppendMessage(message, $"The morale of {player.Surname} has risen.", timeStamp: false);
            game.eventSystemController.PooledEvents.Add(new RandomGameEvent
            {
                EventID = Event,
                Int1 = player.Id,
                StoredOptionTexts = ["No. We can win this league with you.", "Stay until the summer, then you can go.", "Go and hear what they have to say."],
                StoredOptionIDs = [0, 1, 2],
            });
            message.HasResponses = true;
            return Zor.World.Messages.AddMessage(message).Id;
        }
    }
}
