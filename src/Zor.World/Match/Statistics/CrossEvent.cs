using System.Numerics;
using ME;
using static Zor.World.StatsPositionConverter;

namespace Zor.World;

/// <summary>A ball from the wing to a team-mate before the goal.</summary>
public sealed class CrossEvent : MatchEvent
{
    private const int Middle = 2;

    private readonly uint passerPosition;

    public CrossEvent(ShownState moment)
        : base(MatchEventType.Cross, moment, asPlayed: true)
    {
        Passed = moment.Previous.playerOnBall;
        passerPosition = ConvertPosition(StartOf(moment) ?? moment.State.prevBallPos);
        BallPosition = EndOf(moment) ?? moment.BallAt(Time);
    }

    /// <summary>The number of the player who crossed. The event belongs to the one who received the ball.</summary>
    public int Passed { get; }

    public v3d PasserPosition => UnconvertPosition(passerPosition);

    /// <summary>Whether the pass that has just arrived was a cross.</summary>
    public static bool IsCrossEvent(ShownState moment) =>
        StartOf(moment) is { } start && EndOf(moment) is { } end && IsCrossEvent(start, end, moment.GoalDirection(moment.State.teamInPlay));

    public static bool IsCrossEvent(v3d start, v3d end, int goalDirection)
    {
        Vector3 from = InScene(start),
            to = InScene(end);
        int third = PitchAreaCalculator.GetPitchThird(from);
        return third != Middle
            && PitchAreaCalculator.GetPitchThird(to) == third
            && PitchAreaCalculator.GetPitchSegment(from) != Middle
            && PitchAreaCalculator.GetPitchSegment(to) == Middle
            && PitchAreaCalculator.IsPointInPenaltyAreaOrGoalArea(to, goalDirection);
    }

    private static Vector3 InScene(v3d position) => new(position.vx, position.vz, -position.vy);

    private static v3d? StartOf(ShownState moment) =>
        moment.Info?.PassStart ?? moment.RunOf(moment.State.teamInPlay, moment.Previous.playerOnBall)?.sections.Last.pos;

    /// <summary>The end of the receiver's run.</summary>
    private static v3d? EndOf(ShownState moment) => moment.RunOf(moment.State.teamInPlay, moment.State.playerOnBall)?.sections.Last.pos;
}
