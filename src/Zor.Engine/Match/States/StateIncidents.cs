namespace ME;

/// <summary>What happened in a state that only the statistics count.</summary>
/// <param name="clearance">a defender got the ball out of danger</param>
/// <param name="scoop">a goalkeeper gathered the ball from the ground</param>
public readonly record struct StateIncidents(bool clearance, bool scoop);
