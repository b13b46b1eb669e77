namespace ME;

/// <content>How both teams swarm round a loose ball after a corner or a free kick near a goal.</content>
public sealed partial class cTeam
{
    /// <summary>How far from the goal the ball may be for the scramble to go on.</summary>
    private const float ScrambleRange = 22f;

    /// <summary>Sends everyone who has nothing better to do to his place round the loose ball; returns when the last one arrives.</summary>
    public float formationToCornerBallPos(v3d vBallLocation, TeamID teamInPlay, cFormationOptions options)
    {
        v3d ball = HoldLine(vBallLocation, vBallLocation, teamInPlay);
        v3d attacked = v3d.pitchPos(goalDirection, ball);
        float longest = 0.1f;
        foreach (var (place, player) in teamPos)
        {
            if (
                player.moved
                || place > numStarting
                || player.getIndyType(0f) == indyTypes.OCCUPIED
                || options.playersToIgnore?.Contains(place) == true
            )
                continue;
            float flag = options.speed;
            v3d target = place == 1 ? KeeperInScramble(player, attacked, ref flag) : OutfieldInScramble(player);
            target = new v3d(Math.Clamp(target.vx, -52f, 52f), Math.Clamp(target.vy, -37f, 37f));
            target = v3d.pitchPos(goalDirection, target);
            longest = MathF.Max(longest, RunInScramble(player, target, ScrambleSpeed(player, target, ball, flag), options));
        }
        offsideTrapLine = -52f;
        return longest;
    }

    /// <summary>
    /// Whether the last restart near a goal still decides where everyone goes. It no longer does once a player has the ball or the ball is
    /// away from the goal.
    /// </summary>
    private bool IsScramble(v3d ballPos)
    {
        if (match.afterGoalmouthDeadball == 0)
            return false;
        if (v3d.distXY(ballPos, new v3d(52f * match.afterGoalmouthDeadball, 0f)) <= ScrambleRange && match.ball.getPlayer(0f) is null)
            return true;
        match.afterGoalmouthDeadball = 0;
        match.afterDirectFreekick = false;
        return false;
    }

    private void Scramble(cTeam attackers, cTeam defenders, cFormationParams formationParams, cFormationOptions options)
    {
        attackers.formationToCornerBallPos(formationParams.ballPos, homeAway, options);
        defenders.markPlayers(formationParams.time, false);
        options.biasMod = formationParams.defenceBias;
        defenders.formationToCornerBallPos(formationParams.ballPos, homeAway, options);
        match.afterDirectFreekick = false;
        attackers.StoreStateEndPositions(true);
        defenders.StoreStateEndPositions(false);
    }

    private v3d KeeperInScramble(cPlayer keeper, v3d ball, ref float speed)
    {
        var dimensions = match.seSetup.dimensions;
        float x = ball.vx + cSoccerEngine.pitchHalfLength,
            wide = MathF.Abs(ball.vy);
        if ((x < 25f && wide < 20f) || match.afterGoalmouthDeadball == -goalDirection)
        {
            if (v3d.distSquared(keeper.getPosition(0f), new v3d(-52f * goalDirection, 0f)) < 49f)
                speed = 5f;
            float post = dimensions.goal.vy / 2f;
            return Trig.Atan2(wide, x) * 0.85f > 0.9599311f && wide > post && wide < dimensions.penaltyarea.y / 2f
                ? new v3d(-52.5f, MathF.CopySign(post, ball.vy))
                : new v3d(-54f, 0f) + v3d.normScale(ball - new v3d(-56f, 0f), 1.5f);
        }
        float depth = x / cSoccerEngine.pitchLength * dimensions.penaltyarea.x;
        depth =
            keeper.currentTacticalRole == PlayerRoles.MODERN_KEEPER
                ? MathF.Min(depth, dimensions.penaltyspot)
                : MathF.Min(1.05f * depth, dimensions.penaltyspot + 5f);
        return new v3d(depth - cSoccerEngine.pitchHalfLength, ball.vy / cSoccerEngine.pitchWidth * dimensions.goal.vy);
    }

    private v3d OutfieldInScramble(cPlayer player)
    {
        var rand = soccerEngine.rand;
        v3d target = v3d.pitchPos(goalDirection, player.startPosition);
        if (match.afterDirectFreekick)
            target += v3d.normScale(new v3d(52f * match.afterGoalmouthDeadball, 0f) - target, 6f * goalDirection);
        target.vx += rand.minMax(-3f, 3f);
        target.vy += rand.minMax(-2f, 2f);
        return target;
    }

    private static float ScrambleSpeed(cPlayer player, v3d target, v3d ball, float flag)
    {
        if (flag != 0f)
            return Speeds.ToPlace(v3d.dist(player.getPosition(0f), target));
        float speed = player.maxSpeed(true);
        v3d toBall = ball - target;
        toBall.vx *= 0.5f;
        float distance = v3d.length(toBall);
        return distance > 25f ? MathF.Max(speed + (speed - 2f) * (distance - 25f) / -15f, 2f) : speed;
    }

    private float RunInScramble(cPlayer player, v3d target, float speed, cFormationOptions options)
    {
        if (options.pause is { } pause)
        {
            cRun next = player.SpareRun();
            next.runToStop(player.getPosition(0f), player.getVelocity(0f), 8f);
            next.addSection(next.stop, next.position(next.stop), default);
            next.stop += soccerEngine.rand.minMax(pause);
            player.setRun(next);
            cRun.append(player, target, speed, player.maxAccel(), 1, 1f);
        }
        else
        {
            player.appendRun(target, 1, speed, 0f);
        }
        var run = player.run;
        if (run.stop == 0f)
        {
            player.playerMoved(false, false);
            player.move(target, 1, speed, 0f, 0f, 1f);
        }
        else if (run.stop > 0.0001f && run.stop < options.maxTime)
        {
            run.scale(options.maxTime / run.stop);
        }
        player.runFromFormation = true;
        return player.run.stop;
    }
}
