namespace Zor.World;

/// <summary>Writes the messages with which decision events begin.</summary>
public static class EventsMessageManager
{
    /// <summary>A player speaks to the user, on a day that stands above his words.</summary>
    public static Message CreateEntry(PlayerEvent about, MessageID template, int wording, Replacements words)
    {
        var message = MessageFactory.Create(
            TemplateOf(template, wording, about),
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

    /// <summary>Something that happens to several players, told without a conversation.</summary>
    public static Message CreateEntry(RandomGameEvent about, IEnumerable<int> playerIDs, MessageID template, int wording)
    {
        var message = MessageFactory.Create(TemplateOf(template, wording, about), Messages.CreatePlayerList(playerIDs), isEventType: true);
        message.EventID = about.EventID;
        return message;
    }

    public static Message CreateEntry(ClubEvent about, MessageID template, int wording)
    {
        var message = MessageFactory.Create(
            TemplateOf(template, wording, about),
            new ClubMessage { IsEventType = true, EventID = about.EventID }
        );
        MessageChain.Begin(message);
        return message;
    }

    /// <summary>Drawn anew each time, but never the same twice in a row.</summary>
    public static int AnyWordingOf(MessageID template)
    {
        int wordings = Messages.GetTemplate(template).TextStrings.Count;
        var used = Game.GetInstance().LastWordings;
        int wording =
            wordings > 1 && used.TryGetValue((int)template, out int last)
                ? (last + Game.RandomRange(1, wordings)) % wordings
                : Game.RandomRange(0, wordings);
        return used[(int)template] = wording;
    }

    private static MessageTemplate TemplateOf(MessageID id, int wording, RandomGameEvent about)
    {
        var template = Messages.GetTemplate(id);
        (template.StringToUse, template.HasResponses) = (wording, about.StoredOptionIDs.Count > 0);
        return template;
    }
}
