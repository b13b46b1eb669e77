namespace ME;

/// <summary>The steps in which a goalkeeper plays a ball out that he has caught.</summary>
public enum keeperKickSubStates
{
    SETUP,
    RUN_UP,
    RELEASE,
    KICK,
}
