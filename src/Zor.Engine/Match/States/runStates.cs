namespace ME;

/// <summary>What a person is running for when left to himself.</summary>
public enum runStates
{
    NONE = 0,
    FORMATION = 1,
}
