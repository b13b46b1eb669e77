namespace ME;

/// <content>Decides who gets a ball that nobody has.</content>
public sealed partial class cPlayer
{
    /// <summary>Outfield players let a ball above this drop if it does so within their reach.</summary>
    private const float HighestTake = 1.6f;

    /// <summary>A ball played forward is met where it has slowed down to 16 m/s.</summary>
    private const float SecondsPerMetre = 0.0625f;

    /// <summary>A contested ball is headed when it is no further than this below the man's height, in metres.</summary>
    private const float HeaderMargin = 0.2f;

    /// <summary>How hard a man brakes to come to rest where he meets the ball.</summary>
    private const float StopAtBall = 50f;

    /// <summary>A goalkeeper waits for a ball that comes to him, but goes to meet one that rolls slower than this.</summary>
    private const float DyingBall = 5f;

    /// <summary>How far from his goal a goalkeeper leaves a contest to a team-mate: always, and one time in two.</summary>
    private const float KeeperFarOut = 15f;
    private const float KeeperOut = 8f;

    /// <summary>From this far up the pitch on, a defender who reads a long ball may contest it, however far away he is.</summary>
    private const float LastSixth = 35.5f;

    private const float ShortestState = 0.01f;

    private readonly List<cPlayer> freeBallCandidates = [];

    private static ReadOnlySpan<bool> AllMayHead => [true, true];

    /// <summary>Decides who gets a ball that has been played or lost, when, and what comes next. The ball is on its way already.</summary>
    public cPlayResult interceptFreeBallNew(InterceptFreeBallConfig config)
    {
        var search = SearchFreeBall(config, opponentsToo: true);
        if (search is { player0: not null, player1: not null } && match.plan is { } plan && match.planIndex < plan.actions.Count)
            search = RestrictContest(config, search, plan.actions[match.planIndex].type);
        if (search.player0 is null)
            return BallRunsOut(config, search.collInfo!);
        if (search.player1 is null)
            return TakeAlone(config, search, search.player0);
        return LeaveToTeammate(config, search) ?? TakeContested(config, search, search.player0, search.player1);
    }

    /// <summary>Gives the ball a new velocity with nobody on it, and finds out who gets it.</summary>
    /// <param name="controlling">whether only a man who can bring it under control may have it</param>
    public cPlayResult SetBallLoose(v3d velocity, float timeStep, bool controlling = false)
    {
        var flight = calcFreeBall(velocity, meConst.BALL_GRAVITY, default, 0f);
        match.ball.kick(flight, false, false);
        return interceptFreeBallNew(
            new InterceptFreeBallConfig
            {
                projectile = flight,
                timeStep = timeStep,
                controlling = controlling,
            }
        );
    }

    /// <summary>Turns him for the way to a ball that he takes.</summary>
    public void interceptRotate(v3d ballStartPos, v3d ballEndPos, float arrivalTime)
    {
        float speed = v3d.length(getVelocity(arrivalTime));
        if (speed >= 2f && (speed >= 4f || v3d.dist(ballStartPos, ballEndPos) >= 15f))
            rot.rotFromRun(this, rot.angle(0f), 5f);
        else
            rot.moveToTime(rot.angle(0f), cRot.vectorToAngle(getPosition(0f), ballStartPos), rot.angvel(0f), arrivalTime, 0, 30f, 60f);
    }

    /// <summary>Sends a man towards a point, to stop a distance short of it.</summary>
    public void InterceptMoveTowardsPoint(cPlayer player, v3d point, float maxSpeed, float distance, float interval)
    {
        float busyUntil = player.isIndependent(0f) ? player.run.stop : 0f;
        player.appendRun(point, 1, maxSpeed, interval);
        if (distance > 0f)
            player.run.offsetFromPos(player, point, distance, busyUntil);
        if (player != this)
            player.interceptRotate(getPosition(0f), point, interval);
    }

    private cInterceptPointGenResult SearchFreeBall(InterceptFreeBallConfig config, bool opponentsToo)
    {
        var ignored = config.Ignored;
        freeBallCandidates.Clear();
        for (int place = 1; place <= cTeam.numStarting; place++)
        {
            if (team.teamPos.TryGetValue(place, out var player) && player != ignored)
                freeBallCandidates.Add(player);
            if (opponentsToo && team.otherTeam.teamPos.TryGetValue(place, out var opponent) && opponent != ignored)
                freeBallCandidates.Add(opponent);
        }
        return FindFirst(config);
    }

    private cInterceptPointGenResult FindFirst(InterceptFreeBallConfig config) =>
        interceptPointGen(
            config.projectile,
            freeBallCandidates,
            config.timeStep,
            0f,
            AllMayHead,
            config.pruneUp,
            config.controlling,
            0f,
            0f
        );

    /// <summary>
    /// Decides whether opponents may contest a long ball or one into space: often they have to read it, or to stand right there.
    /// </summary>
    private cInterceptPointGenResult RestrictContest(InterceptFreeBallConfig config, cInterceptPointGenResult search, cAction.Type type)
    {
        bool high = search.ballPoints[search.index0].vz > 1.2f;
        // Each kind of ball uses the chances named after the other one; they were tuned like that.
        float chance;
        if (type == cAction.Type.LONG_BALL)
            chance = (high ? setup.SPACE_BALL_HEAD_CHANCE_TO_CONTEST : setup.SPACE_BALL_FLOOR_CHANCE_TO_CONTEST).Value;
        else if (type == cAction.Type.SPACE_BALL)
            chance = (high ? setup.LONG_BALL_HEAD_CHANCE_TO_CONTEST : setup.LONG_BALL_FLOOR_CHANCE_TO_CONTEST).Value;
        else
            return search;
        if (rand.Float() >= chance)
            return search;

        search = SearchFreeBall(config, opponentsToo: false);
        if (search.player0 is not { } receiver)
            return search;
        v3d point = search.ballPoints[search.index0];
        freeBallCandidates.Clear();
        freeBallCandidates.Add(receiver);
        for (int place = 1; place <= cTeam.numStarting; place++)
        {
            if (team.otherTeam.teamPos.TryGetValue(place, out var opponent) && opponent != config.Ignored && MayContest(opponent, point))
                freeBallCandidates.Add(opponent);
        }
        return freeBallCandidates.Count < 2 ? search : FindFirst(config);
    }

    private bool MayContest(cPlayer opponent, v3d point)
    {
        if (!opponent.CurrentlyIsOneOfTheseTacticalPos(cFormationConstants.POS_GK_DC_DLR))
            return false;
        if (soccerEngine.InSixYardBox(point, team.goalDirection))
            return true;
        if (point.vx * team.goalDirection > LastSixth)
        {
            var skills = opponent.attributes;
            float best = MathF.Max(skills.positioning.value, MathF.Max(skills.concentration.value, skills.tackling.value));
            float rating = cGameutil.GetScoreBetweenLimits(
                best,
                setup.AREA_INTERCEPT_LOW_RATING.Value,
                setup.AREA_INTERCEPT_HIGH_RATING.Value
            );
            float least = setup.AREA_INTERCEPT_MIN_CHANCE.Value,
                most = setup.AREA_INTERCEPT_MAX_CHANCE.Value;
            if ((most - least) * rating + least > most * rand.Float())
                return true;
        }
        return v3d.dist(opponent.startPosition, point) <= setup.FREE_BALL_CONTEST_DISTANCE.Value;
    }

    /// <summary>Far from his goal a goalkeeper does not fight for a ball that a team-mate gets to.</summary>
    private cPlayResult? LeaveToTeammate(InterceptFreeBallConfig config, cInterceptPointGenResult search)
    {
        var keeper =
            search.player0!.IsGoalkeeper ? search.player0
            : search.player1!.IsGoalkeeper ? search.player1
            : null;
        if (keeper is null)
            return null;
        v3d point = search.ballPoints[search.index0];
        float distance = v3d.dist(point, soccerEngine.places.goal[keeper.team.dirIndex]);
        if (distance <= KeeperFarOut && !(distance > KeeperOut && rand.Float() > 0.5f))
            return null;
        var first = keeper.team.firstToPoint(point, [keeper.playerNum], 0f);
        return first.time > config.timeStep * (search.index0 + 1)
            ? null
            : interceptFreeBallNew(config with { ignore = [keeper], intendedTarget = null });
    }

    private cPlayResult TakeContested(InterceptFreeBallConfig config, cInterceptPointGenResult search, cPlayer first, cPlayer second)
    {
        v3d point = search.ballPoints[search.index0];
        float t = config.timeStep * search.index0;
        var (winner, loser) = tackle(first, second, point, t);
        var info = new StateInfo
        {
            TackleFail = winner != first,
            TackleWinnerNum = winner.playerNum,
            TackleWinnerTeam = winner.team.homeAway,
            TackleLoserNum = loser.playerNum,
            TackleLoserTeam = loser.team.homeAway,
        };
        bool descending = config.projectile.velocity(t).vz < 0f;
        var animation = descending && point.vz > winner.attributes.height - HeaderMargin ? PlayerAnimation.HEADER : GetTackledAnim();
        winner.AddPlayerAnimation(winner.CreateAnimation(animation, match.time + t, contactPos: point));
        match.fiftyFiftyState = true;

        GoForBall(winner, point, t, info);
        if (config.challenge)
            info.InTheAir = Challenge(loser, winner, point, t, descending) && animation == PlayerAnimation.HEADER;
        createFoulCheck(loser, winner, tackleTypes.FIFTY_FIFTY, info);
        if (rand.Float() < 0.2f)
            info.fallOver = loser;
        return Won(config, first, winner, point, t, info);
    }

    private cPlayResult TakeAlone(InterceptFreeBallConfig config, cInterceptPointGenResult search, cPlayer winner)
    {
        int index = ChooseMeeting(config, search, winner);
        v3d point = search.ballPoints[index];
        float t = config.timeStep * index;
        var info = new StateInfo();
        GoForBall(winner, point, t, info);
        if (config.block && !soccerEngine.host.debug.debugFormationsFromOppositionPositions && point.vx * winner.team.goalDirection > 0f)
            winner.team.otherTeam.block(winner, t);
        return Won(config, winner, winner, point, t, info);
    }

    /// <summary>Chooses where on the part of the flight that is within his reach he takes the ball.</summary>
    private int ChooseMeeting(InterceptFreeBallConfig config, cInterceptPointGenResult search, cPlayer player)
    {
        var points = search.ballPoints;
        int index = search.index0,
            last = Math.Max(index, search.index1 - 1);
        if (!player.IsGoalkeeper && points[index].vz > HighestTake)
        {
            int lower = index;
            while (lower <= last && points[lower].vz >= HighestTake)
                lower++;
            if (lower <= last)
                index = lower;
        }
        if (config.backPass || player.IsGoalkeeper)
        {
            v3d pos = player.getPosition(0f);
            int nearest = index;
            for (int i = index + 1; i < last; i++)
            {
                if (player.IsGoalkeeper && v3d.dist(points[i - 1], points[i]) < DyingBall * config.timeStep)
                    break;
                if (v3d.distSquared(points[i], pos) < v3d.distSquared(points[nearest], pos))
                    nearest = i;
            }
            return nearest;
        }
        if (config.throwin || config.projectile.kickVelocity.vx * player.team.goalDirection > 0f)
        {
            int latest = search.index1 - 3;
            while (index < latest && v3d.dist(points[index], points[index + 1]) * SecondsPerMetre > config.timeStep)
                index++;
        }
        return index;
    }

    private void GoForBall(cPlayer winner, v3d point, float t, StateInfo info)
    {
        info.type = "tackle";
        info.interceptVel = default(v3d);
        info.targetedPlayer = match.plan?.getReciever();
        winner.appendRun(point, 2, winner.maxInterceptSpeed, t);
        winner.run.stopAtEnd(StopAtBall);
        if (winner == this)
            rot.rotFromRun(this, rot.angle(0f), 5f);
        else
            winner.interceptRotate(getPosition(0f), point, t);
    }

    /// <summary>Sends the man who gets to the ball second to challenge for it.</summary>
    /// <returns>Whether he jumps for it.</returns>
    private bool Challenge(cPlayer loser, cPlayer winner, v3d point, float t, bool descending)
    {
        bool jumps = descending && point.vz > loser.attributes.height - HeaderMargin && rand.Float() > 0.4f;
        if (jumps)
            loser.AddPlayerAnimation(loser.CreateAnimation(PlayerAnimation.HEADER, match.time + t, contactPos: point));
        float busyUntil = loser.isIndependent(0f) ? loser.run.stop : 0f;
        v3d ground = v3d.flattenZ(point);
        loser.appendRun(ground, 2, winner.maxInterceptSpeed, t);
        loser.run.offsetFromPos(loser, ground, 0.5f, busyUntil);
        if (loser != this)
            loser.interceptRotate(getPosition(0f), point, t);
        return jumps;
    }

    private cPlayResult Won(InterceptFreeBallConfig config, cPlayer first, cPlayer winner, v3d point, float t, StateInfo info)
    {
        if (first.team != team && config.intendedTarget is { } target)
            InterceptMoveTowardsPoint(target, v3d.flattenZ(point), 0.8f * target.maxSpeed(true), 0.5f, t);
        return new cPlayResult
        {
            t = MathF.Max(t, ShortestState),
            engineState = engineStates.PLAYER_IN_CONTROL,
            engineStateInfo = info,
            teamInPlay = winner.team.homeAway,
            action = winner.team == team ? actions.PASS : actions.INTERCEPT,
            playerOnBall = winner.playerNum,
        };
    }
}
