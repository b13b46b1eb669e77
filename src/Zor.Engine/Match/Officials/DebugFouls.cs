namespace ME;

/// <summary>The verdict on a challenge that a developer can force on the referee.</summary>
public enum DebugFouls
{
    Auto,
    NoFouls,
    Foul,
    Yellow,
    Red,
}
