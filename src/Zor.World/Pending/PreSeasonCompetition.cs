namespace Zor.World;

/// <summary>A tournament before the season.</summary>
[Pending("Pre-season tournaments: there are none.")]
public sealed class PreSeasonCompetition
{
    public void UpdateTableWithMatchResult(Fixture fixture) => DebugZor.Log($"{Helpers.GetFixtureDetailsString(fixture)} counts for no table.");
}
