namespace Zor.World;

/// <summary>A match between two slots of a league.</summary>
public readonly record struct SlotMatch(int Home, int Away);
