namespace Zor.World;

/// <remarks>No cup is played yet.</remarks>
public partial class Cup
{
    public static void PostFixture(Fixture fixture, DateTime fixtureTime)
    {
    }
}
