namespace ME;

/// <summary>Events that are raised for everyone on the pitch at once.</summary>
public enum @alerts
{
    NONE = 0,
    BALL_KICKED = 1,
    KICK_OFF = 2,
}
