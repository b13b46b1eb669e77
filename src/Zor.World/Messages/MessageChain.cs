namespace Zor.World;

/// <summary>
/// Reads and writes conversations in the text of a message. Each line begins with a special character, followed by one that stands for the
/// speaker.
/// </summary>
public static class MessageChain
{
    // If a line contains several of these characters, the first in this list counts.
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

        /// <summary>A note without a speaker: the player's mood has improved.</summary>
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

    /// <summary>Turns the text of a message into the first line of a player in a conversation.</summary>
    public static void Begin(Message message)
    {
        string text = message.Text.Trim();
        message.Text = "";
        Append(message, Speaker.Date, TimeDateHelpers.FormatShortDateForVersion(Game.GetInstance().CurrentDate));
        Append(message, Speaker.Player, text);
    }

    /// <summary>
    /// Adds a reaction and moves the message to the top of the inbox. It counts as unread, unless the user has just answered it.
    /// </summary>
    /// <param name="chosenOption">The user's answer; null when he has not just answered.</param>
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

    /// <summary>Adds a date or a note to a conversation.</summary>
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

    /// <summary>Removes the special characters from a text. Otherwise a name that contains one would begin a new line.</summary>
    public static string WithoutMarks(string text) =>
        string.Concat(text.Where(sign => sign != Constants.MessageSymbol && !Array.Exists(Marks, entry => entry.Mark == sign)));

    private static void Append(Message message, Speaker speaker, string text) =>
        message.Text += $"{Constants.MessageSymbol} {Array.Find(Marks, entry => entry.Speaker == speaker).Mark} {WithoutMarks(text)}";

    public readonly record struct Line(Speaker Speaker, string Text);
}
