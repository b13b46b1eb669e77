namespace ME;

/// <summary>Whether a side plays a free kick to defend or to attack.</summary>
public enum eFreeKickType
{
    DEFENSIVE,
    OFFENSIVE,
}
