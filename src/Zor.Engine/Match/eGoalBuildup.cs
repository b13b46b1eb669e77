namespace ME;

/// <summary>What a goal came from.</summary>
public enum eGoalBuildup
{
    OPEN_PLAY,
    CORNER,
    PENALTY,
}
