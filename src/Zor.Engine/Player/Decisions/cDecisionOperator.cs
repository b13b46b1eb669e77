namespace ME;

/// <summary>On which side of a line a value has to lie.</summary>
public enum cDecisionOperator
{
    GREATER_THAN = 0,
    LESS_THAN = 1,
}
