namespace ME;

/// <content>Marking at restarts: the nearest men go straight to the most dangerous opponents.</content>
public sealed partial class cTeam
{
    /// <summary>How much of a threat a man is by his distance from the middle of the goal line, and by his distance from the ball.</summary>
    private static readonly float[] ThreatByGoal = [0f, 1f, 5f, 1f, 10f, 0.8f, 20f, 0.5f, 100f, 0f];
    private static readonly float[] ThreatByBall = [0f, 1f, 15f, 1f, 20f, 0.8f, 30f, 0.4f, 100f, 0f];

    private const float LeastThreat = 0.92f;

    private readonly List<cNearest> threats = [];

    /// <summary>Marks every opponent who is a threat, the greatest first.</summary>
    /// <param name="time">how long the men have for it</param>
    public void markPlayers(float time, bool freekick)
    {
        if (match.nextTeamInPlay == TeamID.UNDEFINED)
        {
            match.nextTeamInPlay = match.teamInPlay;
            match.nextPlayerOnBall = match.playerOnBall;
        }
        v3d reference = match.ball.getPosition(0f);
        cPlayer? next = null;
        if (
            match.nextTeamInPlay != TeamID.UNDEFINED
            && match.teams[(int)match.nextTeamInPlay].players.TryGetValue(match.nextPlayerOnBall, out next)
        )
            reference = next.getPosition(time);

        FindThreats(time, freekick, reference, next);
        var places = formationToPos(v3d.pitchPos(goalDirection, reference), match.nextTeamInPlay, 0f);
        var sent = new List<cPlayer>();
        for (int i = threats.Count - 1; i >= 0; i--)
        {
            var attacker = threats[i].player!;
            v3d point = attacker.getPosition(time) + attacker.getVelocity(time) * 0.5f;
            var markers = getMarkers(attacker, point, freekick);
            if (markers.Count == 0)
                continue;
            var marker = markers[0].player!;
            // A defender stays on his line and only moves across the pitch to mark.
            if (marker.type == formPlayerTypes.defender && !freekick)
                point.vx = places[marker.teamPos - 1].x * goalDirection;
            float wall = match.seSetup.dimensions.wall;
            if (freekick && v3d.dist(point, reference) < wall - 0.1f)
                point = v3d.distanceFrom(reference, wall, point);
            float speed = marker.maxSpeed(true) * (0.8f + 0.2f * marker.attributes.marking.value);
            marker.syncToState();
            marker.removeRun();
            marker.move(point, 1, speed, 0f, 0f, 1f);
            if (marker.run.stop < time && marker.run.stop > 0f)
                marker.run.scale(time / marker.run.stop);
            if (freekick)
                sent.Add(marker);
        }
        // These runs count as runs into the shape, so that a man who would come too near the ball can still be sent round it.
        sent.ForEach(marker => marker.runFromFormation = true);
    }

    /// <summary>The men who could take an opponent, the best placed first; at least two if the team has them.</summary>
    public List<cNearest> getMarkers(cPlayer attacker, v3d vPoint, bool freekick)
    {
        const float furthestFromPlace = 20f;
        var markers = new List<cNearest>(numStarting);
        v3d attackerPos = attacker.getPosition(0f);
        foreach (var player in teamPos.Values)
        {
            if (player.teamPos == 1 || HasOtherBusiness(player) && player.getIndyType(0f) != indyTypes.OCCUPIED)
                continue;
            v3d pos = player.getPosition(0f);
            if (v3d.dist(pos, player.lastFormationFromBallPos) <= furthestFromPlace)
                InsertByScore(markers, new(player, player.getInterceptPointTime(vPoint, 0f) + 0.5f * v3d.dist(pos, attackerPos)));
        }
        float worst = freekick ? 100f : 10f;
        while (markers.Count > 2 && markers[^1].dist > worst)
            markers.RemoveAt(markers.Count - 1);
        return markers;
    }

    /// <summary>Who is best placed to mark a point at a throw-in.</summary>
    public cNearest firstToMark(v3d vPoint)
    {
        var first = new cNearest(null, 10000f);
        foreach (var player in teamPos.Values)
        {
            if (player.teamPos == 1 || HasOtherBusiness(player))
                continue;
            float score = player.getInterceptPointTime(vPoint, 0f) + 0.5f * v3d.dist(player.getPosition(0f), vPoint);
            if (score < first.dist)
                first = new(player, score);
        }
        return first;
    }

    /// <summary>Whether he is already on his way, and not just to his place in the shape.</summary>
    private static bool HasOtherBusiness(cPlayer player) => player.moved && !player.runFromFormation;

    private void FindThreats(float time, bool freekick, v3d reference, cPlayer? next)
    {
        threats.Clear();
        v3d behindGoal = new(-(cSoccerEngine.pitchHalfLength + 1f) * goalDirection, 0f, 0f);
        foreach (var opponent in otherTeam.teamPos.Values)
        {
            if ((freekick && opponent == next) || opponent.teamPos == 1 || opponent.playerNum == match.freeKickSidekick)
                continue;
            v3d pos = opponent.getPosition(time);
            if (pos.vx * goalDirection > -10f)
                continue;
            float score = cGameutil.scoreFromArray(v3d.dist(pos, behindGoal), ThreatByGoal);
            if (opponent.blockerNum == 0)
                score += 0.5f;
            if (opponent == next)
                score += 1f;
            if (match.nextTeamInPlay == otherTeam.homeAway)
                score += cGameutil.scoreFromArray(v3d.dist(pos, reference), ThreatByBall);
            if (score > LeastThreat)
                InsertByScore(threats, new(opponent, score));
        }
    }

    /// <summary>Keeps a list in rising order; of equals the first stays first.</summary>
    private static void InsertByScore(List<cNearest> list, cNearest entry)
    {
        int i = list.Count;
        while (i > 0 && list[i - 1].dist > entry.dist)
            i--;
        list.Insert(i, entry);
    }
}
