namespace ME;

/// <summary>How far the scoring of an option has come.</summary>
public enum eDecisionState
{
    IGNORED = 0,
    CONSIDERED = 1,
    COMPLETED = 2,
    REJECTED = 3,
}
