using Zor.Core;

namespace ME;

/// <summary>How a goalkeeper who has caught the ball brings it back into play.</summary>
public sealed class KeeperKicks(cTeam side) : SetPiece(side)
{
    private const float HandsAngle = 0.5235988f;

    /// <summary>How long he takes over a long kick once nobody was free for a short one.</summary>
    private const float SecondLook = 2f;

    public void processKeeperKick()
    {
        if (match.teamInPlay != team.homeAway)
            return;
        var info = match.engineStateInfo;
        var keeper = team.teamPos[1];
        match.currentSetPiece = eFormationSetPiece.KEEPER_KICK;
        var next = new StateInfo
        {
            type = "keeperKick",
            targetPos = info?.targetPos,
            targetPlayer = info?.targetPlayer,
            kickType = info?.kickType ?? eSetPieceKickType.LONG,
            forceLongKick = info?.forceLongKick,
        };
        cPlayResult? kick = null;
        float time = 0f;
        switch (info?.subState ?? keeperKickSubStates.SETUP)
        {
            case keeperKickSubStates.SETUP:
                time = SetUpKeeperKick(keeper, next);
                // Both sides read the kind of kick from here to take their places while he waits.
                info?.kickType = next.kickType;
                break;
            case keeperKickSubStates.RUN_UP:
                time = MathF.Max(RunTowardsAim(keeper, next, out _) - 0.2f, 0.1f);
                next.subState = next.kickType == eSetPieceKickType.LONG ? keeperKickSubStates.RELEASE : keeperKickSubStates.KICK;
                break;
            case keeperKickSubStates.RELEASE:
                time = DropBall(keeper, next);
                next.subState = keeperKickSubStates.KICK;
                break;
            case keeperKickSubStates.KICK:
                kick = PlayFromHands(keeper, next);
                if (kick is null)
                    time = KeepBall(keeper, next);
                break;
        }
        kick ??= NextStep(engineStates.KEEPER_KICK_PREPARE, next, time, keeper.playerNum);
        match.formationParams.Set(match.teams[(int)TeamID.HOME], kick.t, next.targetPos ?? default, match.teamInPlay, 0f, 0f);
        team.setMatchState(kick);
    }

    /// <summary>Adds a man to whom the ball can be rolled: one whom no opponent reaches within two seconds.</summary>
    public bool checkAndAddFullback(cPlayer player, List<cPlayer> fullBacks)
    {
        if (otherTeam.firstToPoint(player.getPosition(0f), null, 0f).time <= 2f)
            return false;
        fullBacks.Add(player);
        return true;
    }

    /// <summary>Walks the goalkeeper a little towards a target in the attacking frame, well inside his penalty area, and has him look up the pitch.</summary>
    public void moveKeeperToRunUpPos(cPlayer keeper, v3d targetPos, float timeTaken)
    {
        v3d place = TowardsInArea(keeper, targetPos, 9f);
        keeper.syncToState();
        keeper.moveToTime(place, timeTaken);
        keeper.rot.turnTo(team.goalDirection * Trig.PI / 2f);
    }

    /// <summary>
    /// The goalkeeper holds the ball and chooses how to play it; good teams play it short more often. Returns how long he takes.
    /// </summary>
    private float SetUpKeeperKick(cPlayer keeper, StateInfo next)
    {
        var rand = soccerEngine.rand;
        float time = ByBuildUp(1.3f, 1f, 0.4f) * ((1f - team.getUrgency()) * 4f + 3f + 2f * rand.Float());
        float quality = OutfieldRating();
        float shortKicks = ByBuildUp(0.8f, cTeam.Clamp01((quality - 55f) / 30f) * 0.33f, 0f),
            throws = ByBuildUp(0.2f, cTeam.Clamp01((quality - 30f) / 45f) * 0.33f, 0f),
            drawn = rand.Float();
        if (next.forceLongKick == true)
        {
            next.kickType = eSetPieceKickType.LONG;
            time = SecondLook;
        }
        else if (drawn < shortKicks)
            next.kickType = eSetPieceKickType.SHORT;
        else if (drawn < shortKicks + throws)
            next.kickType = eSetPieceKickType.MID;

        next.targetPlayer = null;
        if (next.kickType == eSetPieceKickType.SHORT)
        {
            next.targetPlayer = DrawFullBack();
            if (next.targetPlayer is not null)
            {
                next.targetPos = default(v3d);
                next.subState = keeperKickSubStates.KICK;
                return time;
            }
            next.kickType = eSetPieceKickType.MID;
        }
        float ahead = next.kickType == eSetPieceKickType.MID ? -cSoccerEngine.pitchThirdLength : 15f;
        v3d target = new(ahead, DrawFlank(20f));
        moveKeeperToRunUpPos(keeper, target, time);
        next.targetPos = v3d.pitchPos(team.goalDirection, target);
        next.subState = keeperKickSubStates.RUN_UP;
        return time;
    }

    private float OutfieldRating()
    {
        float sum = 0f;
        int count = 0;
        foreach (var player in team.players.Values)
        {
            if (player.currentTacticalPos == TacticalPos.GK)
                continue;
            sum += player.playerSetup.rating;
            count++;
        }
        return count == 0 ? 0f : sum / count;
    }

    /// <summary>One of the free full backs, on the flank that the team attacks on; else a central defender; else the first man who is free.</summary>
    private cPlayer? DrawFullBack()
    {
        var free = new List<cPlayer>();
        PlayerPosition? flank = team.Inst.attackingstyle.value switch
        {
            AttackingStyleLeftFlank => PlayerPosition.DL,
            AttackingStyleRightFlank => PlayerPosition.DR,
            _ => null,
        };
        var cells = team.GetFormation(team.Inst.formationid);
        foreach (var player in team.teamPos.Values)
        {
            if (
                player.currentTacticalPos == TacticalPos.DLR
                && (flank is null || MatchdayTacticsData.GetFormationPosition(cells[player.teamPos - 1].pos) == flank)
            )
                checkAndAddFullback(player, free);
        }
        if (free.Count == 0)
        {
            foreach (var player in team.teamPos.Values)
            {
                if (player.currentTacticalPos == TacticalPos.DC)
                    checkAndAddFullback(player, free);
            }
        }
        if (free.Count == 0)
        {
            foreach (var player in team.teamPos.Values)
            {
                if (player.currentTacticalPos != TacticalPos.GK && checkAndAddFullback(player, free))
                    break;
            }
        }
        if (free.Count == 0)
            return null;
        float share = 1f / free.Count,
            drawn = soccerEngine.rand.Float();
        int chosen = 0;
        for (; drawn > share && chosen < free.Count - 1; chosen++)
            drawn -= share;
        return free[chosen];
    }

    /// <summary>Five metres from where he stands towards a point, both in the attacking frame, but no nearer than a margin to the edge of his area.</summary>
    private v3d TowardsInArea(cPlayer keeper, v3d aim, float margin)
    {
        v3d from = v3d.pitchPos(team.goalDirection, keeper.getPosition(0f));
        return v3d.pitchPos(team.goalDirection, match.clampToPenaltyArea(from + v3d.normScale(aim - from, 5f), margin, -1));
    }

    private float RunTowardsAim(cPlayer keeper, StateInfo next, out v3d place)
    {
        v3d aim = next.targetPlayer?.getPosition(0f) ?? next.targetPos!.Value;
        place = TowardsInArea(keeper, v3d.pitchPos(team.goalDirection, aim), 0.5f);
        keeper.syncToState();
        float time = keeper.moveTo(place, Speeds.jogSpeed);
        keeper.rot.turnTo(cRot.vectorToAngle(keeper.startPosition, aim));
        return time;
    }

    /// <summary>The goalkeeper throws the ball up before him and runs onto it.</summary>
    private float DropBall(cPlayer keeper, StateInfo next)
    {
        float time = RunTowardsAim(keeper, next, out v3d place);
        float speed = v3d.length(keeper.startVelocity) + 7f;
        match.ball.player = null;
        var flight = keeper.calcKick(
            ref place,
            new cRange(speed, speed),
            HandsAngle,
            default,
            meConst.BALL_FRICTION,
            meConst.BALL_AIR_FRICTION,
            false,
            0f
        );
        match.ball.kick(flight, false, false);
        return time;
    }

    /// <summary>Plays the ball; null when a short one would not get to its man.</summary>
    private cPlayResult? PlayFromHands(cPlayer keeper, StateInfo next)
    {
        match.currentSetPiece = eFormationSetPiece.NONE;
        var receiver = next.targetPlayer ?? team.players[team.getClosePlayer(next.targetPos!.Value, 0f, [1])];
        v3d aim = receiver.getPosition(0f);
        next.targetPos = aim;
        if (next.kickType == eSetPieceKickType.MID)
            return RollOrThrow(keeper, receiver, false);
        if (next.kickType == eSetPieceKickType.SHORT)
            return RollOrThrow(keeper, receiver, true)
                ?? (DrawFullBack() is { } other && other != receiver ? RollOrThrow(keeper, other, true) : null);
        var result = keeper.longKick(aim, HandsAngle, 10f, TeamID.BOTH, [keeper], default, false, 1000f, false);
        keeper.AddPlayerAnimation(keeper.CreateAnimation(PlayerAnimation.KEEPER_KICK, match.time, targetPos: aim));
        otherTeam.block(receiver, result.t);
        return result;
    }

    private cPlayResult? RollOrThrow(cPlayer keeper, cPlayer receiver, bool rolls)
    {
        var kicks = match.seSetup.kick;
        var speed = rolls ? new cRange(kicks.place.min + 4f, kicks.place.max - 2f) : new cRange(kicks.pass.min + 2f, kicks.pass.max - 1f);
        v3d from = match.ball.getPosition(0f);
        v3d target = cMatch.clampToPitch(receiver.receiveBallPos(from, speed.min, speed.max, 0f), 0.1f);
        float error = v3d.dist(target, from) * (6.5f - 6.3f * keeper.attributes.distribution.value) * 0.05f;
        target += soccerEngine.rand.randXY(error * soccerEngine.rand.Float());
        var flight = keeper.calcKick(ref target, speed, 0f, default, 0.32f, 0.2f, rolls, 0f);
        var result = receiver.interceptFreeBallNew(new InterceptFreeBallConfig { projectile = flight, ignore = [keeper] });
        bool arrives =
            result.teamInPlay == team.homeAway
            && result.playerOnBall == receiver.playerNum
            && otherTeam.GetPlayersInCircleQuick(receiver.getPosition(result.t), 8f, -1, true).Count == 0;
        if (!arrives)
            return null;
        keeper.AddPlayerAnimation(
            keeper.CreateAnimation(
                rolls ? PlayerAnimation.KEEPER_ROLL : PlayerAnimation.KEEPER_THROW,
                match.time - (rolls ? 1.16f : 1.5f),
                targetPos: receiver.getPosition(0f)
            )
        );
        match.ball.player = null;
        match.ball.kick(flight, false, false);
        return result;
    }

    /// <summary>The goalkeeper keeps the ball after all and will kick it long.</summary>
    private float KeepBall(cPlayer keeper, StateInfo next)
    {
        keeper.syncToState();
        keeper.newRun.runToStandstill(keeper.maxAccel());
        keeper.setNewRun();
        team.TakeBall(keeper);
        next.targetPos = new v3d(15f * team.goalDirection, 0f);
        next.targetPlayer = null;
        next.forceLongKick = true;
        next.subState = keeperKickSubStates.SETUP;
        return 0.1f;
    }
}
