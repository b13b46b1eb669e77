namespace Zor.World;

/// <summary>The lowest and highest rating that a player is thought to have.</summary>
public readonly record struct PlayerRatingEstimateRange(int LowerRange, int UpperRange);
