namespace Zor.Desktop;

/// <summary>A message that the user gets at a certain time.</summary>
public sealed class Reminder
{
    public int Type { get; set; }

    /// <summary>When the message is due, in milliseconds since 1970.</summary>
    public long Due { get; set; }

    public string Title { get; set; } = "";

    public string Body { get; set; } = "";
}
