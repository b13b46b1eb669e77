using ME;
using static Zor.World.StatsPositionConverter;

namespace Zor.World;

/// <summary>A penalty. It is recorded after it was taken.</summary>
public sealed class PenaltyEvent : MatchEvent
{
    private readonly uint postPenaltyPosition;

    public PenaltyEvent(ShownState moment)
        : base(MatchEventType.Penalty, moment)
    {
        var kick = moment.PreviousInfo!;
        Time = moment.Previous.time;
        Team = moment.Previous.teamInPlay;
        PlayerOnBall = kick.takerNum!.Value;
        BallPosition = kick.kickPos ?? moment.State.prevBallPos;
        WasPenGoal = moment.State.engineState == engineStates.GOAL;
        GetKeeperForPen = moment.KeeperOf(cSoccerEngine.otherTeam(Team));
        postPenaltyPosition = ConvertPosition(moment.BallAt(moment.State.time));
    }

    public bool WasPenGoal { get; }

    /// <summary>The goalkeeper's number, or -1.</summary>
    public int GetKeeperForPen { get; }

    public v3d PostPenaltyPosition => UnconvertPosition(postPenaltyPosition);

    public static bool HasPenaltyData(ShownState moment) => moment.PreviousInfo?.takerNum is not null;
}
