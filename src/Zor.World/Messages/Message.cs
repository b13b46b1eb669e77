namespace Zor.World;

/// <summary>
/// A message in the inbox or in the news. Its text is final when it is written. The other details are kept for the pictures and buttons
/// beside it.
/// </summary>
public sealed class Message
{
    private const int DaysOfMonth = 29;

    public int Id { get; set; } = -1;

    /// <summary>The folder in which the message is stored: one of the message types in <see cref="Constants"/>.</summary>
    public int Type { get; set; }

    public MessageSubType SubType { get; set; }

    public DateTime Date { get; set; }

    public MessageID TemplateID { get; set; }

    public string title { get; set; } = "";

    public string Text { get; set; } = "";

    /// <summary>The keys of all texts in the message, including those added later.</summary>
    public List<string> Words { get; set; } = [];

    public bool Read { get; set; }

    public PlayerMessage Player { get; set; } = new();

    public List<PlayerMessage> Players { get; set; } = [];

    public ClubMessage Club { get; set; } = new();

    public MatchMessage Match { get; set; } = new();

    public List<MatchMessage> Matches { get; set; } = [];

    /// <summary>Whether the message needs an answer from the user.</summary>
    public bool HasResponses { get; set; }

    public List<MessageResponse> MessageResponses { get; set; } = [];

    public ResponseEffectID HighlightedResponse { get; set; }

    public ResponseEffectID SelectedResponse { get; set; }

    public string SponsorName { get; set; } = "";

    /// <summary>The newspaper or sponsor whose picture is shown with the message; -1 for none.</summary>
    public int SponsorID { get; set; } = -1;

    public List<ButtonInfo> ButtonTypes { get; set; } = [];

    /// <summary>Whether the match was played, so that its score can be shown.</summary>
    public bool IsFullMatch { get; set; } = true;

    public MessageFilterType FilterType { get; set; }

    public bool IsEventType { get; set; }

    /// <summary>The event whose decision the message asks for.</summary>
    public int EventID { get; set; }

    public bool MessageWithinLastMonth => (Game.GetInstance().CurrentDate - Date).Days < DaysOfMonth;
}
