namespace Zor.World;

/// <summary>Writes the messages with which decision events begin.</summary>
public static class EventsMessageManager
{
    /// <summary>Writes a message in which a player speaks to the user. The date stands above his words.</summary>
    public static Message CreateEntry(PlayerEvent about, MessageID template, Replacements words)
    {
        var message = MessageFactory.Create(
            TemplateOf(template, about),
            new PlayerMessage
            {
                PlayerId = about.PlayerID,
                IsEventType = true,
                EventID = about.EventID,
            },
            words
        );
        MessageChain.Begin(message);
        return message;
    }

    /// <summary>Writes a message about several players, which is not part of a conversation.</summary>
    public static Message CreateEntry(RandomGameEvent about, IEnumerable<int> playerIDs, MessageID template)
    {
        var message = MessageFactory.Create(TemplateOf(template, about), Messages.CreatePlayerList(playerIDs), isEventType: true);
        message.EventID = about.EventID;
        return message;
    }

    public static Message CreateEntry(ClubEvent about, MessageID template)
    {
        var message = MessageFactory.Create(TemplateOf(template, about), new ClubMessage { IsEventType = true, EventID = about.EventID });
        MessageChain.Begin(message);
        return message;
    }

    private static MessageTemplate TemplateOf(MessageID id, RandomGameEvent about)
    {
        var template = Wordings.Choose(Messages.GetTemplate(id), about.Moment);
        template.HasResponses = about.StoredOptionIDs.Count > 0;
        return template;
    }
}
