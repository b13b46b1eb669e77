namespace ME;

/// <summary>What failure and success weigh.</summary>
public readonly record struct Outcome(float failure, float success);
