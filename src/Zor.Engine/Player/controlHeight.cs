namespace ME;

/// <summary>The part of the body that meets the ball.</summary>
public enum controlHeight
{
    FOOT = 0,
    KNEE = 1,
    CHEST = 2,
    HEAD = 3,
}
