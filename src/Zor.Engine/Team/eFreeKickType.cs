namespace ME;

/// <summary>Which way a side thinks at a free kick.</summary>
public enum eFreeKickType
{
    DEFENSIVE,
    OFFENSIVE,
}
