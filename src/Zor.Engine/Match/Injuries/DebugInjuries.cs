namespace ME;

/// <summary>Lets a developer decide whether fouls injure players.</summary>
public enum DebugInjuries
{
    Auto,
    None,
    Lots,
}
