namespace ME;

/// <content>The shape that follows the ball directly, for restarts and loose balls.</content>
public sealed partial class cTeam
{
    private static readonly cFormationOptions DefaultOptions = new();

    /// <summary>How much of a place's distance to the ball is left, by that distance.</summary>
    private static readonly float[] pullDist = [0f, 1f, 10f, 0.75f, 18f, 0.5f, 35f, 0.7f, 40f, 1f, 100f, 1f];

    /// <summary>Sends everyone to his place for a ball at a point, and returns when the last one arrives.</summary>
    public float formationToBallPos(v3d vBallLocation, TeamID teamInPlay, cFormationOptions? options = null)
    {
        options ??= DefaultOptions;
        v3d ball = HoldLine(vBallLocation, vBallLocation, teamInPlay);
        v3d attacked = v3d.pitchPos(goalDirection, ball);

        v3d? carrier = null;
        if (
            match.teamInPlay != TeamID.UNDEFINED
            && match.teams[(int)match.teamInPlay].players.TryGetValue(match.playerOnBall, out var onBall)
        )
            carrier = attacked + v3d.pitchPos(goalDirection, onBall.getVelocity(0f));
        float opponents = options.destOffside
            ? otherTeam.findDestOffsideLine(otherTeam.formationToPos(-attacked, TeamID.UNDEFINED, 0f), -attacked)
            : otherTeam.findOffsideLine(0f, 0f);
        lastOffsideLine = opponents - 4f;

        var slots = formationToPos(attacked, teamInPlay, options.biasMod);
        float longest = 0.1f;
        foreach (var (place, player) in teamPos)
        {
            player.formationPosChanged = false;
            player.formationRunSpeed = options.speed;
            if (options.playersToIgnore is { } ignored && ignored.Contains(place))
                continue;
            v3d target = v3d.pitchPos(goalDirection, GetBallFormationPosition(player, attacked, slots[place - 1], options, carrier));
            player.lastFormationFromBallPos = target;
            player.formationPosChanged = true;
            bool occupied = player.getIndyType(0f) == indyTypes.OCCUPIED;
            if (player.overrideFormations || (player.moved && !player.isIndependent(0f)) || occupied)
            {
                player.makingIndependentRun = true;
                continue;
            }
            longest = MathF.Max(longest, RunToBallFormation(player, target, ball, options));
        }
        offsideTrapLine = -52f;
        return longest;
    }

    /// <summary>Brings everyone to a halt, a little further on the way that he is going.</summary>
    public float standstill(List<int>? playersToIgnore, float randDist)
    {
        float longest = 0.1f;
        foreach (var player in teamPos.Values)
        {
            if (player.moved || (playersToIgnore is not null && playersToIgnore.Contains(player.playerNum)))
                continue;
            v3d pos = player.getPosition(0f),
                velocity = player.getVelocity(0f);
            float speed = v3d.length(velocity);
            if (speed > 0f)
                pos += velocity * ((speed * speed / 6f + randDist) / speed);
            longest = MathF.Max(longest, player.move(cMatch.clampToPitch(pos, -2f), 1, 0f, 0f, 0f, 1f));
            player.runFromFormation = true;
        }
        return longest;
    }

    private v3d GetBallFormationPosition(cPlayer player, v3d ball, v2d slot, cFormationOptions options, v3d? carrier)
    {
        v3d target = player.teamPos == 1 ? KeeperForBall(player, ball) : OutfieldForBall(player, ball, ToPoint(slot), options, carrier);
        return new v3d(MathF.Max(MathF.Min(target.vx, lastOffsideLine), -52f), Math.Clamp(target.vy, -37f, 37f), 0f);
    }

    private v3d KeeperForBall(cPlayer player, v3d ball)
    {
        var dimensions = match.seSetup.dimensions;
        float x = ball.vx + cSoccerEngine.pitchHalfLength;
        if (x < 25f && MathF.Abs(ball.vy) < 20f)
        {
            if (v3d.distSquared(player.getPosition(0f), new v3d(-52f * goalDirection, 0f, 0f)) < 49f)
                player.formationRunSpeed = 5f;
            return cFormation.KeeperNearGoal(dimensions, x, ball.vy);
        }
        return new v3d(
            cFormation.KeeperDepth(player, dimensions, x) - cSoccerEngine.pitchHalfLength,
            ball.vy / cSoccerEngine.pitchWidth * dimensions.goal.vy,
            0f
        );
    }

    private v3d OutfieldForBall(cPlayer player, v3d ball, v3d target, cFormationOptions options, v3d? carrier)
    {
        bool hasBall = match.teamInPlay == homeAway;
        var position = player.currentTacticalPos;
        if (position is TacticalPos.DM or TacticalPos.DMLR && hasBall)
            target.vx += 10f;
        if (position is TacticalPos.DLR or TacticalPos.MLR && MathF.Abs(ball.vy) > 10f)
        {
            bool ballOnHisSide = IsBallOnThisPlayersSide(target, ball);
            if (hasBall)
                target.vx += ballOnHisSide ? 30f : 15f;
            else if (ballOnHisSide)
                target.vx -= 10f;
        }
        switch (player.currentTacticalRole)
        {
            case PlayerRoles.DEEP_LYING_PLAYMAKER or PlayerRoles.DEEP_LYING_FORWARD:
                target.vx -= 5f;
                break;
            case PlayerRoles.BOX_TO_BOX:
                target.vx += hasBall ? 10f : -10f;
                break;
            case PlayerRoles.SUPPORT_STRIKER or PlayerRoles.FINISHER:
                target.vx += 5f;
                break;
            case PlayerRoles.WIDE_MID:
                target.vy += target.vy >= 0f ? 5f : -5f;
                break;
            case PlayerRoles.WIDE_FORWARD:
                target.vy += target.vy >= 0f ? 7f : -7f;
                break;
        }
        if (options.jiggleDist == 0f || v3d.dist(target, ball) < options.jiggleDist)
        {
            target.vx += soccerEngine.rand.minMax(-1.25f, 1.25f);
            target.vy += soccerEngine.rand.minMax(-1.25f, 1.25f);
        }
        if (options.freeKick)
        {
            v3d penaltyArea = new(42f, 0f, 0f);
            float k = (v3d.dist(target, penaltyArea) - 25f) / 35f;
            target += v3d.normalize(penaltyArea - target) * (4f * Trig.Exp(-k * k));
        }
        else
        {
            if (ball.vx < 0f)
                target.vy *= (target.vx + 57f) / 52f;
            v3d fromBall = target - ball;
            float pull = cGameutil.scoreFromArray(v3d.length(fromBall), pullDist);
            float scale = 1f + (pull - 1f) * options.pullScale;
            target = new v3d(ball.vx + fromBall.vx * scale, ball.vy + fromBall.vy * scale, target.vz);
        }
        target.vx = MathF.Max(target.vx, offsideTrapLine);
        if (carrier is { } pushedBy && hasBall && position is not (TacticalPos.DC or TacticalPos.DLR) && !options.throwin)
        {
            v3d away = target - pushedBy;
            target += v3d.normScale(away, 25f * Trig.Exp(-v3d.lengthSquared(away) / 32f));
        }
        return target;
    }

    private bool IsBallOnThisPlayersSide(v3d slot, v3d ball) =>
        slot.vy * goalDirection < 0f ? ball.vy * goalDirection < 0f : ball.vy * goalDirection > 0f;

    private float RunToBallFormation(cPlayer player, v3d target, v3d ball, cFormationOptions options)
    {
        float topSpeed;
        if (player.formationRunSpeed != 0f)
        {
            // The same speed as Speeds.ToPlace but for the rounding, and matches depend on that.
            topSpeed = Math.Clamp(3f + (v3d.dist(player.getPosition(0f), target) - 15f) * 0.1f, 3f, 8f);
        }
        else
        {
            topSpeed = player.maxSpeed(true);
            v3d toBall = ball - target;
            toBall.vx *= 0.5f;
            float distance = v3d.length(toBall);
            if (distance > 25f)
                topSpeed = MathF.Max(topSpeed - (topSpeed - 2f) * (distance - 25f) / 15f, 2f);
        }
        if (player.isIndependent(0f))
        {
            // He ends what he is busy with first. The pause is drawn all the same, because matches depend on the draw.
            if (options.pause is { } wait)
                soccerEngine.rand.minMax(wait);
            player.appendRun(target, 1, topSpeed, 0f);
            player.makingIndependentRun = false;
            return 0f;
        }
        player.syncToState();
        float time = 0f;
        if (options.pause is { } pause)
        {
            player.newRun.runToStandstill(9f);
            player.newRun.standStill(soccerEngine.rand.minMax(pause));
            player.moveTo(target, 9f);
            player.standStill(0.1f);
        }
        else
        {
            time = player.moveToX(target, 0f, topSpeed);
            player.standStill(0.1f);
            if (options.maxTime > time && time > 0f && player.run.stop > 0.0001f)
            {
                player.syncToState();
                player.moveToTime(target, options.maxTime);
            }
        }
        player.runFromFormation = true;
        player.makingIndependentRun = false;
        return time;
    }
}
