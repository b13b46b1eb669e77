namespace Zor.World;

/// <summary>A rule that a national squad breaks, with the number that it wants and the number found.</summary>
public sealed record SquadValidationError(SquadErrorCode Code, int Expected, int Actual);
