namespace Zor.World;

/// <summary>A conversation in the text of a message: each line begins with a sign, and then a mark of who speaks.</summary>
public static class MessageChain
{
    // A line that holds several marks belongs to the first of these.
    private static readonly (char Mark, Speaker Speaker)[] Marks =
    [
        (Constants.ManagerMessageSymbol, Speaker.Manager),
        (Constants.PlayerMessageSymbol, Speaker.Player),
        (Constants.NeutralMessageSymbol, Speaker.Nobody),
        (Constants.BetterMoodMessageSymbol, Speaker.BetterMood),
        (Constants.WorseMoodMessageSymbol, Speaker.WorseMood),
        (Constants.TimeStampMessageSymbol, Speaker.Date),
    ];

    public enum Speaker
    {
        Nobody,

        /// <summary>Nobody either: the player's mood has changed.</summary>
        BetterMood,
        WorseMood,
        Manager,
        Player,
        Date,
    }

    /// <summary>The lines of a conversation; none for an ordinary text.</summary>
    public static List<Line> Read(string text)
    {
        var lines = new List<Line>();
        foreach (string piece in text.Split(Constants.MessageSymbol))
            if (Array.Find(Marks, entry => piece.Contains(entry.Mark)) is { Mark: not '\0' } found)
                lines.Add(new Line(found.Speaker, piece.Replace(found.Mark.ToString(), "").Trim()));
        return lines;
    }

    /// <summary>Makes what a message says the first words of a player.</summary>
    public static void Begin(Message message)
    {
        string text = message.Text.Trim();
        message.Text = "";
        Append(message, Speaker.Date, TimeDateHelpers.FormatShortDateForVersion(Game.GetInstance().CurrentDate));
        Append(message, Speaker.Player, text);
    }

    /// <summary>The player, or the course of things, reacts. The message comes to the top, as new unless the user has it before him.</summary>
    /// <param name="chosenOption">What the user has just answered; nothing when he has not.</param>
    public static void UpdateMessage(Message? eventMessage, string? playerResponse, string? chosenOption, bool neutralResponse)
    {
        if (eventMessage == null)
            return;
        if (!string.IsNullOrEmpty(chosenOption))
            Append(eventMessage, Speaker.Manager, chosenOption);
        if (playerResponse != null)
            Append(eventMessage, neutralResponse ? Speaker.Nobody : Speaker.Player, playerResponse);
        (eventMessage.Read, eventMessage.HasResponses, eventMessage.Date) = (
            eventMessage.Read && !string.IsNullOrEmpty(chosenOption),
            false,
            Game.GetInstance().CurrentDate
        );
    }

    /// <summary>A new day, or something that happened.</summary>
    public static void AppendMessage(Message? eventMessage, string textToAppend, bool timeStamp)
    {
        if (eventMessage != null)
            Append(eventMessage, timeStamp ? Speaker.Date : Speaker.Nobody, textToAppend);
    }

    public static void AppendMood(Message? eventMessage, string textToAppend, bool isBetter)
    {
        if (eventMessage != null)
            Append(eventMessage, isBetter ? Speaker.BetterMood : Speaker.WorseMood, textToAppend);
    }

    /// <summary>Whoever is named with one of the signs would otherwise begin a line of his own.</summary>
    public static string WithoutMarks(string text) =>
        string.Concat(text.Where(sign => sign != Constants.MessageSymbol && !Array.Exists(Marks, entry => entry.Mark == sign)));

    private static void Append(Message message, Speaker speaker, string text) =>
        message.Text += $"{Constants.MessageSymbol} {Array.Find(Marks, entry => entry.Speaker == speaker).Mark} {WithoutMarks(text)}";

    public readonly record struct Line(Speaker Speaker, string Text);
}
