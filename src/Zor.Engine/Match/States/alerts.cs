namespace ME;

/// <summary>What everyone on the pitch is told of at once.</summary>
public enum @alerts
{
    NONE = 0,
    BALL_KICKED = 1,
    KICK_OFF = 2,
}
