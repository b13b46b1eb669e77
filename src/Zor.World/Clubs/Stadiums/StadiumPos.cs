namespace Zor.World;

/// <summary>Where a piece of a ground stands, clockwise as seen from above. The main stand is the north one; odd places are corners.</summary>
public enum StadiumPos
{
    NORTH = 0,
    NORTH_EAST = 1,
    EAST = 2,
    SOUTH_EAST = 3,
    SOUTH = 4,
    SOUTH_WEST = 5,
    WEST = 6,
    NORTH_WEST = 7,
}
