namespace ME;

/// <content>Whom a throw-in goes to, and men round a place.</content>
public sealed partial class cPlayer
{
    private const float LongestThrow = 25f;
    private const float ShortestThrow = 3f;

    /// <summary>The nearest man who can take a throw that no opponent gets to, and where he takes it. The ball stays in the thrower's hands.</summary>
    public cPlayerPos? getBestThrowScore()
    {
        v3d from = getPosition(0f);
        var place = setup.kick.place;
        float nearest = 1000f;
        cPlayerPos? best = null;
        foreach (var mate in team.GetPlayersInCircle(from, LongestThrow, 0f))
        {
            if (mate == this || !cSoccerEngine.isOnPitch(mate.getPosition(0f), 0f))
                continue;
            v3d target = mate.receiveBallPos(from, place.min, place.max, 0f);
            float distance = v3d.dist(target, from);
            if (distance < ShortestThrow || distance >= nearest)
                continue;
            var flight = calcKickFromAngle(LoftFor(distance), from, target, default);
            if (mate.interceptPointGenSingle(flight, meConst.gTimeStep, 0f, false, 0f, 0f) is not { hit: true } reached)
                continue;
            var interception = team.otherTeam.checkInterception(
                reached.ballPoints,
                reached.idxList,
                meConst.gTimeStep,
                reached.idxList.Count - 1,
                0.05f,
                0f,
                null,
                0f,
                0f,
                0f
            );
            if (interception.player is not null)
                continue;
            nearest = distance;
            best = new cPlayerPos(mate, target);
        }
        match.ball.player = this;
        return best;
    }

    /// <summary>His team's men in a box round a place, in the attacking frame of a direction.</summary>
    public List<cPlayer> getPlayersInRect(int goalDirection, v3d pos, float lowX, float highX, float lowY, float highY, float interval)
    {
        var found = new List<cPlayer>();
        foreach (var player in team.players.Values)
        {
            v3d at = v3d.pitchPos(goalDirection, player.getPosition(interval));
            if (at.vx > pos.vx + lowX && at.vx < pos.vx + highX && at.vy > pos.vy + lowY && at.vy < pos.vy + highY)
                found.Add(player);
        }
        return found;
    }

    /// <summary>Sends both shapes to a place of the ball and returns how long that takes.</summary>
    public float formationsToPos(v3d pos, TeamID teamInPlay, cFormationOptions options)
    {
        var first = match.teams[(int)teamInPlay];
        float time = MathF.Max(0.1f, first.formationToBallPos(pos, teamInPlay, options));
        return MathF.Max(time, first.otherTeam.formationToBallPos(pos, teamInPlay, options));
    }
}
