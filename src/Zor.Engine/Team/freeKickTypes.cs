namespace ME;

/// <summary>What a free kick can become from where it is given.</summary>
public enum freeKickTypes
{
    INDIRECT,
    DIRECT,
    WIDE,
    LONG,
}
