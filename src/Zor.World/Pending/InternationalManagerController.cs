namespace Zor.World;

/// <summary>The managers of national teams.</summary>
[Pending("Managers of national teams: nobody judges their results.")]
public sealed class InternationalManagerController
{
    public OrderedDictionary<int, InternationalManager> InternationalManagers { get; set; } = [];

    public InternationalManagerHiringScheduler HiringScheduler { get; set; } = new();

    public static void AdjustIntManagerConfidence(Fixture fixture) =>
        DebugZor.Log($"{Helpers.GetFixtureDetailsString(fixture)}: no manager is judged.");

    public static void JudgeTournament(InternationalTeam team, InternationalTeam.CompetitionResult result) =>
        DebugZor.Log($"{team.Name}: {result}, and no manager is judged.");

    /// <summary>At the start of a career each national team has the manager of the shipped data.</summary>
    public static void InitManagers() { }
}
