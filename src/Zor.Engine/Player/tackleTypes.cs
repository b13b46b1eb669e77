namespace ME;

/// <summary>How a player goes for the ball at another's feet.</summary>
public enum tackleTypes
{
    NONE = 0,
    FIFTY_FIFTY = 1,
    SLIDE = 2,
    HEADER = 3,
    SHORT_SLIDE = 4,
    CHOP = 5,
    BARGE = 6,
    CUT_OFF = 7,
}
