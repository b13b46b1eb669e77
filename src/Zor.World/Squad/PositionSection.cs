namespace Zor.World;

/// <summary>The parts of the pitch from one goal to the other.</summary>
public enum PositionSection
{
    Defence = 0,
    Midfielder = 1,
    Forward = 2,
}
