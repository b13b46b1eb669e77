namespace Zor.World;

/// <summary>One thing that was said in a conversation with the help desk.</summary>
public sealed class SupportMessage
{
    /// <summary>Whether the user has said it.</summary>
    public bool UserComment { get; set; }

    public string Comment { get; set; } = "";

    /// <summary>Milliseconds since 1970.</summary>
    public long CommentDate { get; set; }
}
