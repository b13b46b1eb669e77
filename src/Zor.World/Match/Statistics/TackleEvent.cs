using ME;
using static Zor.World.StatsPositionConverter;

namespace Zor.World;

/// <summary>A challenge won by the man who now has the ball.</summary>
public sealed class TackleEvent : MatchEvent
{
    private readonly uint positionOfTackle;

    public TackleEvent(ShownState moment, int tackled)
        : base(MatchEventType.Tackle, moment)
    {
        GetPlayerTackled = tackled;
        BallPosition = moment.BallAt(moment.State.nextStateTime);
        positionOfTackle = ConvertPosition(moment.RunOf(Team, PlayerOnBall)?.position(0f) ?? BallPosition);
    }

    public int GetPlayerTackled { get; }

    public TeamID GetTackledTeam => cSoccerEngine.otherTeam(Team);

    /// <summary>Where the tackler was.</summary>
    public v3d Position => UnconvertPosition(positionOfTackle);
}
