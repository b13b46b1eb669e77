namespace ME;

/// <summary>What the ball can hit or cross.</summary>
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
