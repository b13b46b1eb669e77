namespace ME;

/// <content>Further ways to get a dead ball taken and to shape both teams round it.</content>
public sealed partial class cTeam
{
    /// <summary>Whoever has the ball carries it to the spot if he is the taker, or else plays it to him; nothing when one of them has left the pitch.</summary>
    /// <param name="takerNum">0 for the taker whom the state names</param>
    public cDeadballPlayerNum? deadballReturn(v3d kickPos, int takerNum)
    {
        if (takerNum == 0)
            takerNum = match.engineStateInfo?.takerNum ?? 0;
        if (!players.TryGetValue(match.playerOnBall, out var holder) || !players.TryGetValue(takerNum, out var taker))
            return null;
        if (holder != taker)
            return new(takerNum, giveBallToPlayer(holder, taker, kickPos, 0.01f), 0);
        float time = taker.moveAndRotate(kickPos, 1, match.seSetup.movements.jog, 0f, 9f, 1f);
        TakeBall(taker);
        return new(takerNum, MathF.Max(0.01f, time), 1);
    }

    /// <summary>The man asked for if he is on the pitch, else the outfield player whose place in the formation is nearest to the spot; 0 when there is none.</summary>
    public int getAvailableDeadBallTaker(int requestedPlayerNum, v3d kickPos, int ignoreNum)
    {
        if (players.ContainsKey(requestedPlayerNum))
            return requestedPlayerNum;
        v3d spot = v3d.pitchPos(goalDirection, kickPos);
        int nearest = 0;
        float best = float.PositiveInfinity;
        foreach (var (place, player) in teamPos)
        {
            if (place == 1 || player.playerNum == ignoreNum)
                continue;
            // Length and width change places here; takers have always been found like this.
            v3d home = new(
                (formation[place - 1].x - 50f) / 100f * cSoccerEngine.pitchWidth,
                (formation[place - 1].y - 50f) / 100f * cSoccerEngine.pitchLength
            );
            float distance = v3d.distSquaredXY(home, spot);
            if (distance >= best)
                continue;
            best = distance;
            nearest = player.playerNum;
        }
        return nearest;
    }

    /// <summary>Sends a man to everyone of the other side who could get a throw.</summary>
    public void markThrowin(float time, v3d pos, int throwerNum)
    {
        foreach (var (number, opponent) in otherTeam.players)
        {
            v3d there = opponent.getPosition(time);
            if (number == throwerNum || v3d.dist(there, pos) > 20f)
                continue;
            v3d point = there + opponent.getVelocity(time) * 0.5f;
            point += v3d.normalize(point - pos);
            if (firstToMark(point).player is not { } marker)
                continue;
            marker.removeRun();
            float run = marker.move(point, 1, 6f, 0f, 0f, 1f);
            if (time > run)
                marker.run.scale(time / run);
        }
    }
}
