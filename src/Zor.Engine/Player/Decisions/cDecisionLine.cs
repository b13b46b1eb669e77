namespace ME;

/// <summary>A line of the pitch that bounded an option.</summary>
public readonly record struct cDecisionLine(
    string description,
    cDecisionOperator direction,
    float axisValue,
    cDecisionAxis axis,
    bool valid
);
