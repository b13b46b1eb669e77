namespace Zor.World;

/// <summary>A weak spot of a national squad, with the number that would be better and the number found.</summary>
public sealed record SquadValidationWarning(SquadWarningCode Code, int Expected, int Actual);
