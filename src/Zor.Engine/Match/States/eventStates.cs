namespace ME;

/// <summary>Tells a person what his event in the queue was for.</summary>
public enum eventStates
{
    NONE = 0,
    CIRCLE_TEST = 1,
    RUN = 2,
}
