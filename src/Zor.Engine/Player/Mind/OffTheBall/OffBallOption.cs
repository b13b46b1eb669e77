namespace ME;

/// <summary>One thing that a player can do without the ball, and the tests that all such options share.</summary>
public abstract class OffBallOption(cPlayer player) : PlayerPart(player)
{
    /// <summary>The positions of the men who matter to the option that he weighs.</summary>
    protected readonly List<v3d> nearby = [];

    protected cDecisionResult Weigh(eAttackingDecisions option) => man.currentDecisionResult = man.playerDecisions!.results[(int)option];

    /// <summary>Whether he fails to see an option. The better his movement, the less often he does.</summary>
    protected bool MissesOption(float most, float gained) =>
        rand.Float() < most - gained * Math.Clamp(man.attributes.movement.value, 0f, 1f);

    protected void FindOpponentsNearby(cMatchGatheredData data, float radius)
    {
        nearby.Clear();
        foreach (var opponent in team.otherTeam.QuickTeam)
        {
            if (data.Distance(man, opponent) < radius)
                nearby.Add(data.Of(opponent).stateIntervalPos);
        }
    }

    /// <summary>How far forward the opponents' last outfield player stands, along his attack.</summary>
    protected float OpponentsLastLine(cMatchGatheredData data, bool startOfState)
    {
        float line = 0f;
        foreach (var opponent in team.otherTeam.QuickTeam)
        {
            if (opponent.currentTacticalPos == TacticalPos.GK)
                continue;
            ref readonly var places = ref data.Of(opponent);
            float x = (startOfState ? places.stateStartPos : places.stateIntervalPos).vx * team.goalDirection;
            if (line == 0f || x > line)
                line = x;
        }
        return line;
    }

    /// <summary>How much a man nearby stands in the way from one point to another: 0 with nobody about, 1 with a man right on it.</summary>
    protected float Obstruction(v3d from, v3d to)
    {
        v3d way = to - from;
        float nearest = -1f;
        foreach (v3d other in nearby)
            nearest = MathF.Max(nearest, v3d.cosineTo(way, other - from));
        return 1f - Trig.Acos(nearest) / Trig.PI;
    }

    protected static bool IsWithin(v3d point, float x, float y) => MathF.Abs(point.vx) <= x && MathF.Abs(point.vy) <= y;

    /// <summary>Whether a point is no further back than a little ahead of his own back line.</summary>
    protected bool IsAheadOfBackLine(v3d point) =>
        point.vx * team.goalDirection + cSoccerEngine.pitchHalfLength >= team.formationReport.formationEdges.backline + 10f;
}
