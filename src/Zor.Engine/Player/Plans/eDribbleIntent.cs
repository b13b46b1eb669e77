namespace ME;

/// <summary>Where a dribble is to lead.</summary>
public enum eDribbleIntent
{
    ADVANCE = 0,
    SLOW = 1,
    HOLD = 2,
    BYLINE = 3,
    WIDE = 4,
    INSIDE = 5,
    CUT_INSIDE = 6,
    KNOCK_AND_RUN = 7,
    AROUND_KEEPER = 8,
    TAKE_ON = 9,
}
