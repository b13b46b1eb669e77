namespace Zor.World;

/// <remarks>What the user and the player say to each other.</remarks>
public abstract partial class PlayerEvent
{
    private const int MostWordings = 20;

    /// <summary>The names for the texts of the event. Each call makes a new list, to which the caller can add more.</summary>
    protected Replacements EventStringReplacements =>
        new Replacements()
            .Offer(Player.GetSurname(true), "Player Name")
            .Offer(Player.Forename, "Player First Name")
            .Offer(Player.HasClub ? Club.GetName(Player.ClubId, false, false) : Translation.GetText("free-agent"), "Club Name");

    /// <summary>Writes the message with which the event begins, and offers the answers that make sense now.</summary>
    /// <param name="template">The message.</param>
    /// <param name="options">The id and the text key of each answer, in their order.</param>
    protected void Ask(MessageID template, params ReadOnlySpan<(int Id, TextKey Text)> options) =>
        Ask(template, EventStringReplacements, options);

    /// <param name="template">The message.</param>
    /// <param name="words">The event's names and others that the texts need.</param>
    /// <param name="options">The id and the text key of each answer, in their order.</param>
    protected void Ask(MessageID template, Replacements words, params ReadOnlySpan<(int Id, TextKey Text)> options)
    {
        StoredOptionTexts = [];
        StoredOptionIDs = [];
        foreach (var (id, text) in options)
        {
            if (!Claims.Holds(text, Moment))
                continue;
            StoredOptionIDs.Add(id);
            StoredOptionTexts.Add(Translation.TemplateReplace(Translation.GetText(text), words));
        }
        EventMessageID = EventsMessageManager.CreateEntry(this, template, words).Id;
    }

    /// <summary>Adds to the message what the user has chosen, and how the player reacts.</summary>
    protected void AddPlayerInboxResponse(PlayerResponse response)
    {
        AddDay();
        MessageChain.UpdateMessage(EventMessage, TextOf(response), ChosenOptionText, neutralResponse: true);
    }

    /// <summary>Adds to the message what the player says, and before it the answer that the user has just chosen, if any.</summary>
    protected void AddPlayerInboxResponse(string playerMessage)
    {
        AddDay();
        MessageChain.UpdateMessage(EventMessage, playerMessage, ChosenOptionText, neutralResponse: false);
    }

    /// <summary>Adds the player's reaction to a message that the user has not answered in time.</summary>
    protected void AddAutomatedResponse()
    {
        AddDay();
        MessageChain.UpdateMessage(EventMessage, TextOf(PlayerResponse.Ignored), null, neutralResponse: true);
    }

    /// <summary>Closes a message that the user has not answered, when nobody minds.</summary>
    protected void AddSettled()
    {
        AddDay();
        MessageChain.UpdateMessage(EventMessage, Translation.GetText("event-settled"), null, neutralResponse: true);
    }

    private void AddDay()
    {
        if (Today.Date != LastUpdated.Date)
            MessageChain.AppendMessage(EventMessage, TimeDateHelpers.FormatShortDateForVersion(Today), timeStamp: true);
    }

    /// <summary>
    /// The player's words. The event's own texts for this mood come first; if there are none or they were used lately, general ones are
    /// taken.
    /// </summary>
    private string TextOf(PlayerResponse response)
    {
        var now = Moment;
        List<string> texts = MoodOf(response) is { } mood && EventStringIdentifier != "" ? All($"{EventStringIdentifier}-{mood}") : [];
        if (texts.TrueForAll(text => Wordings.IsUsed(text) || !Claims.Holds(TextKey.Unchecked(text), now)))
            texts = All(OutcomeOf(response));
        string text = texts[Wordings.Draw(texts, now)];
        EventMessage?.Words.Add(text);
        return Translation.TemplateReplace(Translation.GetText(TextKey.Unchecked(text)), EventStringReplacements);
    }

    private static List<string> All(string kind) =>
        [.. Enumerable.Range(1, MostWordings).Select(number => $"msg-event-{kind}-{number}").TakeWhile(key => Translation.Has(key))];

    private static string? MoodOf(PlayerResponse response) =>
        response switch
        {
            PlayerResponse.Happy or PlayerResponse.VeryHappy => "pos",
            PlayerResponse.Unhappy or PlayerResponse.VeryUnhappy => "neg",
            PlayerResponse.Neutral => "neut",
            _ => null,
        };

    private static string OutcomeOf(PlayerResponse response) =>
        response switch
        {
            PlayerResponse.Happy => "happyoutcome",
            PlayerResponse.VeryHappy => "veryhappyoutcome",
            PlayerResponse.Unhappy => "unhappyoutcome",
            PlayerResponse.VeryUnhappy => "veryunhappyoutcome",
            PlayerResponse.Neutral => "neutraloutcome",
            PlayerResponse.KeptPromise => "keptpromise",
            PlayerResponse.BrokePromise => "brokepromise",
            PlayerResponse.DecisionChanged => "decisionchanged",
            _ => "ignoredoutcome",
        };
}
