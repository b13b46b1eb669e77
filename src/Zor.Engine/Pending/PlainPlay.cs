using Zor.Core;

namespace ME;

/// <summary>Everyone who has the ball passes it along the ground, and whoever gets there first has it next.</summary>
[Pending("What players decide to do on the ball and how they do it: dribbles, crosses, long balls, shots, saves and tackles.")]
internal sealed class PlainPlay(cMatch match)
{
    private const float ShortestPass = 8f;
    private const float LongestPass = 35f;

    /// <summary>After that nobody hurries any more.</summary>
    private const float LongestSearch = 19.9f;

    private readonly List<cPlayer> receivers = [];
    private readonly List<cPlayer> chasers = [];
    private readonly v3d[] positions = new v3d[2 * cTeam.numStarting];
    private readonly v3d[] velocities = new v3d[2 * cTeam.numStarting];

    public cPlan SelectPlan(cPlayer player, float interval)
    {
        v3d from = match.ball.getPosition(interval);
        receivers.Clear();
        cPlayer? nearest = null;
        float nearestDistance = float.PositiveInfinity;
        foreach (var mate in player.team.players.Values)
        {
            if (mate == player)
                continue;
            float distance = v3d.distXY(mate.getPosition(interval), from);
            if (distance is >= ShortestPass and <= LongestPass)
                receivers.Add(mate);
            if (distance < nearestDistance)
            {
                nearestDistance = distance;
                nearest = mate;
            }
        }
        int drawn = match.soccerEngine.rand.Int(Math.Max(receivers.Count, 1));
        var receiver = receivers.Count > 0 ? receivers[drawn] : nearest!;
        var plan = new cPlan(subPlan.PASS);
        plan.actions.Add(new cActionPass(
            receiver, receiver.getPosition(interval), match.seSetup.kick.place, player.preferredFoot, true, PlayerAnimation.PASS_STRAIGHT, false, false));
        return plan;
    }

    public cPlayResult Orchestrate(cPlayer player)
    {
        var pass = (cActionPass)(match.plan ?? SelectPlan(player, 0f)).actions[0];
        match.plan = null;
        match.planIndex = 0;
        return Pass(player, pass);
    }

    public cPlayResult Pass(cPlayer player, cActionPass pass)
    {
        var debug = match.soccerEngine.host.debug;
        bool ordered = debug.orderedKick is not null;
        v3d target = debug.orderedKick ?? pass.receiver!.getPosition(0f);
        debug.orderedKick = null;
        var flight = player.calcKick(ref target, ordered ? match.seSetup.kick.strike : pass.passType!.Value, 0f, default, 0f, 0f, true, 0f);
        return WhoGetsBall(player, new InterceptFreeBallConfig { projectile = flight, ignore = [player] }, ordered ? target : null);
    }

    /// <summary>Sends the ball on a flight and finds who can be at a point of it in time.</summary>
    /// <param name="untouchedUntil">a point that the ball passes before anybody can take it</param>
    public cPlayResult WhoGetsBall(cPlayer player, InterceptFreeBallConfig config, v3d? untouchedUntil = null)
    {
        var ball = match.ball;
        ball.player = null;
        ball.kick(config.projectile, false, false);
        ref readonly var flight = ref ball.currentP3d;
        v3d[] points = flight.genPoints(ball, LongestSearch, config.timeStep, false);
        int length = ball.posListLength;
        var collision = p3d.collidePoints(points.AsSpan(0, length), ball, length, true, config.timeStep, 0f);

        int first = 1;
        if (untouchedUntil is { } target)
        {
            float distance = v3d.distXY(points[0], target);
            while (first < length && v3d.distXY(points[0], points[first]) < distance)
                first++;
        }
        CollectChasers(config.ignore);
        for (int i = first; i < length; i++)
        {
            float t = i * config.timeStep;
            if (collision is not null && t >= collision.t)
                break;
            if (points[i].vz < cMatchSetup.HEADER_HEIGHT && FindFirst(points[i], t) is { } winner)
                return Take(player, winner, points[i], t);
        }
        if (collision is not null)
        {
            var (state, info) = player.createDeadBallEngineStateInfo(collision);
            return new cPlayResult
            {
                t = collision.t,
                engineState = state,
                engineStateInfo = info,
                teamInPlay = match.teamInPlay,
                action = actions.PASS,
                playerOnBall = match.playerOnBall,
            };
        }
        v3d rest = ball.getPosition(LongestSearch);
        var nearest = match.findNearestPlayer(rest, 0f)[0]!;
        return Take(player, nearest, rest, LongestSearch);
    }

    private void CollectChasers(List<cPlayer>? ignore)
    {
        chasers.Clear();
        foreach (var team in match.teams)
        {
            foreach (var player in team.players.Values)
            {
                if (ignore is not null && ignore.Contains(player))
                    continue;
                positions[chasers.Count] = player.getPosition(0f);
                velocities[chasers.Count] = player.getVelocity(0f);
                chasers.Add(player);
            }
        }
    }

    /// <summary>Whoever has most room to spare of those who make it.</summary>
    private cPlayer? FindFirst(v3d point, float t)
    {
        cPlayer? best = null;
        float spare = float.NegativeInfinity;
        for (int i = 0; i < chasers.Count; i++)
        {
            if (!chasers[i].interceptPoint(point, t, 0f, positions[i], velocities[i]) || chasers[i].tempInterceptDist <= spare)
                continue;
            spare = chasers[i].tempInterceptDist;
            best = chasers[i];
        }
        return best;
    }

    private static cPlayResult Take(cPlayer player, cPlayer winner, v3d point, float t)
    {
        winner.syncToState();
        winner.moveToTime(point, t);
        return new cPlayResult
        {
            t = t,
            engineState = engineStates.PLAYER_IN_CONTROL,
            engineStateInfo = new StateInfo { type = "" },
            teamInPlay = winner.team.homeAway,
            action = winner.team == player.team ? actions.PASS : actions.INTERCEPT,
            playerOnBall = winner.playerNum,
        };
    }
}
