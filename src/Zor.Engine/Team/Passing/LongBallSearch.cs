namespace ME;

/// <summary>Finds the man whom a long ball could reach best.</summary>
public sealed class LongBallSearch(cTeam side) : TeamPart(side)
{
    private const float OtherSideLoss = 21f,
        OwnHalfLoss = 700f;

    /// <summary>What each metre of room round a man adds to the score of a ball to him, and how many metres count.</summary>
    private const float RoomWeight = 3f;
    private const float MostRoom = 15f;

    /// <summary>The long ball that the side likes best; null when there is nobody to play it to.</summary>
    public cLongBallResult? longBallScore(cPlayer kicker, specialShotTypes kickType, cControlInfo? controlInfo, float interval)
    {
        v3d kickerPos = kicker.getPosition(interval),
            from = v3d.pitchPos(team.goalDirection, kickerPos);
        if (v3d.getLengthXY(new v3d(cSoccerEngine.pitchHalfLength - from.vx, 0.66f * from.vy)) < 17f)
            return null;
        bool freeKick = kickType == specialShotTypes.FREE_KICK;
        cPlayer? receiver = null;
        var foot = Foot.RIGHT;
        KickStart? start = null;
        float best = -100000f,
            length = 0f;
        foreach (var mate in team.players.Values)
        {
            if (mate == kicker)
                continue;
            v3d pitchTarget = mate.getPosition(interval + 0.7f),
                target = v3d.pitchPos(team.goalDirection, pitchTarget),
                way = target - from;
            if ((MathF.Abs(target.vy) < 19f && target.vx + cSoccerEngine.pitchHalfLength < 18f) || (freeKick && way.vx < 0f))
                continue;
            float distance = v3d.length(way),
                byLength = cGameutil.scoreFromArray(distance, TeamTables.longBallDist);
            if (byLength < 0f)
                continue;
            float score = LongBallTargetScore(mate, from, target, byLength);
            if (score + RoomWeight * MostRoom <= best)
                continue;
            float nearest = otherTeam.GetNearestPlayerQuick(mate.startPosition, -1, true).dist;
            score += RoomWeight * MathF.Min(MathF.Sqrt(nearest), MostRoom);
            if (score <= best)
                continue;

            var chosenFoot = kicker.longBallChooseFoot(kickerPos, pitchTarget);
            var preparation = freeKick
                ? new KickStart(null, null, null, 0f, kickerPos)
                : kicker.mind.Kicks.StartLongKick(mate.getPosition(interval), controlInfo, Foot.BOTH, chosenFoot, interval);
            if (preparation is null || team.IsOffside(mate, kicker, interval + preparation.Time))
                continue;
            (receiver, best, length, foot, start) = (mate, score, distance, chosenFoot, preparation);
        }
        if (receiver is null || start is null)
            return null;

        if (v3d.dist(from, new v3d(cSoccerEngine.pitchHalfLength, 0f)) < 25f)
            best *= 0.5f;
        if (kicker.currentTacticalRole == PlayerRoles.STOPPER)
            best -= 10f;
        return new(receiver, best * match.weights.MODDED_LONGBALL_WEIGHT, LongBallError(kicker, length, freeKick), foot, start);
    }

    /// <summary>What a man is worth as a target, but for the room round him.</summary>
    /// <param name="from">the kicker in the attacking frame; so is the target</param>
    private float LongBallTargetScore(cPlayer mate, v3d from, v3d target, float byLength)
    {
        float score =
            30f * cGameutil.scoreFromArray(from.vx, TeamTables.longBallAbsPos)
            + 10f * byLength
            + 30f * cGameutil.scoreFromArray(target.vx - from.vx, TeamTables.longBallForward);
        if (from.vx is > -37f and < 32f)
        {
            // A side that is told where to attack hits no more long balls for that: only targets elsewhere are worth less.
            float side = (target.vy + cSoccerEngine.pitchHalfWidth) / cSoccerEngine.pitchWidth;
            score -=
                OtherSideLoss
                * team.Inst.attackingstyle.value switch
                {
                    AttackingStyleBothFlanks => 1f - cGameutil.scoreFromArray(side, PlayerTables.passSideEitherFlank),
                    AttackingStyleLeftFlank => 1f - cGameutil.scoreFromArray(side, PlayerTables.passSideLeftFlank),
                    AttackingStyleRightFlank => 1f - cGameutil.scoreFromArray(side, PlayerTables.passSideRightFlank),
                    AttackingStyleMiddle => 1f - cGameutil.scoreFromArray(side, PlayerTables.passSideMiddle),
                    _ => 0f,
                };
        }
        score *= team.Inst.passingstyleid.value switch
        {
            PassingStyleShort => 7f,
            PassingStyleMixed => 10f,
            PassingStyleDirect => 11f,
            _ => 18f,
        };
        // Half of the long balls are lost, and one that comes down before the own goal is a chance for the opponents.
        if (team.Inst.ClearsOwnHalf && from.vx < -cSoccerEngine.pitchHalfMinusThird && target.vx < 0f)
            score -= OwnHalfLoss;
        return score
            + mate.currentTacticalRole switch
            {
                PlayerRoles.TARGET_MAN => 190f,
                PlayerRoles.BALL_PLAYING_DEF or PlayerRoles.DEEP_LYING_PLAYMAKER or PlayerRoles.PLAYMAKER or PlayerRoles.ADV_PLAYMAKER =>
                    20f,
                _ => 0f,
            };
    }

    private float LongBallError(cPlayer kicker, float length, bool freeKick)
    {
        if (soccerEngine.host.debug.debugNoLongBallError)
            return 0f;
        if (freeKick)
            return 0.1f * length * (3.3f - 1.4f * kicker.attributes.freekicks.value);
        float style = team.Inst.passingstyleid.value is PassingStyleShort or PassingStyleMixed or PassingStyleDirect ? 1f : 1.5f;
        return style * 0.1f * length * (5.5f - 4.5f * kicker.attributes.longPassing.value);
    }
}
