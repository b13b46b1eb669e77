namespace ME;

/// <summary>The situation that a shot comes from.</summary>
public enum specialShotTypes
{
    NULL,
    OPEN_PLAY,
    FREE_KICK,
    PEN,
    CORNER,
    KICKOFF,
}
