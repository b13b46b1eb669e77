using static ME.cDecisionConstants;
using static ME.cFormationConstants;

namespace ME;

/// <summary>Runs into the penalty area when a cross can come.</summary>
public sealed class BoxRuns(cPlayer player) : OffBallOption(player)
{
    /// <summary>
    /// With the ball this far up, a man who is to arrive in the area goes there without waiting for a cross, in metres from the own goal
    /// line.
    /// </summary>
    private const float ArrivesFrom = 70f;

    private static bool RoleRunsIntoBox(cPlayer player) =>
        player.currentTacticalRole
            is PlayerRoles.WING_BACK
                or PlayerRoles.DEEP_LYING_PLAYMAKER
                or PlayerRoles.BOX_TO_BOX
                or PlayerRoles.GENERAL_MID
                or PlayerRoles.PLAYMAKER
                or PlayerRoles.WIDE_MID
                or PlayerRoles.WINGER
                or PlayerRoles.SUPPORT_STRIKER
                or (>= PlayerRoles.TARGET_MAN and <= PlayerRoles.GENERAL_FORWARD);

    public void GetRunIntoBoxScore()
    {
        var result = Weigh(eAttackingDecisions.RUN_INTO_BOX);
        result.SetAsConsidered();
        string? reason = WhyNotIntoBox();
        if (reason is null)
            result.CompleteRun(SCORE_MAX_ATT_INTO_BOX, 0f, PlaceInBox());
        else
            result.Reject(reason);
    }

    private string? WhyNotIntoBox()
    {
        int direction = team.goalDirection;
        if (!man.CurrentlyIsOneOfTheseTacticalPos(POS_MC_MLR_AM_AMLR_FC_FLR))
            return REASON_BOX_RUN_FORWARDS_ONLY;
        if (!RoleRunsIntoBox(man))
            return REASON_BOX_RUN_DEEP_ROLE;
        if (!(man.startPosition.vx * direction < OnsideLine() + 1f))
            return REASON_BOX_RUN_PLAYER_OFFSIDE;
        v3d ball = match.ball.stateEndPosition;
        float ballAhead = ball.vx * direction + cSoccerEngine.pitchHalfLength;
        bool midfielder = man.CurrentlyIsOneOfTheseTacticalPos(POS_MC_MLR);
        bool arrives = ballAhead > ArrivesFrom && (midfielder || man.currentTacticalRole == PlayerRoles.SUPPORT_STRIKER);
        bool crossComes = MathF.Abs(ball.vy) > 10.15f && ballAhead > (Inst.CrossesEarly ? 62f : 72f);
        if (!arrives && !crossComes)
            return REASON_BOX_RUN_BALL_NOT_WIDE;
        return midfielder ? WhyRowStaysOut() : null;
    }

    /// <summary>How far up the ball or the opponents' last man is, whichever is further.</summary>
    private float OnsideLine()
    {
        float line = match.ball.stateEndPosition.vx * team.goalDirection;
        foreach (var opponent in team.otherTeam.QuickTeam)
        {
            if (opponent.currentTacticalPos != TacticalPos.GK)
                line = MathF.Max(line, opponent.startPosition.vx * team.goalDirection);
        }
        return line;
    }

    /// <summary>
    /// How many midfielders may run into the area: half of them and one more. Of an odd number it is the larger half, if a man holds behind
    /// them.
    /// </summary>
    private int MidfieldersInBox()
    {
        int midfielders = team.formationCounts.midfielders;
        int usual = (team.formationCounts.totalDMC < 1 ? midfielders / 2 : (midfielders + 1) / 2) + 1;
        return Inst.mentality.value switch
        {
            MentalityVeryDef => 1,
            MentalityDef => Math.Min(usual, 2),
            MentalityAtt => usual + 1,
            MentalityVeryAtt => midfielders,
            _ => usual,
        };
    }

    private string? WhyRowStaysOut()
    {
        int allowed = MidfieldersInBox();
        int ahead = 0;
        foreach (var mate in team.QuickTeam)
        {
            if (
                mate == man
                || !mate.CurrentlyIsOneOfTheseTacticalPos(POS_MC_MLR)
                || !RoleRunsIntoBox(mate)
                || !(mate.stateEndPosition.vx * team.goalDirection > man.stateEndPosition.vx * team.goalDirection)
            )
                continue;
            if (++ahead == allowed)
                return REASON_BOX_RUN_MAX_PLAYERS_REACHED;
        }
        return null;
    }

    /// <summary>
    /// Where he runs to: the nearest part of the area, varied by his own random values. From inside he only moves along the goal.
    /// </summary>
    private v3d PlaceInBox()
    {
        int direction = team.goalDirection;
        var box = cPitch.PENALTY_AREA_RUN_BOUNDS;
        v2d end = new(man.stateEndPosition.vx * direction + cSoccerEngine.pitchHalfLength, man.stateEndPosition.vy * direction);
        v2d near = new(Math.Clamp(end.x, box.min.x, box.max.x), Math.Clamp(end.y, box.min.y, box.max.y));
        v3d edge = new((near.x - cSoccerEngine.pitchHalfLength) * direction, near.y * direction);
        float depth = 11f - 11f * Math.Clamp(man.formationNoiseValues[10], 0f, 1f),
            radius;
        v3d target;
        if (near != end)
        {
            target = edge + new v3d(depth * direction, v3d.normalize(v3d.flattenZ(man.stateEndPosition) - edge).vy * direction);
            radius = 8f;
        }
        else
        {
            target = new v3d((35.5f + depth) * direction, edge.vy);
            radius = 3f;
        }
        v2d varied = man.RandomPointInCircle(radius, 0.1f, 8, 9);
        float depthInBox = Math.Clamp((target.vx + varied.x) * direction, 34.5f, 45.5f);
        // He goes no further than the opponents' last man or the ball, so as not to be offside.
        return new v3d(MathF.Min(depthInBox, OnsideLine()) * direction, target.vy + varied.y);
    }
}
