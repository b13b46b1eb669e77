namespace Zor.World;

/// <remarks>Nobody watches the other results of the day yet.</remarks>
public partial class Matchday
{
    public static void InitLiveScores()
    {
    }

    public static void SetTodaysFixturesLiveScores(Fixture fixture, Fixture playerNextfixture)
    {
    }
}
