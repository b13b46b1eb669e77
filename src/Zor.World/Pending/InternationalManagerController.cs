namespace Zor.World;

/// <summary>The managers of national teams.</summary>
[Pending("Managers of national teams: nobody judges their results.")]
public static class InternationalManagerController
{
    public static void AdjustIntManagerConfidence(Fixture fixture) => DebugZor.Log($"{Helpers.GetFixtureDetailsString(fixture)}: no manager is judged.");
}
