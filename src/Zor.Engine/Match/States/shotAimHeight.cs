namespace ME;

/// <summary>The third of the goal's height that a shot aims for.</summary>
public enum shotAimHeight
{
    LOW,
    MIDDLE,
    HIGH,
}
