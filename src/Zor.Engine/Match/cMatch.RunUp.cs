namespace ME;

/// <content>Where the taker of a dead ball runs up from.</content>
public sealed partial class cMatch
{
    private const float NarrowestRunUp = 0.3926991f;
    private const float WidestRunUp = 0.7853982f;

    /// <summary>
    /// Where the taker starts his run-up: behind the ball, to the side of the foot that he will kick with, which is chosen here.
    /// </summary>
    public v3d getKickerPos(v3d vKickPos, int goalDirection, cPlayer player, float maxRunLength)
    {
        var rand = soccerEngine.rand;
        float length = rand.minMax(maxRunLength / 2f, maxRunLength);
        float angle = rand.minMax(NarrowestRunUp, WidestRunUp);
        player.spotKickFoot = player.preferredFoot == Foot.BOTH ? (Foot)rand.Int(2) : player.preferredFoot;
        v3d behind = v3d.normScale(vKickPos - soccerEngine.places.goal[goalDirection > 0 ? 1 : 0], length);
        return vKickPos + v3d.rotateXY(behind, player.spotKickFoot == Foot.LEFT ? -angle : angle);
    }
}
