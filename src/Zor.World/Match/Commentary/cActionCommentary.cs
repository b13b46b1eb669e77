namespace Zor.World;

/// <summary>The tables of lines for each kind of action.</summary>
public static class cActionCommentary
{
    public static readonly CommentaryTable Save = new(nameof(Save), typeof(saveFlags), cMakeCommentary.Save);
    public static readonly CommentaryTable Goal = new(nameof(Goal), typeof(goalFlags), cMakeCommentary.Goal);
    public static readonly CommentaryTable Shot = new(nameof(Shot), typeof(shotFlags), cMakeCommentary.Shot);
    public static readonly CommentaryTable Miss = new(nameof(Miss), typeof(missFlags), cMakeCommentary.Miss);
    public static readonly CommentaryTable Pass = new(nameof(Pass), typeof(passFlags), cMakeCommentary.Pass);
    public static readonly CommentaryTable Foul = new(nameof(Foul), typeof(foulFlags), cMakeCommentary.Foul);

    public static IReadOnlyList<CommentaryTable> All { get; } = [Save, Goal, Shot, Miss, Pass, Foul];
}
