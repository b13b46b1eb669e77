namespace ME;

/// <summary>Where a kick is meant to reach its receiver.</summary>
public enum kickPlacements
{
    TO_FEET = 1,
    FRONT_GOAL = 2,
    FRONT_GOALLINE = 3,
    FRONT_DIRECTION = 4,
    FRONT_POINT = 5,
    SHOT = 6,
}
