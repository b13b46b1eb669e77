namespace Zor.World;

/// <remarks>The 3D match cannot be opened from a career yet: it is decided like all others.</remarks>
public partial class Matchday
{
    private void PlayFullMatchEngine()
    {
        EngineQuick.PlayFixture(Game.g_matchday_nextfix!, Game.CurrentDate);
        ProcessAfterMatchDay();
    }
}
