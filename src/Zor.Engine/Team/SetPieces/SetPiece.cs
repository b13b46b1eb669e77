namespace ME;

/// <summary>What every kick of a dead ball has in common until it is struck: the ball is brought, the taker steps back, waits and runs up.</summary>
public abstract class SetPiece(cTeam side) : TeamPart(side)
{
    protected const float LongestRunUp = 5f;

    /// <summary>How long a taker waits before he looks again.</summary>
    protected const float KickPause = 1f;

    /// <summary>After that a free kick is taken however near the opponents stand.</summary>
    protected const float LongestWait = 20f;

    protected enum KickPhase
    {
        BringingBall,
        SteppingBack,
        Waiting,
        RunningUp,
        AtBall,
    }

    protected readonly record struct KickStep(KickPhase phase, float time, int playerOnBall);

    /// <summary>
    /// Takes a kick one step further. <paramref name="info"/> says how far it has come, and <paramref name="next"/> passes that on.
    /// </summary>
    protected KickStep PrepareKick(cPlayer taker, v3d spot, StateInfo? info, StateInfo next)
    {
        bool penalty = match.engineState is engineStates.PENALTY or engineStates.PENALTY_PREPARE;
        next.doneRunDown = info?.doneRunDown ?? false;
        next.waitStart = info?.waitStart ?? -1f;
        if (!team.ballOnSpot(spot))
        {
            next.doneRunDown = false;
            next.waitStart = -1f;
            var brought =
                team.BringBall(taker, spot, penalty ? 9f : match.seSetup.movements.jog) ?? (team.PlaceBall(taker, spot), taker.playerNum);
            return new(KickPhase.BringingBall, brought.time, brought.playerOnBall);
        }
        taker.syncToState();
        next.endDeadballSpeedUp = true;
        if (next.doneRunDown == false)
        {
            next.doneRunDown = true;
            v3d start = match.getKickerPos(spot, team.goalDirection, taker, LongestRunUp);
            // A taker who did not bring the ball to the spot himself may still be far away, and then jogs up.
            bool near = v3d.distXY(taker.getPosition(0f), spot) <= LongestRunUp;
            float walk = taker.moveTo(start, near ? Speeds.walkRange.min : match.seSetup.movements.jog);
            taker.rot.turnTo(cRot.vectorToAngle(start, spot));
            return new(KickPhase.SteppingBack, MathF.Max(walk, 0.1f), match.playerOnBall);
        }
        if (v3d.distSquaredXY(taker.getPosition(0f), spot) <= cTeam.NearBallSquared)
            return new(KickPhase.AtBall, 0f, match.playerOnBall);
        if (next.waitStart < 0f)
            next.waitStart = match.time;
        if (!(penalty ? team.matchReadyForPenalty(taker, next.waitStart.Value) : team.matchReadyForFreeKick(spot, next.waitStart.Value)))
        {
            taker.standStill(KickPause);
            return new(KickPhase.Waiting, KickPause, match.playerOnBall);
        }
        float run = taker.moveTo(spot, soccerEngine.rand.minMax(Speeds.jogRange));
        taker.rot.turnTo(cRot.vectorToAngle(taker.getPosition(0f), spot));
        return new(KickPhase.RunningUp, run, match.playerOnBall);
    }

    /// <summary>What follows a step in which nobody struck the ball.</summary>
    protected cPlayResult NextStep(int state, StateInfo info, float time, int playerOnBall) =>
        new()
        {
            t = time,
            engineState = state,
            engineStateInfo = info,
            teamInPlay = team.homeAway,
            action = actions.NONE,
            playerOnBall = playerOnBall,
        };

    /// <summary>The man who now plays in the place that the user has named for a taker.</summary>
    protected cPlayer? InstructedTaker(TacticsOption place) =>
        !team.squad.isAI && team.teamPos.TryGetValue(place.value + 1, out var taker) ? taker : null;

    /// <summary>The man who is best at something, the first of equals.</summary>
    /// <param name="isSpared">Whether a man does it only when nobody else is there.</param>
    protected cPlayer BestAt(AttributeType attribute, Func<cPlayer, bool>? isSpared = null)
    {
        cPlayer? best = null;
        foreach (var player in team.players.Values)
        {
            if (best is null || IsBetter(player, best))
                best = player;
        }
        return best!;

        bool IsBetter(cPlayer player, cPlayer than) =>
            isSpared != null && isSpared(player) != isSpared(than)
                ? isSpared(than)
                : player.attributes[attribute].value > than.attributes[attribute].value;
    }

    /// <summary>The nearest man who is not number 1.</summary>
    protected cPlayer NearestOutfielder(v3d spot) => team.players[team.getClosestPlayers(spot, [1], null, float.NegativeInfinity).closest];

    /// <summary>How far to the side a long kick goes, in the attacking frame, by where the team likes to attack.</summary>
    protected float DrawFlank(float wide)
    {
        var rand = soccerEngine.rand;
        return team.Inst.attackingstyle.value switch
        {
            AttackingStyleBothFlanks => ((rand.Float() - 0.5f) * 10f + wide) * rand.Toss(0.5f),
            AttackingStyleLeftFlank => (rand.Float() - 0.5f) * 10f - wide,
            AttackingStyleRightFlank => (rand.Float() - 0.5f) * 10f + wide,
            AttackingStyleMiddle => (rand.Float() - 0.5f) * 15f,
            _ => (rand.Float() - 0.5f) * 39f * 1.6f,
        };
    }

    /// <summary>Chooses a value by whether the side's build-up is slow, usual or fast.</summary>
    protected float ByBuildUp(float slow, float usual, float fast) =>
        team.Inst.attbuildupplay.value switch
        {
            BuildUpPlaySlow => slow,
            BuildUpPlayFast => fast,
            _ => usual,
        };

    /// <summary>The pass that the taker of a restart would choose, if there is one.</summary>
    protected static cActionPass? BestRestartPass(cPlayer taker, specialShotTypes situation)
    {
        var decisions = taker.playerDecisions = taker.onBallPlayerDecisions;
        decisions.Reset();
        var plan = taker.getBestPassScore(decisions.results[0], new cPlanData(), null, true, situation, 100f, 0f);
        return plan is { actions.Count: > 0 } ? plan.actions[^1] as cActionPass : null;
    }
}
