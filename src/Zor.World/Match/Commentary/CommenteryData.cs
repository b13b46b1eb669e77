namespace Zor.World;

/// <summary>A line that the commentary has used, with its minute.</summary>
/// <param name="time">The minute of the match.</param>
public sealed record CommenteryData(int time, cCommentaryRes line)
{
    public string message => line.text;
}
