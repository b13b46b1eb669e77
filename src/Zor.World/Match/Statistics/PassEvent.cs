using System.Numerics;
using ME;
using static Zor.World.StatsPositionConverter;

namespace Zor.World;

/// <summary>A pass that reached a team-mate. It is recorded when he has the ball.</summary>
public sealed class PassEvent : MatchEvent
{
    public const float ShortPassMaxDist = 12f;
    public const float LongPassMinDist = 40f;

    private readonly uint passedFromPosition;

    public PassEvent(ShownState moment)
        : base(MatchEventType.Pass, moment, asPlayed: true)
    {
        PassedBall = moment.Previous.playerOnBall;
        passedFromPosition = ConvertPosition(
            moment.Info?.PassStart ?? moment.RunOf(Team, PassedBall)?.sections[0].pos ?? moment.State.prevBallPos
        );
        BallPosition = moment.BallAt(moment.State.nextStateTime);
        PassType = CalculatePassType(PositionPassedFrom, BallPosition, moment.GoalDirection(Team), DefendersAgainst(moment));
    }

    /// <summary>The number of the passer. The event belongs to the player who received the ball.</summary>
    public int PassedBall { get; }

    public v3d PositionPassedFrom => UnconvertPosition(passedFromPosition);

    public PassType PassType { get; }

    /// <summary>The type of a pass. A ball that splits the defence counts as a through ball, however long it is.</summary>
    public static PassType CalculatePassType(v3d from, v3d to, int goalDirection, IEnumerable<v3d> defenders)
    {
        float distance = v3d.dist(from, to);
        if (distance < ShortPassMaxDist)
            return PassType.Short;
        if (
            IsPassAThroughPass(
                from.toVector3(true),
                to.toVector3(true),
                goalDirection,
                defenders.Select(position => position.toVector3(true))
            )
        )
            return PassType.Through;
        return distance >= LongPassMinDist ? PassType.Long : PassType.Normal;
    }

    /// <summary>Whether a pass goes between at least two defenders and towards the goal.</summary>
    private static bool IsPassAThroughPass(Vector3 from, Vector3 to, int goalDirection, IEnumerable<Vector3> defenders)
    {
        bool left = false,
            right = false;
        foreach (var defender in defenders)
        {
            if (!IsPositionInRangeOfPass(from, to, defender))
                continue;
            float side = (to.X - from.X) * (defender.Z - from.Z) - (to.Z - from.Z) * (defender.X - from.X);
            left |= side < 0f;
            right |= side > 0f;
        }
        return left
            && right
            && PitchAreaCalculator.GetDistanceToOppositionGoal(to, goalDirection)
                < PitchAreaCalculator.GetDistanceToOppositionGoal(from, goalDirection);
    }

    /// <summary>Whether a place is beside the path of the ball, not behind the passer or beyond the receiver.</summary>
    private static bool IsPositionInRangeOfPass(Vector3 from, Vector3 to, Vector3 point) =>
        Vector3.Dot(to - from, point - from) > 0f && Vector3.Dot(from - to, point - to) > 0f;

    private List<v3d> DefendersAgainst(ShownState moment)
    {
        var places = new List<v3d>();
        foreach (var player in moment.MenOf(cSoccerEngine.otherTeam(Team)))
            if (player.type == formPlayerTypes.defender)
                places.Add(player.personState.run.position(0f));
        return places;
    }
}
