namespace Zor.World;

/// <summary>A kick of a shoot-out, with the score after it.</summary>
public readonly record struct PenaltyKick(bool isHome, int taker, bool scored, int homeScore, int awayScore);
