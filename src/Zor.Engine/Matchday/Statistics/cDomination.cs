namespace ME;

/// <summary>A spell on the ball: whose, and how long.</summary>
public readonly record struct cDomination(TeamID homeAway, float time);
