namespace Zor.World;

/// <summary>One message in a conversation with the help desk.</summary>
public sealed class SupportMessage
{
    /// <summary>Whether the user wrote it.</summary>
    public bool UserComment { get; set; }

    public string Comment { get; set; } = "";

    /// <summary>Milliseconds since 1970.</summary>
    public long CommentDate { get; set; }
}
