namespace ME;

/// <content>Sliding tackles.</content>
public sealed partial class cTeam
{
    /// <summary>How many seconds ahead the dribbler's place is foreseen.</summary>
    private const float slideSeekTime = 0.3f;

    private const float SlideChance = 0.925f;

    /// <summary>Now and then sends the man who is best placed sliding into a dribbler's way.</summary>
    public void botSlideTackle()
    {
        if (
            soccerEngine.rand.Float() < SlideChance
            || otherTeam.slideDribbleCount < 1
            || match.teamInPlay == homeAway
            || match.playerOnBall < 2
            || match.prevTeamInPlay == homeAway
            || homeAway == TeamID.AWAY && soccerEngine.host.debug.debugNoBotSlide
        )
            return;
        v3d target = match.teams[(int)match.teamInPlay].players[match.playerOnBall].getPosition(slideSeekTime);
        cPlayer? best = null;
        float bestScore = -1f;
        foreach (var player in players.Values)
        {
            if (player.IsGoalkeeper || player.isIndependent(0f))
                continue;
            v3d way = target - player.getPosition(0f);
            float distance = v3d.length(way),
                speed = SlideRunUp(player, way),
                tackling = player.attributes.tackling.value;
            if (distance >= SlideReach(tackling, speed))
                continue;
            float score = SlideSpeed(tackling, speed) * slideSeekTime - distance;
            if (score <= bestScore)
                continue;
            best = player;
            bestScore = score;
        }
        if (best is not null && soccerEngine.rand.Float() < 0.5f * best.attributes.aggression.value + 0.1f)
            slidingTackleAction(best);
    }

    /// <summary>A short, fast run in a straight line that he cannot leave until it ends.</summary>
    public void slidingTackleAction(cPlayer player)
    {
        v3d target = match.teams[(int)match.teamInPlay].players[match.playerOnBall].getPosition(slideSeekTime);
        v3d from = player.getPosition(0f),
            way = target - from,
            heading = player.getVelocity(0f);
        float speed = SlideRunUp(player, way),
            tackling = player.attributes.tackling.value;
        v3d end = cMatch.clampToPitch(from + v3d.normalize(way) * MathF.Min(v3d.length(way), SlideReach(tackling, speed)), 0f);

        player.removeRun();
        player.move(end, 1, SlideSpeed(tackling, speed), 0f, 0f, 5f);
        var run = player.run;
        run.slowToStop(30f, 1f);
        run.addSection(run.stop, run.position(run.stop), default);
        run.stop += 0.4f;
        player.rot.constRot(v3d.lengthSquared(heading) > 0f ? cRot.vectorToAngle(default, heading) : player.rot.angle(0f), 0f, 0f);
        player.rot.flag = true;
        player.setIndependent(indyTypes.SLIDING, 0f, 0f);
        player.AddPlayerAnimation(player.CreateAnimation(PlayerAnimation.SLIDE_TACKLE, match.time, contactPos: match.ball.getPosition(0f)));
    }

    /// <summary>What his speed towards the dribbler is worth for a slide.</summary>
    private static float SlideRunUp(cPlayer player, v3d way) =>
        Math.Clamp(v3d.dot(v3d.normalize(way), player.getVelocity(0f)) + 5f, 7f, 11f);

    private static float SlideReach(float tackling, float runUp) => (5f * tackling + runUp + 2f) * 0.7f;

    private static float SlideSpeed(float tackling, float runUp) => (2f * tackling + runUp) * 0.7f;
}
