namespace Zor.World;

/// <summary>A match was to begin without what it needs.</summary>
public sealed class MatchdayNotValidException(string fault) : Exception($"MatchdayData is invalid: {fault}");
