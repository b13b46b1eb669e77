namespace Zor.World;

/// <summary>What one man of the eleven does for all: he leads them or takes a set piece.</summary>
public enum TacticsInstructionRole
{
    NONE = 0,
    CAPTAIN = 1,
    PEN_TAKER = 2,
    FK_LEFT = 3,
    FK_RIGHT = 4,
    CORNER_LEFT = 5,
    CORNER_RIGHT = 6,
}
