namespace Zor.World;

/// <summary>Thrown when a match should begin but some of its data are missing.</summary>
public sealed class MatchdayNotValidException(string fault) : Exception($"MatchdayData is invalid: {fault}");
