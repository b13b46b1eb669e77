namespace ME;

/// <summary>What a goalkeeper does about a shot.</summary>
public enum saveMethods
{
    NULL,
    NO_REACT,
    EASY_MOVE_TO_POSITION,
    DIVE,
    RUN_AND_DIVE,
    NO_REACT_BODY,
}
