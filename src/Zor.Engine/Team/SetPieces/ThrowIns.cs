namespace ME;

/// <summary>Throw-ins.</summary>
public sealed class ThrowIns(cTeam side) : SetPiece(side)
{
    private const float ThrowPause = 0.5f;

    /// <summary>How long a thrower who has the ball ready waits for a team-mate to get free, in seconds.</summary>
    private const float LongestThrowWait = 7f;

    /// <summary>How long a thrower stands where he threw from before he joins in again, in seconds.</summary>
    private const float FollowThrough = 1f;

    public void processThrowIn()
    {
        if (match.teamInPlay != team.homeAway)
            return;
        var info = match.engineStateInfo;
        match.currentSetPiece = eFormationSetPiece.THROW_IN;
        v3d spot = info?.kickPos ?? ThrowSpot(info?.pPos);
        var action = info?.throwAction ?? eThrowInAction.Start;
        if (!team.players.TryGetValue(info?.takerNum ?? 0, out var thrower))
            thrower = team.players[team.getClosePlayer(spot, 0f, [1])];

        var next = new StateInfo
        {
            type = "throwin",
            kickPos = spot,
            takerNum = thrower.playerNum,
            totalWait = info?.totalWait ?? 0f,
        };
        var ball = match.ball;
        cPlayResult result;
        if (
            action == eThrowInAction.Start
            && (ball.getPlayer(0f) is null || v3d.distSquaredXY(ball.getPosition(0f), spot) > cTeam.NearBallSquared)
        )
        {
            next.throwAction = eThrowInAction.Start;
            next.doneRunDown = false;
            var brought =
                team.BringBall(thrower, spot, match.seSetup.movements.jog) ?? (HoldBallReady(thrower, spot, next), thrower.playerNum);
            result = NextStep(engineStates.THROW_IN_PREPARE, next, brought.time, brought.playerOnBall);
        }
        else
        {
            next.endDeadballSpeedUp = true;
            next.doneRunDown = true;
            result = ActOutThrow(thrower, spot, action == eThrowInAction.Start ? DrawThrowAction() : action, next);
        }
        match.formationParams.Set(match.teams[(int)TeamID.HOME], result.t, next.kickPos.Value, match.teamInPlay, 0f, 0f);
        team.setMatchState(result);
    }

    /// <summary>Where a throw-in is taken: just outside the touchline where the ball went out, or beside where it lies.</summary>
    private v3d ThrowSpot(v3d? wentOut)
    {
        v3d ballPos = match.ball.getPosition(0f);
        v3d spot =
            wentOut
            ?? new v3d(Math.Clamp(ballPos.vx, -45f, 45f), ballPos.vy >= 0f ? cSoccerEngine.pitchHalfWidth : -cSoccerEngine.pitchHalfWidth);
        return FurtherOut(spot);
    }

    private static v3d FurtherOut(v3d spot) => new(spot.vx, spot.vy + (spot.vy >= 0f ? 0.15f : -0.15f));

    private eThrowInAction DrawThrowAction() =>
        soccerEngine.rand.Float() switch
        {
            < 0.33f => eThrowInAction.FakeThrow,
            < 0.66f => eThrowInAction.FindSpace,
            _ => eThrowInAction.StepBack,
        };

    /// <summary>The thrower picks the ball up at the touchline, his back to the pitch.</summary>
    private float HoldBallReady(cPlayer thrower, v3d spot, StateInfo next)
    {
        next.endDeadballSpeedUp = true;
        thrower.standStill(ThrowPause);
        TurnToThrow(thrower, spot.vy >= 0f ? Trig.PI : 0f);
        team.TakeBall(thrower);
        return ThrowPause;
    }

    private cPlayResult ActOutThrow(cPlayer thrower, v3d spot, eThrowInAction action, StateInfo next)
    {
        float waited = next.totalWait!.Value;
        var best = thrower.getBestThrowScore();
        (int nearest, int second) = team.getClosestPlayers(thrower.startPosition, [1, thrower.playerNum], null, float.NegativeInfinity);
        var receiver = team.players[nearest];
        v3d target;
        if (waited != 0f && best is { } free)
        {
            receiver = free.player;
            target = free.pos;
        }
        else if (waited < LongestThrowWait)
        {
            thrower.standStill(ThrowPause);
            return Wait(action, ThrowPause);
        }
        else
        {
            receiver = AnyoneInReach(thrower) ?? receiver;
            target = receiver.getPosition(0.5f);
        }

        switch (action)
        {
            case eThrowInAction.StepBack:
                TurnToThrow(thrower, cRot.vectorToAngle(spot, target));
                return Wait(
                    eThrowInAction.RunUp,
                    thrower.moveTo(spot + v3d.normScale(v3d.flattenZ(spot - target), 1.5f), match.seSetup.movements.walk)
                );
            case eThrowInAction.RunUp:
                TurnToThrow(thrower, cRot.vectorToAngle(spot, target));
                float walk = thrower.moveTo(FurtherOut(spot), match.seSetup.movements.walk);
                Act(PlayerAnimation.THROW_IN_RUNUP, match.time + walk, spot);
                thrower.standStill(0.1f);
                return Wait(eThrowInAction.RunDone, walk);
            case eThrowInAction.FakeThrow:
                Act(PlayerAnimation.THROW_IN_DUMMYFWD, match.time, spot);
                if (team.players.Count > 1)
                    target = team.players[second].getPosition(0.5f);
                TurnToThrow(thrower, cRot.vectorToAngle(thrower.startPosition, target));
                thrower.standStill(0.1f);
                return Wait(eThrowInAction.Throw, 1.5f);
            case eThrowInAction.FindSpace:
                Act(PlayerAnimation.THROW_IN_FINDSPACE, match.time, spot);
                TurnToThrow(thrower, cRot.vectorToAngle(thrower.startPosition, target));
                thrower.standStill(0.1f);
                return Wait(eThrowInAction.Throw, 4f);
        }
        if (action == eThrowInAction.Throw)
            TurnToThrow(thrower, cRot.vectorToAngle(thrower.startPosition, target));
        return Throw(thrower, receiver, spot, target, action == eThrowInAction.Throw, next);

        cPlayResult Wait(eThrowInAction then, float time)
        {
            next.throwAction = then;
            next.totalWait = waited + time;
            return NextStep(engineStates.THROW_IN_PREPARE, next, time, thrower.playerNum);
        }

        void Act(PlayerAnimation animation, float time, v3d towards) =>
            thrower.AddPlayerAnimation(thrower.CreateAnimation(animation, time, false, towards, match.ball.getPosition(0f)));
    }

    private cPlayResult Throw(cPlayer thrower, cPlayer receiver, v3d spot, v3d target, bool animate, StateInfo next)
    {
        var rand = soccerEngine.rand;
        v3d ballPos = match.ball.getPosition(0f);
        float distance = v3d.dist(spot, target),
            angle = Trig.PI / 4f - 0.1f * Trig.PI * rand.Float();
        var result = thrower.longKick(target, angle, distance * 0.1f, TeamID.UNDEFINED, [thrower], default, true, 1000f, true);
        v3d arrival = receiver.getPosition(result.t);
        next.kickPos = arrival;
        thrower.startVelocity = default;
        thrower.setIndependent(indyTypes.OCCUPIED, 0f, FollowThrough);
        thrower.playerMoved(true, false);
        thrower.standStill(FollowThrough);
        if (animate)
        {
            var animation =
                distance < 3f ? PlayerAnimation.THROW_IN_SHORT
                : rand.Float() < 0.5f ? PlayerAnimation.THROW_IN_LONG
                : PlayerAnimation.THROW_IN;
            thrower.AddPlayerAnimation(thrower.CreateAnimation(animation, match.time, false, arrival, ballPos));
        }
        return result;
    }

    /// <summary>Any team-mate whom a throw could get to at all, marked or not: the last one found.</summary>
    private cPlayer? AnyoneInReach(cPlayer thrower)
    {
        cPlayer? found = null;
        foreach (var player in team.players.Values)
        {
            if (
                !player.IsGoalkeeper
                && v3d.dist(thrower.startPosition, player.getPosition(0.5f)) is > ThrowChoice.ShortestThrow and < ThrowChoice.LongestThrow
            )
                found = player;
        }
        return found;
    }

    /// <summary>Turns within half a second and then looks there.</summary>
    private static void TurnToThrow(cPlayer thrower, float angle)
    {
        var rot = thrower.rot;
        rot.moveToTime(rot.angle(0f), angle, rot.angvel(0f), ThrowPause, 0, 30f, 60f);
        rot.addSection(rot.angle(ThrowPause), 0f, 0f, ThrowPause, 2f * ThrowPause);
    }
}
