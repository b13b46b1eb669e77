namespace ME;

/// <summary>What a person turns towards during a state.</summary>
public record struct RotationData(RotationMethod method, cPerson? facingPlayer, v3d point, bool yourGoal);
