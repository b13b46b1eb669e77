namespace ME;

/// <summary>The long ball that a team would like best, and the touch that has to come before it.</summary>
public sealed record cLongBallResult(cPlayer player, float score, float errorRadius, Foot foot, KickStart start);
