namespace ME;

/// <summary>A note that a person's event carries back to him.</summary>
public enum eventStates
{
    NONE = 0,
    CIRCLE_TEST = 1,
    RUN = 2,
}
