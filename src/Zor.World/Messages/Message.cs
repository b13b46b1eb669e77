namespace Zor.World;

/// <summary>A message in the inbox or in the news. Its words are finished when it is written; what it is about stays for the pictures and buttons beside it.</summary>
public sealed class Message
{
    private const int DaysOfMonth = 29;

    public int Id { get; set; } = -1;

    /// <summary>Where it is filed, one of the message types in <see cref="Constants"/>.</summary>
    public int Type { get; set; }

    public MessageSubType SubType { get; set; }

    public DateTime Date { get; set; }

    public MessageID TemplateID { get; set; }

    public string title { get; set; } = "";

    public string Text { get; set; } = "";

    /// <summary>The keys of the texts that it was written with, and of what was added since.</summary>
    public List<string> Words { get; set; } = [];

    public bool Read { get; set; }

    public PlayerMessage Player { get; set; } = new();

    public List<PlayerMessage> Players { get; set; } = [];

    public ClubMessage Club { get; set; } = new();

    public MatchMessage Match { get; set; } = new();

    public List<MatchMessage> Matches { get; set; } = [];

    /// <summary>Whether it waits for the user's answer.</summary>
    public bool HasResponses { get; set; }

    public List<MessageResponse> MessageResponses { get; set; } = [];

    public ResponseEffectID HighlightedResponse { get; set; }

    public ResponseEffectID SelectedResponse { get; set; }

    public string SponsorName { get; set; } = "";

    /// <summary>The partner whose picture belongs to the message, or -1.</summary>
    public int SponsorID { get; set; } = -1;

    public List<ButtonInfo> ButtonTypes { get; set; } = [];

    /// <summary>False while the match is still to come, so that no score is shown.</summary>
    public bool IsFullMatch { get; set; } = true;

    public MessageFilterType FilterType { get; set; }

    public bool IsEventType { get; set; }

    /// <summary>The decision event that the message belongs to.</summary>
    public int EventID { get; set; }

    public bool MessageWithinLastMonth => (Game.GetInstance().CurrentDate - Date).Days < DaysOfMonth;
}
