namespace ME;

/// <summary>Whether fouls hurt while the engine is being worked on.</summary>
public enum DebugInjuries
{
    Auto,
    None,
    Lots,
}
