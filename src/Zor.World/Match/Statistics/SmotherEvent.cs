using ME;

namespace Zor.World;

/// <summary>A goalkeeper gathers the ball before an opponent's feet.</summary>
public sealed class SmotherEvent : MatchEvent
{
    /// <param name="moment">The state in which the goalkeeper has the ball.</param>
    /// <param name="last">The type of the event before it.</param>
    public SmotherEvent(ShownState moment, MatchEventType last)
        : base(MatchEventType.Smother, moment)
    {
        var opponents = cSoccerEngine.otherTeam(Team);
        LastEventType = last;
        GetPlayerSmotherd = moment.Previous.playerOnBall;
        SmotherdRun = PointsOf(moment.RunOf(opponents, GetPlayerSmotherd));
        SmotherdPrevRun = PointsOf(moment.PreviousRunOf(opponents, GetPlayerSmotherd));
        KeeperRun = PointsOf(moment.RunOf(Team, PlayerOnBall));
        BallPosition = SmotherdRun is [var first, ..] ? first : moment.BallAt(Time);
    }

    /// <summary>What the opponent was doing, as the type of the event before.</summary>
    public MatchEventType LastEventType { get; }

    public int GetPlayerSmotherd { get; }

    /// <summary>The points between which the opponent ran.</summary>
    public IReadOnlyList<v3d> SmotherdRun { get; }

    /// <summary>The points of the opponent's run before that.</summary>
    public IReadOnlyList<v3d> SmotherdPrevRun { get; }

    public IReadOnlyList<v3d> KeeperRun { get; }

    public static bool IsStateASmother(ShownState moment) => moment.State.teamInPlay != moment.Previous.teamInPlay;

    // The points are copied, because the engine reuses its records for later runs.
    private static v3d[] PointsOf(cRun? run) =>
        run == null ? [] : [.. Enumerable.Range(0, run.numSections).Select(at => run.sections[at].pos)];
}
