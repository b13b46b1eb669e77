namespace ME;

/// <summary>How long the first states of a match last, in seconds.</summary>
public static class StateDurations
{
    public const float FIRST_STATE = 0.5f;
    public const float KICK_OFF_DECISION = 3.0f;
}
