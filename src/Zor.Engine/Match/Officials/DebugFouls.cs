namespace ME;

/// <summary>How a referee judges who is told to while the engine is being worked on.</summary>
public enum DebugFouls
{
    Auto,
    NoFouls,
    Foul,
    Yellow,
    Red,
}
