namespace Zor.World;

/// <remarks>The board does not speak of single results yet.</remarks>
public partial class Matchday
{
    public static void AddFixtureClubMessages(Fixture fixture, DateTime fixturetime)
    {
    }
}
