namespace Zor.World;

/// <summary>Decides the matches that nobody watches.</summary>
[Pending("Quick matches: no match has a result.")]
public static class EngineQuick
{
    public static void PlayFixture(Fixture fixture, DateTime fixtureTime) => DebugZor.Log($"{Helpers.GetFixtureDetailsString(fixture)} is not played.");
}
