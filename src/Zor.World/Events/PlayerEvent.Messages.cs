namespace Zor.World;

/// <remarks>What the user and the player say to each other.</remarks>
public abstract partial class PlayerEvent
{
    private const int MostWordings = 20;

    /// <summary>Names for the texts of the event, made anew each time so that whoever needs more can add them.</summary>
    protected Replacements EventStringReplacements =>
        new Replacements()
            .Offer(Player.GetSurname(true), "Player Name")
            .Offer(Player.Forename, "Player First Name")
            .Offer(Player.HasClub ? Club.GetName(Player.ClubId, false, false) : Translation.GetText("free-agent"), "Club Name");

    /// <summary>The message with which the event begins, and those of the answers to it that make sense now.</summary>
    /// <param name="template">The message.</param>
    /// <param name="options">The id and the text's key of each answer, in their order.</param>
    protected void Ask(MessageID template, params ReadOnlySpan<(int Id, TextKey Text)> options) =>
        Ask(template, EventStringReplacements, options);

    /// <param name="template">The message.</param>
    /// <param name="words">The event's names and others that the texts need.</param>
    /// <param name="options">The id and the text's key of each answer, in their order.</param>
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

    /// <summary>Writes down what the user has chosen and how the player takes it.</summary>
    protected void AddPlayerInboxResponse(PlayerResponse response)
    {
        AddDay();
        MessageChain.UpdateMessage(EventMessage, TextOf(response), ChosenOptionText, neutralResponse: true);
    }

    /// <summary>Writes down what the user has chosen, if he has just done so, and what the player says to it.</summary>
    protected void AddPlayerInboxResponse(string playerMessage)
    {
        AddDay();
        MessageChain.UpdateMessage(EventMessage, playerMessage, ChosenOptionText, neutralResponse: false);
    }

    /// <summary>The user has let the time pass.</summary>
    protected void AddAutomatedResponse()
    {
        AddDay();
        MessageChain.UpdateMessage(EventMessage, TextOf(PlayerResponse.Ignored), null, neutralResponse: true);
    }

    private void AddDay()
    {
        if (Today.Date != LastUpdated.Date)
            MessageChain.AppendMessage(EventMessage, TimeDateHelpers.FormatShortDateForVersion(Today), timeStamp: true);
    }

    /// <summary>The event's own words, where it has any for this mood that are not worn out, else words that fit everywhere.</summary>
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
