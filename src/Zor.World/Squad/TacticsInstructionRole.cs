namespace Zor.World;

/// <summary>A duty that one player of the eleven has: to be captain or to take a kind of set piece.</summary>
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
