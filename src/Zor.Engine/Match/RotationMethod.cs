namespace ME;

/// <summary>What a person turns towards.</summary>
public enum RotationMethod
{
    VELOCITY = 0,
    BALL = 1,
    POINT = 2,
    PLAYER = 3,
    REFEREE = 4,
    TARGET = 5,
    GOAL = 6,
}
