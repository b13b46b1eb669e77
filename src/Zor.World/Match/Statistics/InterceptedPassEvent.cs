using ME;
using static Zor.World.StatsPositionConverter;

namespace Zor.World;

/// <summary>A pass that an opponent of the passer got to.</summary>
public sealed class InterceptedPassEvent : MatchEvent
{
    /// <summary>How far he goes for it; whoever stands in the way of a ball has not read the pass.</summary>
    private const float LeastWay = 1.5f;

    /// <summary>What comes higher is headed away.</summary>
    private const float HeadHeight = 1.2f;

    private readonly uint passedFromPosition;

    public InterceptedPassEvent(ShownState moment)
        : base(MatchEventType.Intercept, moment)
    {
        PlayerIntercepted = moment.Previous.playerOnBall;
        BallPosition = moment.BallAt(Time);
        passedFromPosition = ConvertPosition(moment.Info?.PassStart ?? moment.State.prevBallPos);
        IsInterception = IsPassToMan(moment.Info) && moment.BallAt(Time).vz < HeadHeight && WayOf(moment) >= LeastWay;
    }

    /// <summary>He stepped into the way of a pass. Other balls were played at him, astray, or far ahead for anybody to get.</summary>
    public bool IsInterception { get; }

    public TeamID TeamIntercepted => cSoccerEngine.otherTeam(Team);

    /// <summary>The passer.</summary>
    public int PlayerIntercepted { get; }

    public v3d PositionPassedFrom => UnconvertPosition(passedFromPosition);

    /// <summary>Neither a long ball nor one that he had to fight for.</summary>
    private static bool IsPassToMan(StateInfo? info) => info is { PassTypeVal: 0 or 1, TackleFail: null };

    /// <summary>How far he has run since the ball was played.</summary>
    private float WayOf(ShownState moment) =>
        moment.PreviousRunOf(Team, PlayerOnBall) is { } before && moment.RunOf(Team, PlayerOnBall) is { } now
            ? v3d.distXY(before.position(0f), now.position(0f))
            : 0f;
}
