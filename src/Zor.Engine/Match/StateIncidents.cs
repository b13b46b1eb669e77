namespace ME;

/// <summary>What the statistics are to learn of a state beside its record.</summary>
/// <param name="aerialWinner">who won a high ball that others went for; nobody when there was none</param>
/// <param name="scoop">a goalkeeper gathered the ball from the ground</param>
public readonly record struct StateIncidents(cPlayerID? aerialWinner, v3d aerialPosition, bool clearance, bool scoop);
