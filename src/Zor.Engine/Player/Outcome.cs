namespace ME;

/// <summary>What a failure and what a success count for.</summary>
public readonly record struct Outcome(float failure, float success);
