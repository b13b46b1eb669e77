using ME;
using static Zor.World.StatsPositionConverter;

namespace Zor.World;

/// <summary>A ball kicked out of danger.</summary>
public sealed class ClearanceEvent : MatchEvent
{
    private readonly uint ballAfterClearance;

    public ClearanceEvent(ShownState moment)
        : base(MatchEventType.Clearance, moment)
    {
        ballAfterClearance = ConvertPosition(moment.BallAt(moment.State.nextStateTime));
        BallPosition = moment.RunOf(Team, PlayerOnBall) is { } run ? run.position(run.stop) : moment.BallAt(Time);
    }

    public v3d GetBallAfterClearance => UnconvertPosition(ballAfterClearance);
}
