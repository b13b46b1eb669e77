namespace ME;

/// <summary>A kick of the shoot-out: when it was taken, by which side and which of its men, and whether it went in.</summary>
public readonly record struct cTimeAndShot(float time, bool goal, TeamID teamID, int playerNum = 0);
