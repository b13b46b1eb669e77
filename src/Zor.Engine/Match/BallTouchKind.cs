namespace ME;

/// <summary>What a ball can meet on its way.</summary>
public enum BallTouchKind
{
    Ground,
    Post,
    Bar,
    Line,
    Goal,
    Net,
    Roof,
    Wall,
}
