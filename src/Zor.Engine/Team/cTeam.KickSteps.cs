namespace ME;

/// <content>What every kick of a dead ball has in common until it is struck: the ball is brought, the taker steps back, waits and runs up.</content>
public sealed partial class cTeam
{
    private const float NearBallSquared = 0.5f;
    private const float LongestRunUp = 5f;

    /// <summary>How long a taker waits before he looks again.</summary>
    private const float KickPause = 1f;

    /// <summary>How long it takes to lay the ball down.</summary>
    private const float PlacingTime = 0.5f;

    private enum KickPhase
    {
        BringingBall,
        SteppingBack,
        Waiting,
        RunningUp,
        AtBall,
    }

    private readonly record struct KickStep(KickPhase phase, float time, int playerOnBall);

    /// <summary>Takes a kick one step further. How far it is comes with one record and goes on in the next.</summary>
    private KickStep PrepareKick(cPlayer taker, v3d spot, StateInfo? info, StateInfo next)
    {
        bool penalty = match.engineState is engineStates.PENALTY or engineStates.PENALTY_PREPARE;
        next.doneRunDown = info?.doneRunDown ?? false;
        next.waitStart = info?.waitStart ?? -1f;
        if (!ballOnSpot(spot))
        {
            next.doneRunDown = false;
            next.waitStart = -1f;
            var brought = BringBall(taker, spot, penalty ? 9f : match.seSetup.movements.jog) ?? (PlaceBall(taker, spot), taker.playerNum);
            return new(KickPhase.BringingBall, brought.time, brought.playerOnBall);
        }
        taker.syncToState();
        next.endDeadballSpeedUp = true;
        if (next.doneRunDown == false)
        {
            next.doneRunDown = true;
            v3d start = match.getKickerPos(spot, goalDirection, taker, LongestRunUp);
            // When the ball came to rest on the spot by itself, he still has to come up.
            bool near = v3d.distXY(taker.getPosition(0f), spot) <= LongestRunUp;
            float walk = taker.moveTo(start, near ? Speeds.walkRange.min : match.seSetup.movements.jog);
            Face(taker, cRot.vectorToAngle(start, spot));
            return new(KickPhase.SteppingBack, MathF.Max(walk, 0.1f), match.playerOnBall);
        }
        if (v3d.distSquaredXY(taker.getPosition(0f), spot) <= NearBallSquared)
            return new(KickPhase.AtBall, 0f, match.playerOnBall);
        if (next.waitStart < 0f)
            next.waitStart = match.time;
        if (!(penalty ? matchReadyForPenalty(taker, next.waitStart.Value) : matchReadyForFreeKick(spot, next.waitStart.Value)))
        {
            taker.standStill(KickPause);
            return new(KickPhase.Waiting, KickPause, match.playerOnBall);
        }
        float run = taker.moveTo(spot, soccerEngine.rand.minMax(Speeds.jogRange));
        Face(taker, cRot.vectorToAngle(taker.getPosition(0f), spot));
        return new(KickPhase.RunningUp, run, match.playerOnBall);
    }

    /// <summary>Gets the ball nearer to its taker and him nearer to the spot; nothing is left to do once he has it there.</summary>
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
            // He came at a run, and nobody plans for a man on the ball.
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

    /// <summary>He carries the ball from now on.</summary>
    private void TakeBall(cPlayer player)
    {
        match.ball.player = player;
        match.LetBallRoll();
    }

    /// <summary>What follows a step in which nobody struck the ball.</summary>
    private cPlayResult NextStep(int state, StateInfo info, float time, int playerOnBall) =>
        new()
        {
            t = time,
            engineState = state,
            engineStateInfo = info,
            teamInPlay = homeAway,
            action = actions.NONE,
            playerOnBall = playerOnBall,
        };

    /// <summary>The user names places of his formation for his takers; whoever plays there now takes the kick.</summary>
    private cPlayer? InstructedTaker(TacticsOption place) =>
        !squad.isAI && teamPos.TryGetValue(place.value + 1, out var taker) ? taker : null;

    /// <summary>The first of the best at something.</summary>
    private cPlayer BestAt(AttributeType attribute)
    {
        cPlayer? best = null;
        foreach (var player in players.Values)
        {
            if (best is null || player.attributes[attribute].value > best.attributes[attribute].value)
                best = player;
        }
        return best!;
    }

    /// <summary>The nearest man who is not number 1.</summary>
    private cPlayer NearestOutfielder(v3d spot) => players[getClosestPlayers(spot, [1], null, float.NegativeInfinity).closest];

    /// <summary>The goalkeeper waits half a metre before the middle of his goal.</summary>
    private void KeepGoal(float time)
    {
        var keeper = teamPos[1];
        keeper.syncToState();
        keeper.headFor(new v3d(-51.5f * goalDirection, 0f), time, soccerEngine.rand.minMax(Speeds.jogRange));
        keeper.runFromFormation = true;
    }
}
