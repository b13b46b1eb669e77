namespace ME;

/// <content>The offside line, which the defending side draws and the attacking side reads in its own frame.</content>
public sealed partial class cTeam
{
    /// <summary>The line that opponents must stay behind, in their frame. An error gives them up to that much more.</summary>
    public float findOffsideLine(float interval, float error)
    {
        float deepest = 0f,
            secondDeepest = 0f;
        foreach (var player in teamPos.Values)
            KeepTwoLowest(player.getPosition(interval).vx * goalDirection, ref deepest, ref secondDeepest);
        float ball = match.ball.getPosition(interval).vx * goalDirection;
        float line = -MathF.Min(ball, secondDeepest);
        return error > 0f ? line + soccerEngine.rand.Float() * error : line;
    }

    /// <summary>The offside line for places that the team is on its way to, which may lie beyond the halfway line.</summary>
    public float findDestOffsideLine(v2d[] formation, v3d ballPos) => -MathF.Min(ballPos.vx, SecondDeepest(formation));

    /// <summary>Play stops when a pass finds its receiver offside, once he has taken the ball; null when he is onside.</summary>
    public cPlayResult? checkOffsideNew(cPlayer kicker, int receiverNum, TeamID receiverTeam, float time)
    {
        if (soccerEngine.host.debug.debugNoOffsides || receiverTeam != homeAway || receiverNum == kicker.playerNum)
            return null;
        v3d receiver = players[receiverNum].getPosition(0f);
        float line = otherTeam.findOffsideLine(0f, 0f);
        if (receiver.vx * goalDirection <= line + match.seSetup.OFFSIDE_DOUBT * soccerEngine.rand.Float())
            return null;
        return new cPlayResult
        {
            t = time,
            engineState = engineStates.PLAYER_IN_CONTROL,
            engineStateInfo = new StateInfo
            {
                type = "offside",
                t = match.time,
                foulPos = cMatch.clampToPitch(receiver, 0.5f),
            },
            teamInPlay = homeAway,
            action = actions.NONE,
            playerOnBall = receiverNum,
        };
    }

    /// <summary>
    /// Pulls the team's places back behind the opponents' last line. The less a man concentrates, the worse he judges it.
    /// </summary>
    public void StayOnside(v3d ballPos)
    {
        float start = MathF.Max(ballPos.vx * goalDirection, -otherTeam.SecondDeepest(otherTeam.formationReport.formationPositions));
        foreach (var (place, player) in teamPos)
        {
            if (place < 2 || player.isPOB() || player.currentFormationData.IsSet || (hasTargettedPass && player == targettedPassReciever))
                continue;
            float line = start + (soccerEngine.rand.Float() - 0.35f) * 2f * (2f - player.attributes.concentration.value);
            ref v2d target = ref formationReport.formationPositions[place - 1];
            target.x = MathF.Min(target.x, line);
        }
    }

    private float SecondDeepest(v2d[] formation)
    {
        float deepest = float.PositiveInfinity,
            secondDeepest = float.PositiveInfinity;
        foreach (int place in teamPos.Keys)
            KeepTwoLowest(formation[place - 1].x, ref deepest, ref secondDeepest);
        return secondDeepest;
    }

    private static void KeepTwoLowest(float value, ref float lowest, ref float second)
    {
        second = MathF.Min(second, MathF.Max(lowest, value));
        lowest = MathF.Min(lowest, value);
    }

    /// <summary>Whether a man would be offside when the ball is played to him, as the kicker sees it.</summary>
    internal bool IsOffside(cPlayer mate, cPlayer kicker, float at)
    {
        float ahead = mate.getPosition(at).vx * goalDirection,
            error = kicker.getOffsideError();
        if (ahead > 0f && ahead > match.ball.getPosition(at).vx * goalDirection)
            return ahead > otherTeam.findOffsideLine(at, error);
        // In his own half or behind the ball nobody is offside. The draw is made all the same, because matches depend on it.
        if (error > 0f)
            soccerEngine.rand.Float();
        return false;
    }
}
