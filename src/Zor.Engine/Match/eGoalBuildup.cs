namespace ME;

/// <summary>How a goal came about.</summary>
public enum eGoalBuildup
{
    OPEN_PLAY,
    CORNER,
    PENALTY,
}
