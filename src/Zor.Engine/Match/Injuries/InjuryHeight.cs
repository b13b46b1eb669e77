namespace ME;

/// <summary>The part of the body that is hurt, from the ground up.</summary>
public enum InjuryHeight
{
    NONE = 0,
    FOOT = 1,
    LOWLEG = 2,
    HIGHLEG = 3,
    BODY = 4,
    HEAD = 5,
}
