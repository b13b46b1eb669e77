namespace Zor.World;

/// <summary>A message in the inbox or in the news.</summary>
[Pending("The inbox: a message has only what rules ask for when they tidy up.")]
public sealed class Message
{
    public int Id { get; set; }

    public int Type { get; set; }

    public DateTime Date { get; set; }

    public MessageID TemplateID { get; set; }

    /// <summary>Whether it offers the user an answer.</summary>
    public bool HasResponses { get; set; }

    public bool Read { get; set; }

    public PlayerMessage Player { get; set; } = new();

    /// <summary>The player that a message is about.</summary>
    public sealed class PlayerMessage
    {
        public int PlayerId { get; set; }
    }
}
