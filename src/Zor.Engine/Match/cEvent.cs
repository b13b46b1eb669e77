namespace ME;

/// <summary>Work that falls due at a moment of the match: making the next state, or letting a person decide what he does next.</summary>
public readonly record struct cEvent(float time, cEvent.Type type, cPerson? person = null, eventStates state = eventStates.NONE)
{
    public enum Type
    {
        NONE = 0,
        MATCH = 1,
        PERSON = 2,
        BALL = 3,
    }
}
