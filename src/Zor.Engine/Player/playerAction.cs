namespace ME;

/// <summary>A lasting action that a player goes on with from state to state.</summary>
public enum playerAction
{
    NONE = 0,
    DIVING = 1,
}
