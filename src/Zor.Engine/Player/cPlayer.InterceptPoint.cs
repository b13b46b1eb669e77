using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace ME;

/// <content>Who is first at a flight of the ball.</content>
public sealed partial class cPlayer
{
    private const int LastPoint = 598;

    /// <summary>How far a search goes on for a man who has reached the flight: points in all, and points after his first.</summary>
    private const int LongestReach = 400;
    private const int LongestStretch = 40;

    /// <summary>Between the highest ball for the foot and the lowest for the head nobody brings one under control.</summary>
    private const float ControlFootHeight = 0.4f;
    private const float ControlHeadHeight = 1.6f;

    /// <summary>How much nearer a goalkeeper counts when a team-mate could take the ball as well.</summary>
    private const float KeeperPriority = 3f;

    /// <summary>How far from his goal a goalkeeper comes for the ball: one whose team wants it, and one who does so by himself.</summary>
    private const float SweeperRange = 28f;
    private const float ModernKeeperRange = 20f;

    /// <summary>The answer of the last search; the next one writes over it.</summary>
    private readonly cInterceptPointGenResult genResult = new();

    /// <summary>The first of some men to reach a flight, and the opponent who is there with him.</summary>
    /// <param name="canHeader">by <see cref="TeamID"/>, whether a team's men may jump for the ball</param>
    /// <param name="pruneUp">whose men may not take the ball while it rises</param>
    /// <param name="controlling">only heights count at which the ball can be brought under control</param>
    /// <param name="interval">when the men are where they start from</param>
    /// <param name="extraTime">what they have on top of the ball's time</param>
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
        var points = match.ball.posList;
        result.Start(points);
        points[0] = projectile.kickPosition;
        var chasers = match.chasers;
        CollectionsMarshal.SetCount(chasers, players.Count);
        var men = CollectionsMarshal.AsSpan(chasers);
        for (int k = 0; k < men.Length; k++)
            men[k].Follow(players[k], interval, canHeader);
        FollowFlight(projectile, men, timeStep, tolerance, pruneUp, controlling, extraTime);
        foreach (ref readonly var man in men)
            man.Player.tempInterceptDist = man.Spare;
        return result;
    }

    /// <summary>Goes along the flight point by point and writes down who takes the ball.</summary>
    private void FollowFlight(
        in p3d projectile,
        Span<Chaser> men,
        float timeStep,
        float tolerance,
        TeamID pruneUp,
        bool controlling,
        float extraTime
    )
    {
        var result = genResult;
        var points = result.ballPoints;
        bool startedOutside = p3d.IsBeyondLines(points[0]);
        cPlayer? candidate = null;
        int first = 0,
            i = 1;
        for (float time = timeStep; i <= LastPoint; time += timeStep, i++)
        {
            v3d point = points[i] = projectile.position(time);
            if (pruneUp != TeamID.UNDEFINED && projectile.velocity(time).vz <= 0f)
                pruneUp = TeamID.UNDEFINED;
            if (
                !startedOutside
                && p3d.IsBeyondLines(point)
                && p3d.collidePoints(points.AsSpan(i - 1, 2), match.ball, 2, true, timeStep, time - timeStep) is { } collision
            )
            {
                result.player0 = candidate;
                result.index0 = first;
                result.index1 = i;
                if (candidate is null)
                    result.collInfo = collision;
                return;
            }
            startedOutside = false;

            bool reached = false;
            cPlayer? contester = null;
            if (
                pruneUp != TeamID.BOTH
                && point.vz < cMatchSetup.HEADER_HEIGHT
                && (!controlling || point.vz > ControlHeadHeight || point.vz < ControlFootHeight)
            )
            {
                int jump = Math.Min((int)(i / timeStep * meConst.gTimeStep), meConst.JUMP_HEIGHT_LIST.Length - 1);
                var search = new PointSearch(point, time + extraTime, i * tolerance, meConst.JUMP_HEIGHT_LIST[jump], pruneUp);
                if (candidate is null)
                {
                    (candidate, contester) = search.FindFirst(men);
                    reached = candidate is not null;
                    if (reached)
                    {
                        first = i;
                        if (contester is null)
                            result.minInterceptDist = MathF.Max(result.minInterceptDist, ClosestOpponent(men, candidate!.team));
                    }
                }
                else
                {
                    contester = search.FindNext(men, candidate, out reached);
                }
            }
            if (contester is not null)
            {
                result.player1 = i == first ? contester : null;
                break;
            }
            if (candidate is not null && (i > LongestReach || !reached || i > first + LongestStretch))
                break;
        }

        if (i > LastPoint)
        {
            result.player0 = match.teams[(int)TeamID.HOME].teamPos[1];
            result.index0 = result.index1 = LastPoint + 1;
            points[LastPoint + 1] = points[LastPoint];
            return;
        }
        result.player0 = candidate;
        result.index0 = first;
        result.index1 = i;
    }

    /// <summary>Whether he gets to a flight himself.</summary>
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
        for (int k = 1; k <= LastPoint; k++)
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

    /// <summary>The most room that an opponent's latest test left him.</summary>
    private static float ClosestOpponent(ReadOnlySpan<Chaser> men, cTeam team)
    {
        float closest = float.NegativeInfinity;
        foreach (ref readonly var man in men)
        {
            if (man.Team != team.homeAway)
                closest = MathF.Max(closest, man.Spare);
        }
        return closest;
    }

    /// <summary>Whether a goalkeeper comes so far out for a ball that nobody has reached before him.</summary>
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

    /// <summary>
    /// One of the men whom a flight is tested against, with all that each of its points asks about him. He is written where he stays: to copy
    /// him there would take longer.
    /// </summary>
    internal struct Chaser
    {
        public cPlayer Player;
        public TeamID Team;

        /// <summary>By how much his latest test had room to spare.</summary>
        public float Spare;
        private bool mayJump;
        private float height;
        private v3d pos;
        private RunStart start;

        public void Follow(cPlayer player, float interval, ReadOnlySpan<bool> canHeader)
        {
            Player = player;
            Team = player.team.homeAway;
            Spare = player.tempInterceptDist;
            mayJump = canHeader[(int)Team];
            height = player.attributes.height;
            pos = player.run.position(interval);
            start = player.StartFrom(pos, player.run.velocity(interval));
        }

        public readonly float DistanceTo(v3d point) => v3d.distXY(pos, point);

        [MethodImpl(MethodImplOptions.AggressiveInlining)]
        public bool CanPlay(in v3d point, float time, float tolerance, float jump) =>
            point.vz <= height + (mayJump ? jump : 0f) && start.CanReach(point, time, tolerance, out Spare);
    }

    /// <summary>One point of a flight that men are tested against.</summary>
    private readonly ref struct PointSearch(v3d point, float time, float tolerance, float jump, TeamID rising)
    {
        private readonly v3d point = point;
        private readonly float time = time;
        private readonly float tolerance = tolerance;
        private readonly float jump = jump;

        /// <summary>Whose men have to wait until the ball comes down.</summary>
        private readonly TeamID rising = rising;

        /// <summary>The man who takes the ball here, and the nearest opponent who is here as well.</summary>
        public (cPlayer? First, cPlayer? Contester) FindFirst(Span<Chaser> men)
        {
            cPlayer? first = null,
                contester = null;
            float distance = 0f,
                contesterDistance = float.PositiveInfinity;
            foreach (ref var man in men)
            {
                if (!IsThere(ref man, first is null))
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
            return (first, contester);
        }

        /// <summary>The first opponent of the man in front who is here, and whether that man himself still is.</summary>
        public cPlayer? FindNext(Span<Chaser> men, cPlayer candidate, out bool reached)
        {
            reached = false;
            var team = candidate.team.homeAway;
            foreach (ref var man in men)
            {
                if ((man.Team == team && man.Player != candidate) || !IsThere(ref man, false))
                    continue;
                if (man.Player != candidate)
                    return man.Player;
                reached = true;
            }
            return null;
        }

        [MethodImpl(MethodImplOptions.AggressiveInlining)]
        private bool IsThere(ref Chaser man, bool nobodyYet)
        {
            if (man.Team == rising || !man.CanPlay(point, time, tolerance, jump))
                return false;
            var player = man.Player;
            return !player.IsGoalkeeper
                || player.soccerEngine.inPenaltyArea(point, -player.team.goalDirection)
                || (nobodyYet && player.SweepsUp(point));
        }
    }
}
