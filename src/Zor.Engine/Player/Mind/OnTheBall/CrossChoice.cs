namespace ME;

/// <summary>What a cross is worth, and to whom it goes.</summary>
public sealed class CrossChoice(cPlayer player, KickPlanner kicks) : PlayerPart(player)
{
    private const float TenDegrees = 0.17453292f;
    private const float ThirtyDegrees = 0.5235988f;

    public void getCrossScore(cDecisionResult decisionResult, cPlanData planData, cControlInfo? controlInfo, float interval)
    {
        v3d from = man.getPosition(interval);
        float line = CrossLine();
        if (
            !cDecisionData.AddPitchPosCheck(from.vx * team.goalDirection, cDecisionOperator.GREATER_THAN, line, false)
            || !cDecisionData.AddPitchPosCheck(from.vy, cDecisionOperator.GREATER_THAN, 19f, true)
            || crossBall(13f, interval) is not { } plan
        )
            return;

        var cross = (cActionLongball)plan.findLastActionOfType(cAction.Type.LONG_BALL)!;
        v3d target = cross.passPos;
        cross.foot = man.longBallChooseFoot(from, target);
        if (kicks.StartLongKick(target, controlInfo, cross.foot, cross.foot, interval) is not { } start)
            return;
        if (rand.Float() < 0.25f && v3d.dist(target, from) < 30f)
        {
            cross.angle = TenDegrees;
            cross.passPos = from + (target - from) * 0.6f;
        }
        plan.actions.Clear();
        start.AddTo(plan);
        plan.actions.Add(cross);
        decisionResult.Complete(plan, cross.crossWeight);
        planData.Offer(cross.crossWeight, eHighestScorer.CROSS);
    }

    /// <summary>A cross to the man who will be best placed in the box; null when nobody is there.</summary>
    /// <param name="xoffset">how far before the goal line he aims</param>
    /// <param name="across">how far from the middle of the goal</param>
    public cPlan? crossBall(float xoffset, float interval, float across = 0f)
    {
        // When he crosses early, before the defence is in place, his team-mates are still on their way.
        bool early = Inst.CrossesEarly && man.getPosition(interval).vx * team.goalDirection < 30f;
        var inBox = man.getPlayersInRect(team.goalDirection, default, early ? 20f : 32f, 52f, -15f, 15f, interval);
        if (inBox.Count == 0)
            return null;
        int g = team.goalDirection;
        float weight = (inBox.Count - 1) * 40f + match.weights.MODDED_CROSS_WEIGHT;
        v3d aim = new((cSoccerEngine.pitchHalfLength - xoffset) * g, across),
            target = default;
        cPlayer? receiver = null;
        float nearest = float.PositiveInfinity;
        foreach (var mate in inBox)
        {
            v3d then = mate.getPosition(interval + 1.7f);
            then.vx = MathF.Min(then.vx * g + (early ? 10f : 5f), 44f) * g;
            float distance = v3d.distSquared(then, aim);
            if (distance >= nearest)
                continue;
            nearest = distance;
            receiver = mate;
            target = then;
        }
        foreach (var mate in inBox)
        {
            if (mate != receiver && v3d.dist(mate.getPosition(0.1f), target) < 8f)
                weight += 100f;
        }

        v3d from = man.getPosition(interval);
        float length = v3d.dist(target, from);
        v3d passPos = target + v3d.normalize(target - from) * 4f;
        float angle = rand.Float() < 0.3f ? (10f + 5f * rand.Float()) * meConst.DEG_TO_RAD : (length - 15f) / 40f * (Trig.PI / 6f);
        float error = man.soccerEngine.host.debug.debugNoCrossError ? 0f : length * (5f - 3f * man.attributes.crossing.value) * 0.03f;
        var plan = new cPlan(subPlan.LONG_BALL);
        plan.actions.Add(
            new cActionLongball(passPos, error)
            {
                angle = Math.Clamp(angle, Trig.FifteenDegrees, ThirtyDegrees),
                curl = man.getCrossCurl(passPos, 0f),
                receiver = receiver,
                crossWeight = weight,
            }
        );
        return plan;
    }

    /// <summary>How far up he has to be to cross, by what wide players are told.</summary>
    private float CrossLine()
    {
        const float fromDeep = 22f,
            atTheBox = 27f;
        int order = Inst.attwingers.value;
        if (order == 1)
        {
            // Wingers and wing backs are there to cross, and wait for no better place.
            if (man.currentTacticalRole is PlayerRoles.WINGER or PlayerRoles.WING_BACK)
                return fromDeep;
            order = rand.Int(4) + 1;
        }
        return order switch
        {
            WingersWorkIntoBox => rand.Float() < 0.8f ? cSoccerEngine.pitchHalfLength : fromDeep,
            WingersEarlyCrosses => rand.Float() < 0.8f ? (Inst.CrossesEarly ? fromDeep : atTheBox) : fromDeep,
            WingersOverlappingRuns => rand.Float() < 0.8f ? 35.5f : fromDeep,
            _ => fromDeep,
        };
    }
}
