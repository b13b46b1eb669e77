namespace ME;

/// <summary>The two kinds of ball into space.</summary>
public enum eConfigType
{
    SPACE_BALL,
    THROUGH_BALL,
}
