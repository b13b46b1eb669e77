namespace ME;

/// <summary>What the statistics are to learn of a state beside its record.</summary>
/// <param name="clearance">a defender got the ball out of danger</param>
/// <param name="scoop">a goalkeeper gathered the ball from the ground</param>
public readonly record struct StateIncidents(bool clearance, bool scoop);
