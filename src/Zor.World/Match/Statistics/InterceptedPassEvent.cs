using ME;
using static Zor.World.StatsPositionConverter;

namespace Zor.World;

/// <summary>A pass that an opponent got.</summary>
public sealed class InterceptedPassEvent : MatchEvent
{
    /// <summary>
    /// How far the opponent must run for an interception, in metres. If he is already in the way, he has not read the pass.
    /// </summary>
    private const float LeastWay = 1.5f;

    /// <summary>Higher balls are headed away, which is no interception.</summary>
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

    /// <summary>
    /// Whether the player ran into the path of a pass. Inaccurate passes, long balls and passes straight to him don't count.
    /// </summary>
    public bool IsInterception { get; }

    public TeamID TeamIntercepted => cSoccerEngine.otherTeam(Team);

    /// <summary>The number of the passer.</summary>
    public int PlayerIntercepted { get; }

    public v3d PositionPassedFrom => UnconvertPosition(passedFromPosition);

    /// <summary>Whether the ball was a normal pass, neither a long ball nor one won in a duel.</summary>
    private static bool IsPassToMan(StateInfo? info) => info is { TackleFail: null } && info.IsPassToMan();

    /// <summary>How far the player has run since the pass was played.</summary>
    private float WayOf(ShownState moment) =>
        moment.PreviousRunOf(Team, PlayerOnBall) is { } before && moment.RunOf(Team, PlayerOnBall) is { } now
            ? v3d.distXY(before.position(0f), now.position(0f))
            : 0f;
}
