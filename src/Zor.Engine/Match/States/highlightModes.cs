namespace ME;

/// <summary>How much of a match its viewer wants to see at its own pace; stored settings hold the numbers.</summary>
public enum highlightModes
{
    FULL = 0,
    KEY = 1,
    EXTENDED = 2,
    COMMENTARY = 3,
    DEBUG = 4,

    /// <summary>Shows nothing but goals.</summary>
    NONE = 5,
}
