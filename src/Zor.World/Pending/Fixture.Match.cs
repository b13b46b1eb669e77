namespace Zor.World;

/// <remarks>Sides are not picked yet, and a result changes nothing else.</remarks>
public partial class Fixture
{
    public void PreFixture(DateTime fixtureTime) => InitPreMatch();

    public void PostMatch(DateTime fixtureTime)
    {
    }
}
