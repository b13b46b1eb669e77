namespace Zor.World;

/// <summary>A line that has been told of a match.</summary>
/// <param name="time">The minute that was running.</param>
public sealed record CommenteryData(int time, cCommentaryRes line)
{
    public string message => line.text;
}
