using System.Runtime.InteropServices;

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

    /// <summary>The room that a knock has when no opponent is near.</summary>
    private const float OpenKnock = 13f;

    private readonly List<DribbleObstacle> obstacles = [];

    /// <param name="dribbleScore">0 for a man too deep to dribble, else 1</param>
    public DribbleDirection FindBestDribble(out float dribbleScore, eDribbleIntent intent, float interval)
    {
        int g = team.goalDirection;
        v3d pos = v3d.pitchPos(g, man.getPosition(interval));
        v3d straight = v3d.rotateXY(new v3d(1f, 0f), man.DribbleDirectionVariation());
        dribbleScore = pos.vx < -35.5f ? 0f : 1f;
        if (dribbleScore == 0f)
            return new(v3d.pitchPos(g, straight));
        v3d goalWay = v3d.normalize(new v3d(cSoccerEngine.pitchHalfLength, 0f) - pos);
        v3d toGoal = v3d.rotateXY(goalWay, man.DribbleDirectionVariation());
        var directions = DirectionsFor(intent, pos.vy);
        Span<DribbleDirectionOption> options = stackalloc DribbleDirectionOption[directions.Length];
        for (int i = 0; i < options.Length; i++)
            options[i] = new(directions[i], DirectionOf(directions[i], straight, toGoal));

        bool finalThird = pos.vx > FinalThird;
        v3d objective = DribbleObjective(intent, pos, finalThird ? goalWay : new v3d(1f, 0f));
        float clarity = FindObstacles(pos, intent, options[0].direction, objective, interval),
            mostRoom = 0f;
        foreach (ref var option in options)
        {
            ScoreDirection(ref option, intent, pos, objective, finalThird ? 0.4f : 0.2f);
            mostRoom = MathF.Max(mostRoom, option.bestKickOption.score);
        }
        var best = Choose(options, mostRoom);
        float room = best.bestKickOption.score;
        return new(v3d.pitchPos(g, best.direction), best.bestKickOption.distance * 0.65f, room, clarity, room > 0.1f);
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

    /// <summary>The direction in which the dribble should lead: towards its aim, to one side of it, or straight to the byline.</summary>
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

    /// <summary>Lists the opponents near enough to matter, but for those on the ground.</summary>
    /// <param name="first">the direction by which it is judged how fast they come</param>
    /// <returns>How clear of them the objective is, from 0 to 1.</returns>
    private float FindObstacles(v3d pos, eDribbleIntent intent, v3d first, v3d objective, float interval)
    {
        int g = team.goalDirection;
        var (close, average, far) = KnocksFor(intent);
        float nearest = -1f;
        obstacles.Clear();
        foreach (var opponent in team.otherTeam.teamPos.Values)
        {
            v3d there = v3d.pitchPos(g, opponent.getPosition(interval)),
                way = there - pos;
            if (v3d.getLengthXY(way) >= DRIBBLE_SEARCH_DISTANCE || opponent.isOnGround(0f))
                continue;
            v3d vel = v3d.pitchPos(g, opponent.getVelocity(interval));
            float speed = MathF.Max(v3d.length(vel) * ((1f - v3d.angleTo(vel, first) / Trig.PI) * 0.5f + 0.5f), 0.01f);
            obstacles.Add(new(there, vel, way, Then(close), Then(average), Then(far)));
            nearest = MathF.Max(nearest, v3d.cosineTo(objective, way));

            v3d Then(float distance) => v3d.pitchPos(g, opponent.getPosition(interval + distance / speed * 0.8f));
        }
        return Trig.Acos(nearest) / Trig.PI;
    }

    private void ScoreDirection(ref DribbleDirectionOption option, eDribbleIntent intent, v3d pos, v3d objective, float objectiveWeight)
    {
        var (close, average, far) = KnocksFor(intent);
        Span<DribbleKickOption> knocks =
        [
            new(OpenKnock, DribbleKickDistance.CLOSE, close),
            new(OpenKnock, DribbleKickDistance.AVERAGE, average),
            new(OpenKnock, DribbleKickDistance.FAR, far),
        ];
        // In a dribble straight ahead or straight back, the ball may run closer to the touchline.
        float widest = option.directionID is eDribbleDirections.BACKWARDS or eDribbleDirections.FORWARD ? 39f : 37f;
        foreach (ref var knock in knocks)
        {
            knock.destination = pos + option.direction * knock.distance;
            knock.goesOut = MathF.Abs(knock.destination.vx) > 50f || MathF.Abs(knock.destination.vy) > widest;
        }
        bool keepsClose = intent is eDribbleIntent.SLOW or eDribbleIntent.HOLD && obstacles.Count > 0;
        foreach (ref readonly var obstacle in CollectionsMarshal.AsSpan(obstacles))
            obstacle.CompareWith(keepsClose ? knocks[..2] : knocks, pos, option.direction);
        if (keepsClose)
            knocks[2].score = 0f;

        float towardsObjective = 1f - Math.Clamp(v3d.angleTo(objective, option.direction) / (Trig.PI / 2f), 0f, 1f);
        option.score = 100f * (1f - objectiveWeight + objectiveWeight * towardsObjective);
        float across = MathF.Abs(pos.vy);
        if (across > 29f)
        {
            float inside = 1f - Math.Clamp((MathF.Abs(pos.vy + option.direction.vy) - 19.5f) / 19.5f, 0f, 1f);
            option.score *= cGameutil.ApplyWeight(Math.Clamp((across - 29f) / 10f, 0f, 1f) * 0.3f, inside);
        }

        knocks[1].score *=
            knocks[1].score < 4f ? 0.8f
            : knocks[1].score > 7f ? 1.2f
            : 1f;
        knocks[2].score *=
            knocks[2].score < 4f ? 0.7f
            : knocks[2].score > 7f ? 1.4f
            : 1f;
        option.bestKickOption = CalculateBestKickOption(knocks[0], knocks[1], knocks[2]);
    }

    /// <summary>Weighs the directions by their room. One as good as the best so far takes its place at the toss of a coin.</summary>
    private DribbleDirectionOption Choose(Span<DribbleDirectionOption> options, float mostRoom)
    {
        int best = -1;
        for (int i = 0; i < options.Length; i++)
        {
            options[i].score *= options[i].bestKickOption.score / mostRoom * 0.5f + 0.5f;
            if (best < 0 || options[i].score > options[best].score || (options[i].score == options[best].score && rand.Float() <= 0.5f))
                best = i;
        }
        return options[best];
    }
}
