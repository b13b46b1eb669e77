namespace ME;

/// <content>Which of the team's men could get to a ball of the other side.</content>
public sealed partial class cTeam
{
    private const float NearPathSquared = 225f;

    /// <summary>
    /// From how far a man in the role of a stopper goes for the ball at least: as far as a side that is told to tackle as hard as it can.
    /// </summary>
    private const float StoppersReach = 0.8f;

    private readonly List<cPlayer> nearPath = [];
    private readonly List<cPlayer> farFromPath = [];

    /// <summary>
    /// Who reaches a sampled flight first. A man who is tested later wins a tie, and men near the middle of the flight are tested first.
    /// </summary>
    /// <param name="first">the last position of the list to test</param>
    /// <param name="speed">0 for everyone's own pace</param>
    public cInterception checkInterception(
        v3d[] ballPoints,
        List<int> idxList,
        float timeStep,
        int first,
        float tolerance,
        float flatTolerance,
        List<int>? ignorePlayers,
        float speed,
        float interval,
        float extraTime
    )
    {
        if (first < 0)
            return cInterception.None;
        v3d middle = v3d.Lerp(ballPoints[idxList[0]], ballPoints[idxList[first]], 0.5f);
        nearPath.Clear();
        farFromPath.Clear();
        foreach (var player in teamPos.Values)
        {
            if (ignorePlayers is not null && ignorePlayers.Contains(player.playerNum))
                continue;
            bool near = v3d.distSquared(player.getPosition(interval), middle) < NearPathSquared;
            (near ? nearPath : farFromPath).Add(player);
        }
        cPlayer? best = null;
        float space = -100000f;
        Search(nearPath);
        Search(farFromPath);
        return best is null ? new(null, -1, space) : new(best, first, 0f);

        void Search(List<cPlayer> group)
        {
            for (int i = group.Count - 1; i >= 0; i--)
            {
                var player = group[i];
                float answer = player.interceptPointList(
                    idxList,
                    ballPoints,
                    first,
                    timeStep,
                    tolerance,
                    player.currentTacticalRole == PlayerRoles.STOPPER ? MathF.Max(flatTolerance, StoppersReach) : flatTolerance,
                    speed == 0f ? player.InterceptMaxSpeed() : speed,
                    interval,
                    extraTime
                );
                if (answer < 0f)
                {
                    space = MathF.Max(space, answer);
                    continue;
                }
                first = (int)answer;
                best = player;
            }
        }
    }

    /// <summary>
    /// Who blocks a shot first; a man who is tested later wins a tie. A header flies over men who would meet it above their height, except
    /// the goalkeeper, who has hands for it.
    /// </summary>
    public cInterception shotCheckInterception(
        v3d[] ballPoints,
        List<int> idxList,
        float timeStep,
        int first,
        float tolerance,
        List<int>? ignorePlayers,
        bool headed
    )
    {
        if (first < 0)
            return cInterception.None;
        cPlayer? best = null;
        float space = -100000f;
        foreach (var player in teamPos.Values)
        {
            if (ignorePlayers is not null && ignorePlayers.Contains(player.playerNum))
                continue;
            float answer = player.interceptPointList(
                idxList,
                ballPoints,
                first,
                timeStep,
                tolerance,
                player.getFlatTolerance(),
                0f,
                0f,
                0f
            );
            if (answer < 0f)
            {
                space = MathF.Max(space, answer);
                continue;
            }
            if (headed && !player.IsGoalkeeper && ballPoints[idxList[(int)answer]].vz > player.attributes.height)
                continue;
            first = (int)answer;
            best = player;
        }
        return best is null ? new(null, -1, space) : new(best, first, 0f);
    }

    /// <summary>The earliest meeting of a flight with a man who is sliding already; the first found wins a tie.</summary>
    public cPlayResult? sliderCheckInterception(v3d[] ballPoints, List<int> idxList, float timeStep, int first, float tolerance)
    {
        cPlayResult? earliest = null;
        foreach (var player in players.Values)
        {
            if (
                player.getIndyType(0f) == indyTypes.SLIDING
                && player.sliderInterceptPointList(idxList, ballPoints, first, timeStep, tolerance) is { } meeting
                && !(meeting.t >= earliest?.t)
            )
                earliest = meeting;
        }
        return earliest;
    }

    /// <summary>
    /// Which of some men could step into a straight path of the ball, judged by the ball's time to the nearest point as a multiple of the
    /// man's.
    /// </summary>
    public cInterceptors getInterceptors(v3d vStart, v3d vEnd, List<cPlayer> posArray, float minRatio, float interval)
    {
        const float runSpeed = 12f;
        float ballSpeed = match.seSetup.kick.strike.max;
        var found = new cInterceptors();
        for (int i = 0; i < posArray.Count; i++)
        {
            var path = v3d.minPathToLine(v3d.flattenZ(posArray[i].getPosition(interval)), vStart, vEnd, false);
            float toPlayer = path.dPointToIntercept,
                toPoint = v3d.dist(vStart, path.vIntercept);
            float ratio = toPoint / ballSpeed / (toPlayer / runSpeed);
            if (!(ratio > minRatio))
                continue;
            found.interceptors.Add(
                new(posArray[i].playerNum, path.vIntercept, ratio, toPlayer, toPlayer / runSpeed, toPoint, toPoint / ballSpeed)
            );
            found.bestRatio = MathF.Max(found.bestRatio, ratio);
        }
        return found;
    }

    public cClosestPlayer firstToPoint(v3d vPoint, List<int>? ignore, float interval)
    {
        var first = new cClosestPlayer(null, 10000f);
        foreach (var player in teamPos.Values)
        {
            if (ignore is not null && ignore.Contains(player.playerNum))
                continue;
            float time = player.getInterceptPointTime(vPoint, interval);
            if (time < first.time)
                first = new(player, time);
        }
        return first;
    }

    /// <summary>Whether any man of this team gets to a point within a time.</summary>
    public bool GetsToPoint(v3d vPoint, float time, float interval)
    {
        // Men further away cannot get there: nobody runs twice as fast as the fastest.
        float furthest = MathF.Max(2f * cPlayer.MAX_SPEED * time, 0f);
        foreach (var player in teamPos.Values)
        {
            if (
                v3d.distSquared(player.getPosition(interval), vPoint) <= furthest * furthest
                && player.getInterceptPointTime(vPoint, interval) <= time
            )
                return true;
        }
        return false;
    }

    /// <summary>Where to meet a moving man. One who cannot be met within five seconds is waited for on his way to the point to protect.</summary>
    public static v3d FirstOrderIntercept(
        v3d shooterPosition,
        v3d shooterVelocity,
        float shotSpeed,
        v3d targetPosition,
        v3d targetVelocity,
        v3d pointToBlock,
        float distance
    )
    {
        v3d relativeVelocity = targetVelocity - shooterVelocity;
        float time = FirstOrderInterceptTime(shotSpeed, targetPosition - shooterPosition, relativeVelocity);
        return time <= 5f
            ? targetPosition + relativeVelocity * time
            : targetPosition + v3d.normalize(targetPosition - pointToBlock) * distance;
    }

    public static float FirstOrderInterceptTime(float shotSpeed, v3d targetRelativePosition, v3d targetRelativeVelocity)
    {
        float speedSquared = v3d.lengthSquared(targetRelativeVelocity);
        if (speedSquared < 0.001f)
            return 0f;
        float a = speedSquared - shotSpeed * shotSpeed;
        float b = 2f * v3d.dot(targetRelativeVelocity, targetRelativePosition),
            c = v3d.lengthSquared(targetRelativePosition);
        if (MathF.Abs(a) < 0.001f)
            return MathF.Max(-c / b, 0f);
        float determinant = b * b - 4f * a * c;
        if (determinant < 0f)
            return 0f;
        if (determinant == 0f)
            return MathF.Max(-b / (2f * a), 0f);
        float root = MathF.Sqrt(determinant);
        float t1 = (-b + root) / (2f * a),
            t2 = (-b - root) / (2f * a);
        if (t1 <= 0f)
            return MathF.Max(t2, 0f);
        return t2 > 0f ? MathF.Min(t1, t2) : t1;
    }

    /// <summary>Nobody runs flat out after a ball that is still in the air.</summary>
    public void SetSpaceBallInterceptSpeeds()
    {
        foreach (var player in players.Values)
            player.maxInterceptSpeed = player.InterceptMaxSpeed();
    }
}
