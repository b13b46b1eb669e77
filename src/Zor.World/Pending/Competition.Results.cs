namespace Zor.World;

/// <remarks>No competition of a continent or of national teams is played yet.</remarks>
public partial class Competition
{
    public static void PostFixture(Fixture fixture, DateTime fixtureTime)
    {
    }

    public static void ProcessInternationalCompetitionFixture(Fixture fixture)
    {
    }
}
