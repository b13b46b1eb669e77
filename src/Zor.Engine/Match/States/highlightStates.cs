namespace ME;

/// <summary>Whether the moment shown belongs to a highlight.</summary>
public enum highlightStates
{
    NORMAL_PLAY,
    IN_HIGHLIGHT,
    IN_REPLAY,
}
