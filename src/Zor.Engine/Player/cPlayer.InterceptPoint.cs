using System.Numerics;
using System.Runtime.InteropServices;

namespace ME;

/// <content>Finds out who gets to a flight of the ball first.</content>
public sealed partial class cPlayer
{
    /// <summary>How far a search goes on for a man who has reached the flight: points in all, and points after his first.</summary>
    private const int LongestReach = 400;
    private const int LongestStretch = 40;

    /// <summary>By how many metres a goalkeeper counts as nearer to the ball than he is, when a team-mate could take it as well.</summary>
    private const float KeeperPriority = 3f;

    /// <summary>
    /// How far from his goal a goalkeeper comes for the ball: when his side is told to use him as a sweeper, and when his own role is to
    /// come out.
    /// </summary>
    private const float SweeperRange = 28f;
    private const float ModernKeeperRange = 20f;

    /// <summary>The answer of the last search; the next one writes over it.</summary>
    private readonly cInterceptPointGenResult genResult = new();

    /// <summary>The first of some men to reach a flight, and the opponent who is there with him.</summary>
    /// <param name="canHeader">by <see cref="TeamID"/>, whether a team's men may jump for the ball</param>
    /// <param name="pruneUp">the side whose men may not take the ball while it rises</param>
    /// <param name="controlling">only heights count at which the ball can be brought under control</param>
    /// <param name="interval">how many seconds from now the men set off</param>
    /// <param name="extraTime">how many seconds the men have on top of the ball's time</param>
    public cInterceptPointGenResult interceptPointGen(
        in p3d projectile,
        List<cPlayer> players,
        float timeStep,
        float tolerance,
        ReadOnlySpan<bool> canHeader,
        TeamID pruneUp,
        bool controlling,
        float interval,
        float extraTime
    )
    {
        var result = genResult;
        result.Start(match.ball.posList);
        var chasers = match.chasers;
        CollectionsMarshal.SetCount(chasers, players.Count);
        var men = CollectionsMarshal.AsSpan(chasers);
        for (int k = 0; k < men.Length; k++)
            men[k].Follow(players[k], interval, canHeader);
        var flight = new FlightStretch(projectile, match.ball, timeStep, tolerance, pruneUp, controlling, extraTime);
        FollowFlight(projectile, ref flight, men);
        foreach (ref readonly var man in men)
            man.Player.tempInterceptDist = man.Spare;
        return result;
    }

    /// <summary>Goes along the flight and writes down who takes the ball.</summary>
    private void FollowFlight(in p3d projectile, ref FlightStretch flight, Span<Chaser> men)
    {
        var result = genResult;
        while (flight.MoveOn(projectile))
        {
            uint there = 0;
            foreach (ref var man in men)
                there |= man.Test(flight);
            int next = 0;
            if (result.player0 is null)
            {
                while (there != 0 && !FindFirst(men, flight, BitOperations.TrailingZeroCount(there)))
                    there &= there - 1;
                next = BitOperations.TrailingZeroCount(there) + 1;
            }
            if (result.player1 is not null || (result.player0 is not null && FindEnd(men, flight, next)))
                return;
            Settle(men, flight.Count - 1);
            if (flight.Collision is not null)
            {
                result.index1 = flight.First + flight.Count;
                if (result.player0 is null)
                    result.collInfo = flight.Collision;
                return;
            }
        }
        result.player0 = match.findNearestPlayer(result.ballPoints[FlightStretch.LastPoint], 0f)[0];
        result.index0 = result.index1 = FlightStretch.LastPoint + 1;
        result.ballPoints[result.index0] = result.ballPoints[FlightStretch.LastPoint];
    }

    /// <summary>Whether he gets to a flight of the ball himself.</summary>
    /// <param name="pruneUp">he may not take the ball while it rises</param>
    public cInterceptPointGenSingleResult? interceptPointGenSingle(
        in p3d projectile,
        float timeStep,
        float tolerance,
        bool pruneUp,
        float interval,
        float extraTime
    )
    {
        cBall ball = match.ball;
        var points = ball.posList;
        var idxList = new List<int>();
        points[0] = projectile.kickPosition;
        ball.posListLength = 1;
        bool startedOutside = p3d.IsBeyondLines(points[0]);
        float highest = attributes.height + meConst.HEADER_JUMP_DISTANCE;
        v3d pos = getPosition(interval),
            vel = getVelocity(interval);
        for (int k = 1; k <= FlightStretch.LastPoint; k++)
        {
            float time = k * timeStep;
            v3d point = points[k] = projectile.position(time);
            ball.posListLength = k + 1;
            pruneUp &= projectile.velocity(time).vz > 0f;
            if (!p3d.IsBeyondLines(point))
                startedOutside = false;
            else if (!startedOutside)
                return new(false, points, idxList);
            if (pruneUp || point.vz >= highest)
                continue;
            idxList.Add(k);
            if (interceptPoint(point, time + extraTime, k * tolerance, pos, vel))
                return new(true, points, idxList);
        }
        return null;
    }

    /// <summary>The speed that a dive has to add for him to be at a point in time, or -1.</summary>
    public float interceptPointDive(v3d ballPos, float time, float tolerance)
    {
        v3d pos = getPosition(0f),
            vel = getVelocity(0f);
        float x = ballPos.vx - pos.vx,
            y = ballPos.vy - pos.vy,
            distance = MathF.Sqrt(x * x + y * y);
        if (distance == 0f)
            return 0f;
        float top = maxSpeed(true),
            a = maxAccel(),
            along = MathF.Min(top, (x * vel.vx + y * vel.vy) / distance);
        float far = Reach(along, top, a, time);
        if (!(distance < far + tolerance))
            return -1f;
        float turnBack = (top + along) / a;
        float near =
            time <= turnBack
                ? along * time - 0.5f * a * time * time
                : along * turnBack - 0.5f * a * turnBack * turnBack + (time - turnBack) * (along - a * turnBack);
        return distance > near - tolerance ? (distance - (far + near) / 2f) / time : -1f;
    }

    /// <summary>Whether a goalkeeper comes this far out for a ball that nobody has reached before him.</summary>
    private bool SweepsUp(v3d point)
    {
        float out2 = v3d.distSquared(point, soccerEngine.places.goal[team.dirIndex]);
        return currentTacticalRole switch
        {
            PlayerRoles.MODERN_KEEPER => out2 <= ModernKeeperRange * ModernKeeperRange
                || (team.inst.sweeperKeeper && out2 <= SweeperRange * SweeperRange),
            PlayerRoles.KEEPER => team.inst.sweeperKeeper && out2 <= SweeperRange * SweeperRange,
            _ => false,
        };
    }

    /// <summary>Finds the man who takes the ball at a point of a stretch, and the nearest opponent who is there as well.</summary>
    private bool FindFirst(Span<Chaser> men, in FlightStretch flight, int k)
    {
        var result = genResult;
        v3d point = result.ballPoints[flight.First + k];
        cPlayer? first = null,
            contester = null;
        float distance = 0f,
            contesterDistance = float.PositiveInfinity;
        foreach (ref readonly var man in men)
        {
            if ((man.There >> k & 1) == 0 || !MayLeaveGoal(man.Player, point, first is null))
                continue;
            float from = man.DistanceTo(point);
            var player = man.Player;
            if (first is null || (player.team == first.team && from < distance))
            {
                first = player;
                distance = player.IsGoalkeeper ? from - KeeperPriority : from;
            }
            else if (player.team != first.team && from < contesterDistance)
            {
                contester = player;
                contesterDistance = from;
            }
        }
        if (first is null)
            return false;
        result.player0 = first;
        result.player1 = contester;
        result.index0 = result.index1 = flight.First + k;
        Settle(men, k);
        if (contester is not null)
            return true;
        foreach (ref var man in men)
        {
            if (man.Team != first.team.homeAway)
                result.minInterceptDist = MathF.Max(result.minInterceptDist, man.Spare);
            else if (man.Player != first)
                man.StayOut();
        }
        return true;
    }

    /// <summary>Looks for the point of a stretch at which the first man can no longer play the ball, or an opponent can as well.</summary>
    private bool FindEnd(Span<Chaser> men, in FlightStretch flight, int next)
    {
        var result = genResult;
        uint his = 0,
            rivals = 0;
        foreach (ref var man in men)
        {
            if (man.There != 0 && man.Player.IsGoalkeeper)
                KeepToArea(ref man, flight);
            if (man.Player == result.player0)
                his = man.There;
            else
                rivals |= man.There;
        }
        int last = Math.Max(result.index0, Math.Min(LongestReach, result.index0 + LongestStretch) + 1) - flight.First,
            end = Math.Min(BitOperations.TrailingZeroCount((rivals | ~his) >> next << next), last);
        if (end >= flight.Count)
            return false;
        result.index1 = flight.First + end;
        // Once one opponent is there, the results of the others do not matter.
        int asked = 0;
        while (asked < men.Length && (men[asked].Player == result.player0 || (men[asked].There >> end & 1) == 0))
            asked++;
        Settle(men[..Math.Min(asked + 1, men.Length)], end);
        Settle(men[Math.Min(asked + 1, men.Length)..], end - 1);
        return true;
    }

    /// <summary>Notes by how much each man could have run further when he was last tested, up to a point of a stretch.</summary>
    private static void Settle(Span<Chaser> men, int k)
    {
        foreach (ref var man in men)
            man.Settle(k);
    }

    /// <summary>Outside his area a goalkeeper leaves the ball to a man who has reached it before him.</summary>
    private void KeepToArea(ref Chaser keeper, in FlightStretch flight)
    {
        for (int k = 0; k < flight.Count; k++)
        {
            if (!MayLeaveGoal(keeper.Player, genResult.ballPoints[flight.First + k], false))
                keeper.There &= ~(1u << k);
        }
    }

    private static bool MayLeaveGoal(cPlayer player, v3d point, bool nobodyYet) =>
        !player.IsGoalkeeper
        || player.soccerEngine.inPenaltyArea(point, -player.team.goalDirection)
        || (nobodyYet && player.SweepsUp(point));
}
