using ME;
using static Zor.World.StatsPositionConverter;

namespace Zor.World;

/// <summary>A pass that an opponent of the passer got to.</summary>
public sealed class InterceptedPassEvent : MatchEvent
{
    private readonly uint passedFromPosition;

    public InterceptedPassEvent(ShownState moment)
        : base(MatchEventType.Intercept, moment)
    {
        PlayerIntercepted = moment.Previous.playerOnBall;
        BallPosition = moment.BallAt(Time);
        passedFromPosition = ConvertPosition(moment.Info?.PassStart ?? moment.State.prevBallPos);
    }

    public TeamID TeamIntercepted => cSoccerEngine.otherTeam(Team);

    /// <summary>The passer.</summary>
    public int PlayerIntercepted { get; }

    public v3d PositionPassedFrom => UnconvertPosition(passedFromPosition);
}
