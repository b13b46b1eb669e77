namespace ME;

/// <summary>The ways to shoot.</summary>
public enum shotTypes
{
    NULL,
    KICK,
    PLACED,
    DRIVE,
    HEADER,
    CHIP,
    VOLLEY,
    FLYING_VOLLEY,
    OVERHEAD_KICK,
    BACKHEEL,
    DIVING_HEADER,
    NONE,
}
