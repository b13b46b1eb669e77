using System.Globalization;

namespace ME;

/// <summary>What a dribble is worth, and what it is for.</summary>
public sealed class DribbleChoice(cPlayer player) : PlayerPart(player)
{
    private const int TOTAL_DRIBBLE_INTENTS = 10;

    public void getDribbleScore(cDecisionResult decisionResult, cPlanData planData, cControlInfo? controlInfo, float interval)
    {
        if (man.IsGoalkeeper)
            return;
        float weight = match.weights.MODDED_DRIBBLE_WEIGHT,
            fromOwnGoal = v3d.dist(man.getPosition(interval), OwnGoal);
        decisionResult.SetAsConsidered();
        if (!(fromOwnGoal > 16.5f) || !(weight >= planData.MinimumValidScore))
        {
            StraightDribble(decisionResult, planData, weight, fromOwnGoal);
            return;
        }
        var around = LookAround(interval);
        var intent = ChooseDribbleIntent(around, interval);
        var way = man.FindBestDribble(out float share, intent, interval);
        var plan = new cPlan(subPlan.DRIBBLE);
        man.handleDribbleControl(decisionResult, plan, way, controlInfo, interval);
        plan.actions.Add(new cActionDribble(way.direction) { intent = intent, distance = way.distance });

        share = TiredDribble(share * RoomToDribble(around)) * (0.4f + 0.6f * Math.Clamp(way.kickScore * 0.25f, 0f, 1f));
        float score = 1f;
        if (way.valid)
        {
            float clear = cGameutil.GetScoreBetweenLimits(way.objectiveClarity, 0.05f, 0.3f);
            float tiresOfIt = intent switch
            {
                eDribbleIntent.ADVANCE or eDribbleIntent.BYLINE or eDribbleIntent.KNOCK_AND_RUN => clear,
                eDribbleIntent.AROUND_KEEPER => 0.5f,
                _ => 1f,
            };
            share *= 1f + clear * (setup.DRIBBLE_THROUGH_ON_GOAL_MULTIPLIER - 1f);
            score =
                weight
                * (share - tiresOfIt * share * man.dribbleChain * setup.DRIBBLE_CHAIN_IMPACT)
                * (1f + 0.05f * man.attributes.flair.value);
            if (team.getGoalDifference() >= 5)
                score *= 2f;
        }
        decisionResult.Complete(plan, score);
        planData.Offer(score, eHighestScorer.DRIBBLE);
    }

    /// <summary>Gives him only a run straight ahead, and rules that out near his own goal or when something much better is on.</summary>
    private void StraightDribble(cDecisionResult decisionResult, cPlanData planData, float weight, float fromOwnGoal)
    {
        var plan = new cPlan(subPlan.DRIBBLE);
        plan.actions.Add(new cActionDribble(new v3d(team.goalDirection, 0f)));
        decisionResult.Complete(plan, 1f);
        bool tooClose = fromOwnGoal < 16f,
            beaten = planData.MinimumValidScore > weight;
        if (!tooClose && !beaten)
            return;
        string reason = tooClose ? string.Create(CultureInfo.InvariantCulture, $"Too close to own goal: {fromOwnGoal}") : "";
        decisionResult.Reject(
            beaten
                ? string.Create(
                    CultureInfo.InvariantCulture,
                    $"{reason}\n highScore < dribbleWeight: {planData.highScore}({planData.highestScorer}) < {weight}"
                )
                : reason
        );
    }

    /// <summary>
    /// How much the room round him speaks for a dribble. With nobody near he carries the ball; the closer the next opponent, the less he
    /// should.
    /// </summary>
    private static float RoomToDribble(in Surroundings around)
    {
        const float pressed = 0.05f,
            challenged = 0.3f,
            free = 1.25f,
            pressedRoom = 1.5f,
            challengedRoom = 5.5f;
        if (around.Nearest is null)
            return free;
        float share =
            pressed
            + (Math.Clamp(around.Room, pressedRoom, challengedRoom) - pressedRoom)
                / (challengedRoom - pressedRoom)
                * (challenged - pressed);
        // Even where no opponent is near enough to challenge him every metre counts, or men with a lot of room would pass as hastily as
        // those with an opponent at their heels.
        float near = MathF.Sqrt(challengedRoom);
        share +=
            Math.Clamp((MathF.Sqrt(around.Room) - near) / (DribbleSearch.DRIBBLE_SEARCH_DISTANCE - near), 0f, 1f) * (free - challenged);
        return around.AllAhead ? MathF.Min(share * 1.25f, free) : share;
    }

    /// <summary>A man short of breath dribbles less, unless he moves well enough.</summary>
    private float TiredDribble(float share)
    {
        float threshold = setup.ENERGY_DRIBBLE_THRESHOLD,
            impact = setup.ENERGY_DRIBBLE_IMPACT;
        if (!(man.energy < threshold))
            return share;
        float left = man.energy / threshold;
        if (man.attributes.movement.value < rand.Float())
            left = (1f - left) * rand.Float();
        return share * (impact + left * impact);
    }

    private eDribbleIntent ChooseDribbleIntent(in Surroundings around, float interval)
    {
        Span<float> scores = stackalloc float[TOTAL_DRIBBLE_INTENTS];
        ScoreDribbleIntents(scores, around, interval);
        var best = eDribbleIntent.SLOW;
        float bestScore = 0f;
        for (int i = 0; i < scores.Length; i++)
        {
            if (scores[i] <= bestScore)
                continue;
            bestScore = scores[i];
            best = (eDribbleIntent)i;
        }
        return best;
    }

    private void ScoreDribbleIntents(Span<float> scores, in Surroundings around, float interval)
    {
        int g = team.goalDirection;
        v3d pos = v3d.pitchPos(g, man.getPosition(interval));
        var (opponent, room, sight, _) = around;
        var role = DribblerRole.Of(man.currentTacticalRole);
        float freedom = role.Freedom * FreedomOfPlace();

        float x = pos.vx + cSoccerEngine.pitchHalfLength;
        float side = 0.5f + 0.5f * Math.Clamp((MathF.Abs(pos.vy) - 15f) / 19f, 0f, 1f);
        float byline = Math.Clamp((x - role.BylineFrom) / (87.5f - role.BylineFrom), 0f, 1f);
        float beforeLine = 1f - Math.Clamp((x - 87.5f) / 15.5f, 0f, 1f);
        float away = Blend(0.4f, 1f - byline);
        float cutInside = Math.Clamp((x - 52.833332f) / 36.166668f, 0f, 1f);
        float space = Math.Clamp((room - 2f) / 5f, 0f, 1f);
        float knock = 1f - Math.Clamp((room - 2f) * 0.25f, 0f, 1f);
        float foot =
            man.preferredFoot == Foot.BOTH ? 0.75f
            : (man.preferredFoot == Foot.RIGHT) == (pos.vy > 0f) ? 0.5f
            : 1f;
        float wingers = Inst.attwingers.value switch
        {
            WingersOverlappingRuns => 1.2f,
            WingersEarlyCrosses or WingersWorkIntoBox => 0.8f,
            _ => 1f,
        };
        float comesInside = Inst.attwingers.value == WingersWorkIntoBox ? 1.4f : 1f;
        int width = Inst.width.value;
        float narrow = width == 1 ? 1.2f
            : width == 3 ? 0.8f
            : 1f,
            wide = width == 1 ? 0.8f
            : width == 3 ? 1.2f
            : 1f;

        float edge = 1f,
            onKeeper = 0f,
            onMidfielder = 0f;
        if (opponent is not null)
        {
            if (room < 4f)
            {
                float his = 0.5f * opponent.attributes.tackling.value + 0.5f * opponent.attributes.pace.value;
                edge = cGameutil.GetScoreBetweenLimits(
                    0.5f * man.attributes.dribbling.value + 0.5f * man.attributes.pace.value,
                    0.2f,
                    MathF.Max(0.2f, his)
                );
            }
            float near = Blend(0.6f, 1f - Math.Clamp((room - 3f) / 7f, 0f, 1f));
            if (opponent.currentTacticalPos is TacticalPos.DM or TacticalPos.MC && role.TakesOnMidfielders)
                onMidfielder = near * man.attributes.dribbling.value;
            else if (opponent.currentTacticalPos == TacticalPos.GK)
                onKeeper = near * GoesRoundKeeper();
        }
        float courage = Blend(0.6f, edge),
            free = 1f - 0.6f * (1f - space) + 0.6f * (1f - space) * sight,
            patience = team.patience,
            calm = Inst.tempoid.ByLevel(1.4f, 0.8f);

        scores[(int)eDribbleIntent.ADVANCE] =
            courage * Blend(0.4f, beforeLine) * Blend(0.8f, freedom) * away * free * setup.DRIBBLE_ADVANCE_WEIGHT;
        scores[(int)eDribbleIntent.SLOW] =
            Blend(0.6f, space)
            * Blend(0.6f, 1f - freedom)
            * Blend(0.6f, 1f - byline)
            * Blend(0.8f, patience)
            * calm
            * setup.DRIBBLE_SLOW_WEIGHT;
        scores[(int)eDribbleIntent.HOLD] =
            Blend(0.4f, space) * away * Blend(0.3f, 1f - freedom) * Blend(0.8f, patience) * calm * setup.DRIBBLE_HOLD_WEIGHT;
        scores[(int)eDribbleIntent.BYLINE] = role.Wide
            ? beforeLine * byline * Blend(0.8f, side) * wingers * setup.DRIBBLE_BYLINE_WEIGHT
            : 0f;
        scores[(int)eDribbleIntent.WIDE] = Blend(0.7f, role.Attack) * Blend(0.8f, 1f - side) * wide * setup.DRIBBLE_WIDE_WEIGHT;
        scores[(int)eDribbleIntent.INSIDE] =
            Blend(0.7f, 1f - role.Attack) * Blend(0.5f, freedom) * Blend(0.8f, side) * foot * narrow * setup.DRIBBLE_INSIDE_WEIGHT;
        scores[(int)eDribbleIntent.CUT_INSIDE] =
            cutInside * Blend(0.7f, side) * foot * narrow * comesInside * setup.DRIBBLE_CUT_INSIDE_WEIGHT;
        scores[(int)eDribbleIntent.KNOCK_AND_RUN] =
            Blend(0.2f, sight) * knock * role.Pace * Blend(0.4f, freedom) * courage * setup.DRIBBLE_KNOCK_AND_RUN_WEIGHT;
        scores[(int)eDribbleIntent.AROUND_KEEPER] = Blend(0.8f, byline) * onKeeper * setup.DRIBBLE_AROUND_KEEPER_WEIGHT;
        scores[(int)eDribbleIntent.TAKE_ON] =
            Blend(0.5f, edge) * role.Skill * Blend(0.8f, byline) * onMidfielder * setup.DRIBBLE_TAKE_ON_WEIGHT;

        // On the goal line he cannot go any further forward.
        if (x > 102f)
        {
            scores[..(int)eDribbleIntent.HOLD].Clear();
            scores[(int)eDribbleIntent.BYLINE] = 0f;
            scores[(int)eDribbleIntent.KNOCK_AND_RUN..].Clear();
        }
    }

    /// <summary>The opponents near a dribbler.</summary>
    /// <param name="Room">how far off the nearest is, squared</param>
    /// <param name="Sight">how free the way to the goal is, 0 to 1</param>
    /// <param name="AllAhead">he is in his own half and has nobody behind him</param>
    private readonly record struct Surroundings(cPlayer? Nearest, float Room, float Sight, bool AllAhead);

    private Surroundings LookAround(float interval)
    {
        const float furthest = DribbleSearch.DRIBBLE_SEARCH_DISTANCE * DribbleSearch.DRIBBLE_SEARCH_DISTANCE;
        v3d pos = man.getPosition(interval),
            toGoal = OpponentsGoal - pos;
        v3d from = man.threat > 0.2f ? pos + new v3d(5f * team.goalDirection, 0f) : pos;
        float x = pos.vx * team.goalDirection,
            room = furthest,
            inSight = -1f;
        cPlayer? nearest = null;
        bool allAhead = x < 0f;
        foreach (var opponent in team.otherTeam.teamPos.Values)
        {
            v3d there = opponent.getPosition(interval);
            if (v3d.distSquared(there, pos) >= furthest)
                continue;
            inSight = MathF.Max(inSight, v3d.cosineTo(toGoal, there - pos));
            allAhead &= opponent.IsGoalkeeper || there.vx * team.goalDirection >= x;
            float squared = v3d.distSquared(there, from);
            if (nearest is not null && squared >= room)
                continue;
            nearest = opponent;
            room = squared;
        }
        return new(nearest, room, Math.Clamp(Trig.Acos(inSight) / Trig.SixtyDegrees, 0f, 1f), allAhead);
    }

    private float FreedomOfPlace() =>
        man.currentTacticalPos switch
        {
            TacticalPos.DLR or TacticalPos.DMLR => 0.7f,
            TacticalPos.MC => 0.8f,
            TacticalPos.MLR or TacticalPos.AM or TacticalPos.FC => 0.9f,
            TacticalPos.AMLR or TacticalPos.FLR => 1f,
            _ => 0.5f,
        };

    private float GoesRoundKeeper() =>
        man.currentTacticalPos switch
        {
            TacticalPos.AM or TacticalPos.FLR => 0.9f,
            TacticalPos.AMLR => 0.8f,
            TacticalPos.FC => 1f,
            _ => 0f,
        };

    private static float Blend(float share, float factor) => cGameutil.ApplyWeight(share, factor);
}
