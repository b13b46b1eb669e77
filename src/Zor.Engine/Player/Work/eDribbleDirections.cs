namespace ME;

/// <summary>The directions that a dribble can take, seen from the way to its objective.</summary>
public enum eDribbleDirections
{
    FORWARD = -1,
    LEFT = 0,
    RIGHT = 1,
    FORWARD_SHALLOW_LEFT = 2,
    FORWARD_STEEP_LEFT = 3,
    FORWARD_SHALLOW_RIGHT = 4,
    FORWARD_STEEP_RIGHT = 5,
    BACKWARD_LEFT = 6,
    BACKWARD_RIGHT = 7,
    BACKWARDS = 8,
    TO_GOAL = 9,
}
