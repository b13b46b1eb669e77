namespace Zor.World;

/// <summary>Between which ratings somebody believes a player to be.</summary>
public readonly record struct PlayerRatingEstimateRange(int LowerRange, int UpperRange);
