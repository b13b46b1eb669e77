namespace ME;

/// <summary>Where both teams stand at a free kick.</summary>
public sealed class FreeKickPlaces(cTeam side, Corners corners) : TeamPart(side)
{
    /// <summary>The steps from one attacker of the line to the next: forward, and towards the middle of the pitch.</summary>
    // csharpier-ignore
    private static readonly v2d[] lineSpacing =
    [
        new(0.1f, 3f), new(-0.15f, 2.5f), new(0.1f, 2.5f), new(0.35f, 3f), new(-0.25f, 2.5f),
        new(0.2f, 3f), new(-0.15f, 2f), new(0.1f, 4f), new(-0.2f, 2.5f), new(-0.25f, 2f),
    ];

    /// <summary>Sets both teams up for a free kick of this side and returns when the last man is there.</summary>
    /// <param name="takerNum">the taker, who has something else to do</param>
    /// <param name="formationPos">the ball that the shapes follow, unless the goal is in reach</param>
    /// <param name="kickerTime">how long the taker is busy</param>
    public float freekickFormations(
        int takerNum,
        freeKickTypes fkType,
        v3d kickPos,
        v3d formationPos,
        float kickerTime,
        int formationPosFlag
    )
    {
        if (fkType == freeKickTypes.WIDE)
            return wideFreeKickPositioning(takerNum, kickPos, kickerTime, formationPosFlag);
        var options = new cFormationOptions { speed = 3f, destOffside = true };
        float ahead = kickPos.vx * team.goalDirection,
            longest = 0f;
        if (fkType == freeKickTypes.INDIRECT && ahead < 15f)
        {
            options.freeKick = true;
        }
        else
        {
            options.pullScale = 1f;
            formationPos = new v3d(45f * team.goalDirection, 0f);
            var keeper = otherTeam.teamPos[1];
            keeper.syncToState();
            keeper.moveToX(new v3d(50.5f * team.goalDirection, kickPos.vy >= 0f ? -0.25f : 0.25f), 0f, 3f);
            keeper.standStill(0.1f);
            longest = buildFreekickCentre(kickPos, kickerTime);
            longest = MathF.Max(longest, buildFreekickLine(kickPos, kickerTime));
            otherTeam.markPlayers(kickerTime, true);
        }
        var others = new cFormationOptions { speed = 3f, playersToIgnore = PlacesOf(otherTeam, match.engineStateInfo?.wallPlayers) };
        longest = MathF.Max(longest, team.formationToBallPos(formationPos, team.homeAway, options));
        longest = MathF.Max(longest, otherTeam.formationToBallPos(formationPos, team.homeAway, others));
        if (ahead > 0f)
            otherTeam.fixDeepDefenders(kickPos, kickerTime);
        return MathF.Max(longest, otherTeam.fixEncroachment(kickPos, match.seSetup.dimensions.wall, kickerTime, false));
    }

    /// <summary>Where the line of attackers begins: beside the wall, towards the middle of the pitch, and not nearer to the goal than the penalty area.</summary>
    public v3d getFreeKickLineStart(v3d kickPos)
    {
        v3d start = kickPos + otherTeam.getWallOffset(kickPos);
        start.vy += kickPos.vy > 0f ? -10f : 10f;
        if (MathF.Abs(start.vx) < 36f)
            start.vx = 36f * team.goalDirection;
        return start;
    }

    /// <summary>Lines up all who go forward along the defence. As soon as the kick is taken, some run ahead of it.</summary>
    public float buildFreekickLine(v3d kickPos, float kickerTime)
    {
        var rand = soccerEngine.rand;
        bool first = match.engineState == engineStates.FREE_KICK;
        float inwards = kickPos.vy > 0f ? -1f : 1f,
            longest = 0.1f;
        int entry = rand.Int(lineSpacing.Length);
        v3d point = getFreeKickLineStart(kickPos);
        for (int place = 11; place >= 2; place--)
        {
            if (CornerRoutines.Guards.Contains(place) || !team.teamPos.TryGetValue(place, out var player) || player.moved)
                continue;
            v3d target = point + rand.randXY(1.75f);
            if (first)
            {
                if (rand.Float() > 0.25f)
                    target += new v3d(15f * team.goalDirection, -8f * inwards);
                // This draw is not used, but every later one depends on it.
                rand.Float();
            }
            longest = MathF.Max(longest, StrollTo(player, cMatch.clampToPitch(target, 1f), kickerTime, first ? 10f : 3f));
            point += new v3d(lineSpacing[entry].x * team.goalDirection, lineSpacing[entry].y * inwards);
            entry = (entry + 1) % lineSpacing.Length;
        }
        return longest;
    }

    /// <summary>One man beside the taker, two at the centre circle for safety, and an opponent who stays up there with them.</summary>
    public float buildFreekickCentre(v3d kickPos, float kickerTime)
    {
        const float pace = 3f;
        var rand = soccerEngine.rand;
        float longest = 0.1f;
        match.freeKickSidekick = -1;
        for (int place = 2; place <= 10; place++)
        {
            if (!team.teamPos.TryGetValue(place, out var player) || player.moved)
                continue;
            v3d beside = kickPos + new v3d(kickPos.vx >= 0f ? -3.5f : 3.5f, kickPos.vy >= 0f ? -3f : 3f);
            longest = MathF.Max(longest, StrollTo(player, beside + rand.randXY(1.5f), kickerTime, pace));
            match.freeKickSidekick = player.playerNum;
            break;
        }
        float side = -5f;
        foreach (int place in CornerRoutines.Guards)
        {
            if (!team.teamPos.TryGetValue(place, out var player) || player.moved)
                continue;
            longest = MathF.Max(longest, StrollTo(player, new v3d(0f, side) + rand.randXY(3.75f), kickerTime, pace));
            side = -side;
        }
        for (int place = 11; place >= 2; place--)
        {
            if (!otherTeam.teamPos.TryGetValue(place, out var player) || player.moved)
                continue;
            longest = MathF.Max(longest, StrollTo(player, rand.randXY(2.75f), kickerTime, pace));
            break;
        }
        return longest;
    }

    /// <summary>
    /// Lines both teams up as for a corner when the kick comes from the flank. A man who has no place in that stops where he is.
    /// </summary>
    public float wideFreeKickPositioning(int takerNum, v3d crossPos, float kickerTime, int formationPosFlag)
    {
        corners.SendToCornerPlaces(takerNum, formationPosFlag, crossPos, kickerTime);
        otherTeam.fixEncroachment(crossPos, match.seSetup.dimensions.wall, kickerTime, false);
        team.standstill(null, 0f);
        otherTeam.standstill(null, 0f);
        return kickerTime;
    }

    private static float StrollTo(cPlayer player, v3d target, float time, float topSpeed)
    {
        player.syncToState();
        return player.headFor(target, time, topSpeed);
    }

    private static List<int>? PlacesOf(cTeam team, List<int>? numbers)
    {
        if (numbers is null)
            return null;
        var places = new List<int>(numbers.Count);
        foreach (int number in numbers)
        {
            if (team.players.TryGetValue(number, out var player))
                places.Add(player.teamPos);
        }
        return places;
    }
}
