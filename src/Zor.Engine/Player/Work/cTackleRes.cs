namespace ME;

/// <summary>Who came out of a challenge with the ball.</summary>
public readonly record struct cTackleRes(cPlayer winner, cPlayer loser);
