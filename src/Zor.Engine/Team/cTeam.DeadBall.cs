namespace ME;

/// <content>Getting a dead ball back to where play goes on.</content>
public sealed partial class cTeam
{
    internal const float NearBallSquared = 0.5f;

    /// <summary>How long it takes to lay the ball down.</summary>
    private const float PlacingTime = 0.5f;

    private readonly List<int> playable = [];

    /// <summary>Whether the ball lies still on a spot and nobody holds it.</summary>
    public bool ballOnSpot(v3d spotPos)
    {
        var ball = match.ball;
        return ball.getPlayer(0f) is null
            && v3d.distSquaredXY(ball.getPosition(0f), spotPos) < 0.1f
            && v3d.lengthSquared(ball.getVelocity(0f)) < 0.01f;
    }

    /// <summary>
    /// Sends the man who gets there first to fetch the ball, but for a throw-in never the goalkeeper. If he is not the taker, the taker
    /// goes to the spot.
    /// </summary>
    public cDeadballPlayerNum retrieveDeadball(cPlayer kickTaker, v3d kickPos)
    {
        const float longest = 4f,
            restsAfter = 8f;
        var ball = match.ball;
        float jog = match.seSetup.movements.jog;
        List<int>? spared = match.currentSetPiece == eFormationSetPiece.THROW_IN ? [teamPos[1].playerNum] : null;
        ball.kickP3d(ball.getPosition(0f), ball.getVelocity(0f), true, true);
        var points = ball.currentP3d.genPoints(ball, longest, meConst.gTimeStep, true);
        p3d.prunePoints(points, ball.posListLength, true, playable);
        var first = checkInterception(points, playable, meConst.gTimeStep, playable.Count - 1, 0f, 0f, spared, jog, 0f, 0f);
        cPlayer fetcher;
        float time;
        if (first.player is { } interceptor)
        {
            fetcher = interceptor;
            float when = playable[first.index] * meConst.gTimeStep;
            fetcher.syncToState();
            time = fetcher.moveToTimeAndRotate(ball.getPosition(when), when);
        }
        else
        {
            v3d rest = ball.getPosition(restsAfter);
            fetcher = players[getClosePlayer(rest, 0f, spared)];
            fetcher.syncToState();
            time = fetcher.moveToAndRotate(rest, jog, 0f);
        }
        if (fetcher != kickTaker)
        {
            kickTaker.syncToState();
            kickTaker.moveToAndRotate(kickPos, jog, 0f);
            kickTaker.standStill(0.1f);
        }
        return new(fetcher.playerNum, time);
    }

    /// <summary>
    /// The man who holds the ball plays it to the taker. Returns when the taker has it, at least <paramref name="time"/> from now.
    /// </summary>
    public float giveBallToPlayer(cPlayer POB, cPlayer kickTaker, v3d kickPos, float time)
    {
        const float sampled = 6f,
            angle = 0.5235988f;
        var ball = match.ball;
        v3d from = ball.getPosition(0f);
        v3d target = v3d.Lerp(from, v3d.Lerp(kickTaker.getPosition(0f), kickPos, 0.5f), 0.6f);
        var flight = POB.calcKick(
            ref target,
            new cRange(8f, 25f),
            angle,
            default,
            meConst.BALL_FRICTION,
            meConst.BALL_AIR_FRICTION,
            false,
            0f,
            null
        );
        ball.kick(flight, false, false);
        var points = ball.currentP3d.genPoints(ball, sampled, meConst.gTimeStep, true);
        p3d.prunePoints(points, ball.posListLength, true, playable);
        float reached = kickTaker.interceptPointList(
            playable,
            points,
            playable.Count - 1,
            meConst.gTimeStep,
            0f,
            0f,
            match.seSetup.movements.jog,
            0f,
            0f
        );
        float meeting = MathF.Max(time, reached >= 0f ? playable[(int)reached] * meConst.gTimeStep : sampled);
        kickTaker.syncToState();
        kickTaker.moveToTimeAndRotate(ball.getPosition(reached >= 0f ? meeting : sampled), meeting);
        return meeting;
    }

    /// <summary>Gets the ball nearer to its taker and the taker nearer to the spot; null once he has it there.</summary>
    internal (float time, int playerOnBall)? BringBall(cPlayer taker, v3d spot, float pace)
    {
        v3d ballPos = match.ball.getPosition(0f);
        if (!players.TryGetValue(match.playerOnBall, out var holder) || v3d.distSquaredXY(holder.getPosition(0f), ballPos) > 1f)
        {
            var fetch = retrieveDeadball(taker, spot);
            return (fetch.time, fetch.playerNum);
        }
        if (holder != taker)
        {
            float pass = giveBallToPlayer(holder, taker, spot, 0f);
            // The man with the ball came at a run, and no other run is planned for him, so he is stopped here.
            holder.syncToState();
            holder.newRun.slowToStop(9f, 0.1f);
            return (pass, taker.playerNum);
        }
        taker.syncToState();
        if (v3d.distSquaredXY(ballPos, spot) <= NearBallSquared)
            return null;
        float time = taker.moveToAndRotate(spot, pace, 0f);
        TakeBall(taker);
        return (time, taker.playerNum);
    }

    internal float PlaceBall(cPlayer taker, v3d spot)
    {
        var ball = match.ball;
        (ball.getPlayer(0f) as cPlayer)?.AddPlayerAnimation(PlayerAnimation.PLACE_BALL, match.time);
        taker.standStill(PlacingTime);
        ball.player = null;
        ball.move(spot);
        return PlacingTime;
    }

    /// <summary>Lets a player carry the ball from now on.</summary>
    internal void TakeBall(cPlayer player)
    {
        match.ball.player = player;
        match.LetBallRoll();
    }

    /// <summary>Jogs men to prepared places, in the order given.</summary>
    public float moveMulti(OrderedDictionary<int, v3d> positions)
    {
        float longest = 0f;
        foreach (var (number, target) in positions)
        {
            var player = players[number];
            if (player.moved)
                continue;
            player.syncToState();
            float time = player.moveToX(target, 0f, soccerEngine.rand.minMax(Speeds.jogRange));
            player.standStill(0.1f);
            player.runFromFormation = true;
            longest = MathF.Max(longest, time);
        }
        return longest;
    }

    /// <summary>Sends men to prepared places, to be there at a time if they can.</summary>
    public float headForMulti(OrderedDictionary<int, v3d> positions, float time, bool syncToState)
    {
        float longest = 0f;
        foreach (var (number, target) in positions)
        {
            var player = players[number];
            if (player.moved)
                continue;
            if (syncToState)
                player.syncToState();
            longest = MathF.Max(longest, player.headFor(target, time, soccerEngine.rand.minMax(Speeds.jogRange)));
            player.newRun.slowToStop(9f, 0.1f);
            player.runFromFormation = true;
        }
        return longest;
    }

    /// <summary>Whether a man stands too close to a dead ball. Ten centimetres too near still count as far enough.</summary>
    public static bool tooCloseToDeadBall(float minDist, v3d ballPos, v3d playerPos) =>
        v3d.distSquared(ballPos, playerPos) < (minDist - 0.1f) * (minDist - 0.1f);
}
