namespace Zor.World;

/// <summary>The personality colour of a club or a person.</summary>
public enum RGYBCode : byte
{
    Green = 0,
    Yellow = 1,
    Red = 2,
    Blue = 3,
}
