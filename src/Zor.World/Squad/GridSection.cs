namespace Zor.World;

/// <summary>The parts of the pitch from left to right.</summary>
public enum GridSection
{
    Left = 0,
    Right = 1,
    Middle = 2,
}
