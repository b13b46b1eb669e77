using ME;
using static Zor.World.StatsPositionConverter;

namespace Zor.World;

/// <summary>A run with the ball.</summary>
public sealed class DribbleEvent : MatchEvent
{
    /// <summary>Whoever gets less far from where he started has not dribbled.</summary>
    public const float minDribbleDistance = 10f;

    private uint dribbleFinishPosition;

    public DribbleEvent(ShownState moment)
        : base(MatchEventType.Dribble, moment) => BallPosition = moment.BallAt(Time);

    public v3d DribbleStartPosition => BallPosition;

    public v3d DribbleEndPosition => UnconvertPosition(dribbleFinishPosition);

    public float dribbleFinishTime { get; private set; }

    /// <summary>The number of the opponent who took the ball, or -1.</summary>
    public int intercepter { get; private set; } = -1;

    public bool Intercepted => intercepter != -1;

    public float Distance => v3d.dist(DribbleStartPosition, DribbleEndPosition);

    public override TeamID? ThirdsSide => null;

    /// <returns>Whether it got far enough to count.</returns>
    public bool OnDribbleFinish(v3d finishingPosition, float finishingTime)
    {
        dribbleFinishPosition = ConvertPosition(finishingPosition);
        dribbleFinishTime = finishingTime;
        return Distance >= minDribbleDistance;
    }

    public void SetDribbleIntercepted(int intercepter) => this.intercepter = intercepter;
}
