namespace Zor.World;

/// <summary>The first season of an association in a career.</summary>
public sealed record FirstSeasonDetails(string SeasonID, DateTime StartDate);
