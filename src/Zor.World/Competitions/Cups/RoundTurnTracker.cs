namespace Zor.World;

/// <summary>Which turns of a tournament's knockout make up one of its rounds.</summary>
public readonly record struct RoundTurnTracker(int Round, int FirstTurnIndex, int LastTurnIndex);
