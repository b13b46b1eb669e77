namespace Zor.World;

/// <summary>A message in the inbox or in the news.</summary>
public sealed class Message
{
    public int Id { get; set; } = -1;

    public int Type { get; set; }

    public int SubType { get; set; }

    public DateTime Date { get; set; }

    public MessageID TemplateID { get; set; }

    public string title { get; set; } = "";

    public string Text { get; set; } = "";

    public bool Read { get; set; }

    public PlayerMessage Player { get; set; } = new();

    public List<PlayerMessage> Players { get; set; } = [];

    public ClubMessage Club { get; set; } = new();

    public MatchMessage Match { get; set; } = new();

    public List<MatchMessage> Matches { get; set; } = [];

    /// <summary>Whether it offers the user an answer.</summary>
    public bool HasResponses { get; set; }

    public List<MessageResponse> MessageResponses { get; set; } = [];

    public int HighlightedResponse { get; set; }

    /// <summary>What the user has answered.</summary>
    public int SelectedResponse { get; set; }

    public string SponsorName { get; set; } = "";

    public int SponsorID { get; set; } = -1;

    public List<ButtonInfo> ButtonTypes { get; set; } = [];

    public bool IsFullMatch { get; set; } = true;

    public int FilterType { get; set; }

    public bool IsEventType { get; set; }

    /// <summary>The decision event that the message belongs to.</summary>
    public int EventID { get; set; }
}
