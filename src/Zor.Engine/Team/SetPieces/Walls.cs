namespace ME;

/// <summary>The side that a free kick is given against: its wall, and the distance that it has to keep.</summary>
public sealed class Walls(cTeam side) : TeamPart(side)
{
    private const float WallSpacing = 0.75f;

    /// <summary>How far beyond the line from the ball to the near post the wall begins.</summary>
    private const float WallOverlap = 1.2f;

    /// <summary>Lines men up between the ball and the near post and lists their numbers; returns when the last one is there.</summary>
    public float buildWall(v3d kickPos, ref List<int>? wallPlayers, freeKickTypes fkType)
    {
        (wallPlayers ??= []).Clear();
        int kickDirection = otherTeam.goalDirection;
        float ahead = kickPos.vx * kickDirection,
            areaLine = -soccerEngine.places.penaltyArea[0].bottomRight.vx;
        int size = fkType == freeKickTypes.DIRECT && ahead > areaLine - 10f && ahead < areaLine + 20f ? 4 : 2;
        v3d offset = getWallOffset(kickPos),
            first = kickPos + offset;
        bool right = kickDirection > 0 ? kickPos.vy <= 0f : kickPos.vy > 0f;
        v3d along = v3d.normalize(v3d.rotateXY(offset, right ? -Trig.PI / 2f : Trig.PI / 2f));

        var men = WallCandidates();
        float longest = 0f;
        for (int i = 0; i < Math.Min(size, men.Count); i++)
        {
            v3d spot = first + along * (WallSpacing * i - WallOverlap);
            if (MathF.Abs(spot.vx) >= 52.5f)
                continue;
            var player = men[Math.Max(men.Count - size, 0) + i];
            wallPlayers.Add(player.playerNum);
            player.syncToState();
            longest = MathF.Max(longest, player.moveToX(spot, 0f, soccerEngine.rand.minMax(Speeds.jogRange)));
            player.standStill(5f);
        }
        return longest;
    }

    /// <summary>Has the wall stand and face the ball; some of its men may jump.</summary>
    public void freezeWall(List<int> wallPlayers, bool jump)
    {
        foreach (int number in wallPlayers)
        {
            if (!team.players.TryGetValue(number, out var player))
                continue;
            player.newRun.slowToStop(9f, 9f);
            player.playerMoved(true, false);
            player.rot.turnTo(cRot.vectorToAngle(player.getPosition(0f), match.ball.getPosition(0f)));
            if (jump)
                player.AddPlayerAnimation(PlayerAnimation.WALL_JUMP, match.time - 0.3f + (0.25f * soccerEngine.rand.Float() - 0.125f));
        }
    }

    /// <summary>The way from the ball to the wall.</summary>
    public v3d getWallOffset(v3d vKickPos) =>
        v3d.normScale(getFreeKickNearPost(vKickPos, 1f, otherTeam.goalDirection) - vKickPos, match.seSetup.dimensions.wall);

    /// <summary>A point beside the post on the ball's side.</summary>
    public v3d getFreeKickNearPost(v3d vBallPos, float yOffset, int shotDirection)
    {
        var places = soccerEngine.places;
        int end = shotDirection == -1 ? 0 : 1;
        return vBallPos.vy > 0f ? places.backPost[end] + new v3d(0f, yOffset) : places.frontPost[end] - new v3d(0f, yOffset);
    }

    /// <summary>
    /// Moves men back who would be too near a dead ball at a time or at the end of their run; returns when the last one is there.
    /// </summary>
    /// <param name="penalty">whether both penalty areas have to be left as well</param>
    public float fixEncroachment(v3d vBallPos, float minDist, float testTime, bool penalty)
    {
        float longest = 0f;
        foreach (var (place, player) in team.teamPos)
        {
            if (place == 1 || player.isOnGround(0f) || (player.moved && !player.runFromFormation))
                continue;
            v3d end = player.getPosition(player.getRunStateInterval()),
                passing = player.getPosition(testTime);
            // A man whose run ends further away must not be passing the ball when it is struck.
            if (cTeam.tooCloseToDeadBall(minDist, vBallPos, passing))
                end = passing;
            bool mend = false;
            if (penalty && (soccerEngine.inPenaltyArea(end, 1) || soccerEngine.inPenaltyArea(end, -1)))
            {
                end.vx = MathF.CopySign(35f, end.vx);
                mend = true;
            }
            if (cTeam.tooCloseToDeadBall(minDist, vBallPos, end))
            {
                v3d away = v3d.normScale(end - vBallPos, minDist);
                if (MathF.Abs(vBallPos.vx + away.vx) > cSoccerEngine.pitchHalfLength)
                    away.vx = -away.vx;
                if (MathF.Abs(vBallPos.vy + away.vy) > cSoccerEngine.pitchHalfWidth)
                    away.vy = -away.vy;
                end = vBallPos + away;
                mend = true;
            }
            if (!mend)
                continue;
            player.syncToState();
            longest = MathF.Max(longest, player.headFor(end, testTime, soccerEngine.rand.minMax(Speeds.jogRange)));
        }
        return longest;
    }

    /// <summary>Brings defenders up who would stand far behind the line at which the attackers wait.</summary>
    public void fixDeepDefenders(v3d kickPos, float time)
    {
        v3d line = otherTeam.getFreeKickLineStart(kickPos);
        foreach (var (place, player) in team.teamPos)
        {
            if (place == 1 || (player.moved && !player.runFromFormation))
                continue;
            v3d pos = player.getPosition(time);
            if (pos.vx * team.goalDirection + 8f >= line.vx * team.goalDirection)
                continue;
            player.syncToState();
            player.moveTo(v3d.Lerp(line, pos, 0.25f), soccerEngine.rand.minMax(Speeds.jogRange));
            player.standStill(0.1f);
            player.runFromFormation = true;
        }
    }

    /// <summary>Everyone free for the wall; the goalkeeper is not, nor is the foremost man.</summary>
    private List<cPlayer> WallCandidates()
    {
        cPlayer? foremost = null;
        float best = -10000f;
        foreach (var player in team.players.Values)
        {
            float x = player.getPosition(0f).vx * team.goalDirection;
            if (x <= best)
                continue;
            best = x;
            foremost = player;
        }
        var men = new List<cPlayer>(cTeam.numStarting);
        foreach (var (place, player) in team.teamPos)
        {
            if (place != 1 && player != foremost && !player.isIndependent(0f))
                men.Add(player);
        }
        return men;
    }
}
