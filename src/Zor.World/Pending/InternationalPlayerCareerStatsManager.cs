namespace Zor.World;

/// <summary>Counts what players did for their countries.</summary>
[Pending("Statistics of national teams: nothing is counted.")]
public sealed class InternationalPlayerCareerStatsManager
{
    public static InternationalPlayerCareerStatsManager Instance { get; } = new();

    public void RecordAllPlayerStats(Fixture fixture) => DebugZor.Log($"{Helpers.GetFixtureDetailsString(fixture)} is not counted.");

    public void ArchiveOldSeasons()
    {
    }
}
