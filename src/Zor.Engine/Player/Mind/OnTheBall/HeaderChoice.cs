namespace ME;

/// <summary>What he does with a ball that comes at the height of his head.</summary>
public sealed class HeaderChoice(cPlayer player) : PlayerPart(player)
{
    /// <summary>From how far he heads at the goal, and how close to his own goal he heads to no team-mate.</summary>
    private const float HeaderRange = 18f;

    private const float FastestHeader = 25f;

    /// <summary>
    /// A man who heads the ball over his own goal line does so well past the post and well over the line, in metres from the middle and
    /// beyond it.
    /// </summary>
    private const float PastPost = 6f;
    private const float BeyondLine = 4f;

    /// <summary>What he does with a ball that comes at the height of his head: heads it at the goal or to a team-mate.</summary>
    public cPlan makeControlHeaderPlan(float relSpeed, float interval)
    {
        var control = man.playerDecisions!.results[(int)eOnBallDecisions.CONTROL];
        control.SetAsConsidered();
        control.scoreData.score = 1f;
        control.SetAsCompleted();
        v3d pos = man.getPosition(interval);
        cPlan plan;
        if (v3d.dist(pos, OpponentsGoal) < HeaderRange)
        {
            plan = new cPlan(subPlan.SHOOT);
            plan.actions.Add(new cActionShoot(null) { height = controlHeight.HEAD });
            return plan;
        }
        v3d target = ChooseHeaderTarget(pos, relSpeed, interval) ?? pos + new v3d(10f * team.goalDirection, 0f);
        if (v3d.dist(pos, OwnGoal) < HeaderRange && rand.Float() < setup.HEAD_BEHIND)
            target = new v3d(
                -(cSoccerEngine.pitchHalfLength + BeyondLine) * team.goalDirection,
                MathF.CopySign(MathF.Max(MathF.Abs(pos.vy) + 1f, PastPost), pos.vy)
            );
        target += rand.randXY(Math.Clamp(0.25f * v3d.dist(pos, target), 2f, 8f));
        plan = new cPlan(subPlan.DEFLECTION);
        plan.actions.Add(
            new cActionDeflection
            {
                velocity = HeaderVelocity(pos, target, interval),
                height = controlHeight.HEAD,
                ballPosY = match.ball.getPosition(interval).vz,
            }
        );
        return plan;
    }

    private v3d? ChooseHeaderTarget(v3d pos, float relSpeed, float interval)
    {
        var speeds = setup.kick.place;
        v3d? target = null;
        float best = 0f;
        foreach (var mate in team.GetPlayersInCircle(pos, MathF.Max(12f, MathF.Min(20f, 0.5f * relSpeed)), interval))
        {
            // The man who played the ball to him is still in the same crowd.
            if (mate == man || mate == match.playerWithBall)
                continue;
            v3d receives = mate.receiveBallPos(pos, speeds.min, speeds.max, interval);
            // A man who has just thrown the ball in still stands outside the line.
            if (v3d.dist(receives, OwnGoal) < HeaderRange || !cSoccerEngine.isOnPitch(receives, 2f))
                continue;
            float score = HeaderTargetScore(mate, pos);
            if (score < best || team.IsOffside(mate, man, interval))
                continue;
            best = score;
            target = receives;
        }
        return target;
    }

    private float HeaderTargetScore(cPlayer mate, v3d pos)
    {
        float score = mate.currentTacticalRole switch
        {
            PlayerRoles.TARGET_MAN => 20f,
            PlayerRoles.DEEP_LYING_PLAYMAKER or PlayerRoles.PLAYMAKER or PlayerRoles.ADV_PLAYMAKER or PlayerRoles.BALL_PLAYING_DEF => 20f,
            _ => 0f,
        };
        bool pastMidfield =
            man.type == formPlayerTypes.midfield
            && (
                team.inst.attmidfielders.value == MidfieldersRunAtDefence
                || (team.inst.attforwards.value == ForwardsMixed && rand.Float() > 0.5f)
            )
            && pos.vx * team.goalDirection < 15f;
        return pastMidfield ? score * 0.8f : score;
    }

    /// <summary>
    /// The velocity of a header to a team-mate: up in an arc and down to his feet, bent by the way the man who heads it runs.
    /// </summary>
    private v3d HeaderVelocity(v3d pos, v3d target, float interval)
    {
        v3d way = v3d.flattenZ(target - pos);
        float angle = (5f + 15f * rand.Float()) * meConst.DEG_TO_RAD,
            sin = Trig.Sin(angle),
            cos = Trig.Cos(angle);
        float far = v3d.length(way),
            height = match.ball.getPosition(interval).vz;
        float speed = MathF.Sqrt(9.8f * far * far / (2f * cos * (height * cos + far * sin)));
        v3d velocity = v3d.normScale(way, speed * cos);
        v3d own = man.getVelocity(interval) * (rand.Float() * (1f - man.attributes.aerialAbility.value));
        velocity += own * Math.Clamp(v3d.angleTo(own, velocity) / (Trig.PI / 2f), 0.1f, 1f);
        velocity.vz = speed * sin;
        return v3d.length(velocity) > FastestHeader ? v3d.normScale(velocity, FastestHeader) : velocity;
    }
}
