namespace Zor.World;

/// <summary>The parts of the pitch along.</summary>
public enum PositionSection
{
    Defence = 0,
    Midfielder = 1,
    Forward = 2,
}
