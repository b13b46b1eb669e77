namespace Zor.World;

/// <remarks>What the user and the player say to each other.</remarks>
public abstract partial class PlayerEvent
{
    private const int Wordings = 9;

    /// <summary>Names for the texts of the event, made anew each time so that whoever needs more can add them.</summary>
    protected Replacements EventStringReplacements =>
        new Replacements()
            .Offer(Player.GetSurname(true), "Player Name")
            .Offer(Player.Forename, "Player First Name")
            .Offer(Player.HasClub ? Club.GetName(Player.ClubId, false, false) : Translation.GetText("free-agent"), "Club Name");

    /// <summary>The message with which the event begins, in other words than the last time, and the answers to it.</summary>
    /// <param name="template">The message.</param>
    /// <param name="options">The id and the text's key of each answer, in their order.</param>
    protected void Ask(MessageID template, params ReadOnlySpan<(int Id, TextKey Text)> options) =>
        Ask(template, EventStringReplacements, options);

    /// <param name="template">The message.</param>
    /// <param name="words">The event's names and others that the texts need.</param>
    /// <param name="options">The id and the text's key of each answer, in their order.</param>
    protected void Ask(MessageID template, Replacements words, params ReadOnlySpan<(int Id, TextKey Text)> options) =>
        Ask(template, EventsMessageManager.AnyWordingOf(template), words, options);

    /// <param name="template">The message.</param>
    /// <param name="wording">Which of the template's texts is used, counted from 0, where not all of them fit.</param>
    /// <param name="words">The event's names and others that the texts need.</param>
    /// <param name="options">The id and the text's key of each answer, in their order.</param>
    protected void Ask(MessageID template, int wording, Replacements words, params ReadOnlySpan<(int Id, TextKey Text)> options)
    {
        StoredOptionTexts = [];
        StoredOptionIDs = [];
        foreach (var (id, text) in options)
        {
            StoredOptionIDs.Add(id);
            StoredOptionTexts.Add(Translation.TemplateReplace(Translation.GetText(text), words));
        }
        EventMessageID = EventsMessageManager.CreateEntry(this, template, wording, words).Id;
    }

    /// <summary>Writes down what the user has chosen and how the player takes it.</summary>
    protected void AddPlayerInboxResponse(PlayerResponse response)
    {
        AddDay();
        MessageChain.UpdateMessage(EventMessage, TextOf(response), ChosenOptionText, neutralResponse: true);
    }

    /// <summary>Writes down what the user has chosen, if he has just done so, and what the player says to it.</summary>
    protected void AddPlayerInboxResponse(string playerMessage) =>
        MessageChain.UpdateMessage(EventMessage, playerMessage, ChosenOptionText, neutralResponse: false);

    /// <summary>The user has let the time pass.</summary>
    [TextFamily("msg-event-ignoredoutcome-", "1..9")]
    protected void AddAutomatedResponse()
    {
        AddDay();
        MessageChain.UpdateMessage(
            EventMessage,
            Filled($"msg-event-ignoredoutcome-{Game.RandomRange(1, Wordings + 1)}"),
            null,
            neutralResponse: true
        );
    }

    private void AddDay()
    {
        if (Today.Date != LastUpdated.Date)
            MessageChain.AppendMessage(EventMessage, TimeDateHelpers.FormatShortDateForVersion(Today), timeStamp: true);
    }

    /// <summary>The event's own words, where it has any for this mood, else words that fit everywhere.</summary>
    [TextFamily("msg-event-decisionchanged-", "1..2")]
    [TextFamily(
        "msg-event-",
        "happyoutcome-1..9",
        "veryhappyoutcome-1..9",
        "unhappyoutcome-1..9",
        "veryunhappyoutcome-1..9",
        "neutraloutcome-1..9",
        "keptpromise-1..9",
        "brokepromise-1..9",
        "ignoredoutcome-1..9"
    )]
    private string TextOf(PlayerResponse response)
    {
        if (MoodOf(response) is { } mood && EventStringIdentifier != "")
        {
            string own = $"msg-event-{EventStringIdentifier}-{mood}-";
            int last = 0;
            while (Translation.Has(own + (last + 1)))
                last++;
            if (last > 0)
                return Filled(TextKey.Unchecked(own + Game.RandomRange(1, last + 1)));
        }
        return response == PlayerResponse.DecisionChanged
            ? Filled($"msg-event-decisionchanged-{Game.RandomRange(1, 3)}")
            : Filled($"msg-event-{OutcomeOf(response)}-{Game.RandomRange(1, Wordings + 1)}");
    }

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
            _ => "ignoredoutcome",
        };

    private string Filled(TextKey key) => Translation.TemplateReplace(Translation.GetText(key), EventStringReplacements);
}
