namespace ME;

/// <summary>Which way a dribble goes: a fan of directions, three knocks along each, and what the opponents make of them.</summary>
public sealed class DribbleSearch(cPlayer player) : PlayerPart(player)
{
    /// <summary>Opponents further away do not matter to a dribbler.</summary>
    public const float DRIBBLE_SEARCH_DISTANCE = 13f;

    private const float DRIBBLE_FORWARD_DIAGONAL_SHALLOW_ANGLE = 0.4712389f;
    private const float DRIBBLE_FORWARD_DIAGONAL_STEEP_ANGLE = 0.9424779f;
    private const float DRIBBLE_PERPENDICULAR_ANGLE = 1.4137167f;
    private const float DRIBBLE_BACKWARD_DIAGONAL_ANGLE = 1.8849558f;

    /// <summary>The room that a knock has with nobody about.</summary>
    private const float OpenKnock = 13f;

    /// <param name="dribbleScore">0 for a man too deep to dribble, else 1</param>
    public DribbleDirection FindBestDribble(out float dribbleScore, eDribbleIntent intent, float interval)
    {
        int g = team.goalDirection;
        v3d pitchPos = man.getPosition(interval),
            pos = v3d.pitchPos(g, pitchPos);
        v3d straight = v3d.rotateXY(new v3d(1f, 0f), man.DribbleDirectionVariation());
        var result = new DribbleDirection(man);
        if (pos.vx < -35.5f)
        {
            dribbleScore = 0f;
            result.direction = v3d.pitchPos(g, straight);
            return result;
        }
        dribbleScore = 1f;
        result.position = pitchPos;
        v3d goalWay = v3d.normalize(new v3d(cSoccerEngine.pitchHalfLength, 0f) - pos);
        v3d toGoal = v3d.rotateXY(goalWay, man.DribbleDirectionVariation());
        foreach (var direction in DirectionsFor(intent, pos.vy))
            result.options.Add(new(direction, DirectionOf(direction, straight, toGoal)) { parent = result });

        bool finalThird = pos.vx > FinalThird;
        v3d objective = DribbleObjective(intent, pos, finalThird ? goalWay : new v3d(1f, 0f));
        FindObstacles(result, new DribblerInfo(man, intent, g, interval), objective, interval);
        for (int i = 0; i < result.options.Count; i++)
            ScoreDirection(result, i, intent, pos, objective, finalThird ? 0.4f : 0.2f);
        Settle(result, g);
        return result;
    }

    /// <summary>The knock with most room; of equal ones the longer.</summary>
    public static DribbleKickOption CalculateBestKickOption(
        DribbleKickOption closeOption,
        DribbleKickOption averageOption,
        DribbleKickOption farOption
    )
    {
        var shorter = closeOption.score > averageOption.score ? closeOption : averageOption;
        return shorter.score > farOption.score ? shorter : farOption;
    }

    /// <summary>Where a first touch is best played: into the widest gap between the opponents near him.</summary>
    public v3d findBestControl(float interval)
    {
        int g = team.goalDirection;
        v3d pitchPos = man.getPosition(interval),
            pos = v3d.pitchPos(g, pitchPos);
        float radius = cSoccerEngine.pitchHalfLength - pos.vx < 18f ? 5f : 11f;
        var near = team.otherTeam.GetPlayersInCircle(pitchPos, radius, interval);
        if (near.Count == 0)
            return v3d.pitchPos(g, v3d.normalize(new v3d(cSoccerEngine.pitchHalfLength, 0f) - pos));

        var angles = new float[near.Count];
        for (int i = 0; i < near.Count; i++)
        {
            v3d way = pos - v3d.pitchPos(g, near[i].getPosition(interval));
            angles[i] = Trig.Atan2(way.vy, way.vx) + Trig.PI;
        }
        angles.StableSort(static (a, b) => a.CompareTo(b));
        float start = 0f,
            widest = angles[0];
        for (int i = 0; i < angles.Length; i++)
        {
            float gap = (i + 1 < angles.Length ? angles[i + 1] : angles[0] + Trig.TwoPI) - angles[i];
            if (gap <= widest)
                continue;
            widest = gap;
            start = angles[i];
        }
        float middle = start + widest / 2f;
        return v3d.pitchPos(g, new v3d(Trig.Cos(middle), Trig.Sin(middle)));
    }

    private static ReadOnlySpan<eDribbleDirections> DirectionsFor(eDribbleIntent intent, float y) =>
        intent switch
        {
            eDribbleIntent.HOLD =>
            [
                eDribbleDirections.FORWARD_STEEP_RIGHT,
                eDribbleDirections.RIGHT,
                eDribbleDirections.BACKWARD_RIGHT,
                eDribbleDirections.BACKWARDS,
                eDribbleDirections.BACKWARD_LEFT,
                eDribbleDirections.LEFT,
                eDribbleDirections.FORWARD_STEEP_LEFT,
            ],
            eDribbleIntent.BYLINE =>
            [
                eDribbleDirections.FORWARD_STEEP_LEFT,
                eDribbleDirections.FORWARD_SHALLOW_LEFT,
                eDribbleDirections.FORWARD,
                eDribbleDirections.FORWARD_SHALLOW_RIGHT,
                eDribbleDirections.FORWARD_STEEP_RIGHT,
            ],
            eDribbleIntent.WIDE when y >= 0f =>
            [
                eDribbleDirections.FORWARD_SHALLOW_RIGHT,
                eDribbleDirections.FORWARD_STEEP_RIGHT,
                eDribbleDirections.RIGHT,
                eDribbleDirections.BACKWARD_RIGHT,
            ],
            eDribbleIntent.WIDE =>
            [
                eDribbleDirections.FORWARD_SHALLOW_LEFT,
                eDribbleDirections.FORWARD_STEEP_LEFT,
                eDribbleDirections.LEFT,
                eDribbleDirections.BACKWARD_LEFT,
            ],
            eDribbleIntent.INSIDE or eDribbleIntent.CUT_INSIDE when y > 0f =>
            [
                eDribbleDirections.FORWARD_SHALLOW_LEFT,
                eDribbleDirections.FORWARD_STEEP_LEFT,
                eDribbleDirections.LEFT,
                eDribbleDirections.BACKWARD_LEFT,
                eDribbleDirections.TO_GOAL,
            ],
            eDribbleIntent.INSIDE or eDribbleIntent.CUT_INSIDE =>
            [
                eDribbleDirections.FORWARD_SHALLOW_RIGHT,
                eDribbleDirections.FORWARD_STEEP_RIGHT,
                eDribbleDirections.RIGHT,
                eDribbleDirections.BACKWARD_RIGHT,
                eDribbleDirections.TO_GOAL,
            ],
            eDribbleIntent.AROUND_KEEPER =>
            [
                eDribbleDirections.LEFT,
                eDribbleDirections.FORWARD_STEEP_LEFT,
                eDribbleDirections.FORWARD_SHALLOW_LEFT,
                eDribbleDirections.FORWARD_SHALLOW_RIGHT,
                eDribbleDirections.FORWARD_STEEP_RIGHT,
                eDribbleDirections.RIGHT,
            ],
            _ =>
            [
                eDribbleDirections.FORWARD_STEEP_LEFT,
                eDribbleDirections.FORWARD_SHALLOW_LEFT,
                eDribbleDirections.FORWARD,
                eDribbleDirections.FORWARD_SHALLOW_RIGHT,
                eDribbleDirections.FORWARD_STEEP_RIGHT,
                eDribbleDirections.TO_GOAL,
            ],
        };

    private static v3d DirectionOf(eDribbleDirections direction, v3d straight, v3d toGoal) =>
        direction switch
        {
            eDribbleDirections.FORWARD => straight,
            eDribbleDirections.TO_GOAL => toGoal,
            _ => v3d.rotateXY(
                straight,
                direction switch
                {
                    eDribbleDirections.LEFT => -DRIBBLE_PERPENDICULAR_ANGLE,
                    eDribbleDirections.RIGHT => DRIBBLE_PERPENDICULAR_ANGLE,
                    eDribbleDirections.FORWARD_SHALLOW_LEFT => -DRIBBLE_FORWARD_DIAGONAL_SHALLOW_ANGLE,
                    eDribbleDirections.FORWARD_SHALLOW_RIGHT => DRIBBLE_FORWARD_DIAGONAL_SHALLOW_ANGLE,
                    eDribbleDirections.FORWARD_STEEP_LEFT => -DRIBBLE_FORWARD_DIAGONAL_STEEP_ANGLE,
                    eDribbleDirections.FORWARD_STEEP_RIGHT => DRIBBLE_FORWARD_DIAGONAL_STEEP_ANGLE,
                    eDribbleDirections.BACKWARD_LEFT => -DRIBBLE_BACKWARD_DIAGONAL_ANGLE,
                    eDribbleDirections.BACKWARD_RIGHT => DRIBBLE_BACKWARD_DIAGONAL_ANGLE,
                    _ => Trig.PI,
                }
            ),
        };

    /// <summary>How far the ball is knocked at a touch: close by, further and furthest.</summary>
    private static (float close, float average, float far) KnocksFor(eDribbleIntent intent) =>
        intent switch
        {
            eDribbleIntent.ADVANCE or eDribbleIntent.BYLINE => (2f, 3.5f, 5f),
            eDribbleIntent.SLOW or eDribbleIntent.HOLD => (1f, 1.5f, 2f),
            eDribbleIntent.KNOCK_AND_RUN => (3.5f, 5.5f, 7f),
            eDribbleIntent.AROUND_KEEPER => (2f, 3f, 4f),
            _ => (1f, 2f, 3f),
        };

    /// <summary>Where the dribble should lead, seen from an aim of the byline or the goal.</summary>
    private static v3d DribbleObjective(eDribbleIntent intent, v3d pos, v3d aim)
    {
        const float eighth = Trig.PI / 4f;
        float outwards = pos.vy > 0f ? eighth : -eighth;
        return intent switch
        {
            eDribbleIntent.BYLINE => new v3d(1f, 0f),
            eDribbleIntent.WIDE => v3d.rotateXY(aim, outwards),
            eDribbleIntent.INSIDE => v3d.rotateXY(aim, -outwards),
            _ => aim,
        };
    }

    /// <summary>Opponents near enough to matter, but for those on the ground.</summary>
    private void FindObstacles(DribbleDirection search, DribblerInfo dribbler, v3d objective, float interval)
    {
        foreach (var opponent in team.otherTeam.teamPos.Values)
        {
            if (opponent.isOnGround(0f) || v3d.distXY(opponent.getPosition(interval), search.position) >= DRIBBLE_SEARCH_DISTANCE)
                continue;
            var obstacle = new DribbleObstacle(opponent, search.options.Count);
            obstacle.CompareWithDribbler(dribbler, team.goalDirection, interval);
            obstacle.CompareWithObjective(objective);
            search.obstacles.Add(obstacle);
            search.objectiveClarity = MathF.Min(search.objectiveClarity, obstacle.objectiveAngleDifference);
        }
    }

    private static void ScoreDirection(
        DribbleDirection search,
        int index,
        eDribbleIntent intent,
        v3d pos,
        v3d objective,
        float objectiveWeight
    )
    {
        var option = search.options[index];
        var (closeDistance, averageDistance, farDistance) = KnocksFor(intent);
        var close = Knock(option, DribbleKickDistance.CLOSE, closeDistance, pos);
        var average = Knock(option, DribbleKickDistance.AVERAGE, averageDistance, pos);
        var far = Knock(option, DribbleKickDistance.FAR, farDistance, pos);
        foreach (var obstacle in search.obstacles)
        {
            obstacle.CompareAngleToOption(option);
            obstacle.CalculateKickResult(close, index);
            close.AssessKickRisk([]);
            obstacle.CalculateKickResult(average, index);
            average.AssessKickRisk([close]);
            if (intent is eDribbleIntent.SLOW or eDribbleIntent.HOLD)
            {
                far.score = 0f;
                continue;
            }
            obstacle.CalculateKickResult(far, index);
            far.AssessKickRisk([close, average]);
        }

        option.score = 100f;
        option.objectiveScore = 1f - Math.Clamp(v3d.angleTo(objective, option.direction) / (Trig.PI / 2f), 0f, 1f);
        option.objectiveWeight = objectiveWeight;
        option.score *= 1f - objectiveWeight + objectiveWeight * option.objectiveScore;
        float across = MathF.Abs(pos.vy);
        if (across > 29f)
        {
            option.horizontalScore = 1f - Math.Clamp((MathF.Abs(pos.vy + option.direction.vy) - 19.5f) / 19.5f, 0f, 1f);
            option.horizontalWeight = Math.Clamp((across - 29f) / 10f, 0f, 1f) * 0.3f;
            option.score *= cGameutil.ApplyWeight(option.horizontalWeight, option.horizontalScore);
        }

        average.score *=
            average.score < 4f ? 0.8f
            : average.score > 7f ? 1.2f
            : 1f;
        far.score *=
            far.score < 4f ? 0.7f
            : far.score > 7f ? 1.4f
            : 1f;
        var best = option.bestKickOption = CalculateBestKickOption(close, average, far);
        option.distance = best.distance * 0.65f;
        if (search.bestKickOption is null || best.score > search.bestKickOption.score)
            search.bestKickOption = best;
    }

    private static DribbleKickOption Knock(DribbleDirectionOption option, DribbleKickDistance kind, float distance, v3d pos)
    {
        var knock = new DribbleKickOption(OpenKnock, option, kind) { distance = distance, destination = pos + option.direction * distance };
        option.kickOptions.Add(knock);
        return knock;
    }

    /// <summary>Chooses the direction. One as good as the best so far takes its place at the toss of a coin.</summary>
    private void Settle(DribbleDirection search, int goalDirection)
    {
        DribbleDirectionOption? best = null;
        foreach (var option in search.options)
        {
            option.score *= option.bestKickOption!.score / search.bestKickOption!.score * 0.5f + 0.5f;
            if (best is null || option.score > best.score || (option.score == best.score && rand.Float() <= 0.5f))
                best = option;
        }
        best!.chosen = true;
        search.direction = v3d.pitchPos(goalDirection, best.direction);
        search.distance = best.distance;
        search.score = best.score;
        search.kickScore = best.bestKickOption!.score;
        search.valid = search.kickScore > 0.1f;
    }
}
