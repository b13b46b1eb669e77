namespace ME;

/// <summary>Whom a throw-in goes to.</summary>
public sealed class ThrowChoice(cPlayer player) : PlayerPart(player)
{
    public const float LongestThrow = 25f;
    public const float ShortestThrow = 3f;

    /// <summary>The middle of the angles at which men throw.</summary>
    private const float UsualAngle = 0.2f * Trig.PI;

    /// <summary>The nearest man who can take a throw that no opponent gets to, and where he takes it. The ball stays in the thrower's hands.</summary>
    public cPlayerPos? getBestThrowScore()
    {
        v3d from = man.getPosition(0f);
        var place = setup.kick.place;
        float nearest = 1000f;
        cPlayerPos? best = null;
        foreach (var mate in team.GetPlayersInCircle(from, LongestThrow, 0f))
        {
            if (mate == man || mate.IsGoalkeeper || !cSoccerEngine.isOnPitch(mate.getPosition(0f), 0f))
                continue;
            v3d target = mate.receiveBallPos(from, place.min, place.max, 0f);
            float distance = v3d.dist(target, from);
            if (distance < ShortestThrow || distance >= nearest)
                continue;
            var flight = man.ThrowFlight(UsualAngle, from, target);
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
        match.ball.player = man;
        return best;
    }
}
