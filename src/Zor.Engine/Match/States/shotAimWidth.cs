namespace ME;

/// <summary>The third of the goal's width that a shot aims for.</summary>
public enum shotAimWidth
{
    LEFT,
    MIDDLE,
    RIGHT,
}
