namespace Zor.World;

/// <summary>The end of a country's season.</summary>
public sealed record SeasonOutcome(int Association, string Season, IReadOnlyList<LeagueOutcome> Leagues, IReadOnlyList<CupOutcome> Cups);
