using static ME.cDecisionConstants;
using static ME.cFormationConstants;

namespace ME;

/// <summary>Runs towards the opponents' goal.</summary>
public sealed class ForwardRuns(cPlayer player) : OffBallOption(player)
{
    /// <summary>How near a defender has to be for a run that leaves him behind.</summary>
    private const float MarkerRange = 5f;

    public void GetPeelAwayScore(float interval)
    {
        var result = Weigh(eAttackingDecisions.FORWARD_RUN_PEEL_AWAY);
        if (man.CurrentlyIsOneOfTheseTacticalPos(POS_AM_AMLR_FC_FLR) && PeelAway(result, interval) is { } reason)
            result.Reject(reason);
    }

    public void GetBetweenLinesScore(float interval)
    {
        var result = Weigh(eAttackingDecisions.FORWARD_RUN_BETWEEN_LINES);
        if (man.CurrentlyIsOneOfTheseTacticalPos(POS_AM_AMLR_FC_FLR) && RunBetweenLines(result, interval) is { } reason)
            result.Reject(reason);
    }

    public void GetMidfieldRunScore(float interval)
    {
        var result = Weigh(eAttackingDecisions.FORWARD_RUN_MIDFIELD);
        if (man.CurrentlyIsOneOfTheseTacticalPos(POS_MC_MLR_AM_AMLR) && RunFromMidfield(result, interval) is { } reason)
            result.Reject(reason);
    }

    /// <summary>
    /// Runs away from the nearest defender, to the side. Like the other runs it returns the reason against it, or null when he can make it.
    /// </summary>
    private string? PeelAway(cDecisionResult result, float interval)
    {
        if (man.energy < FORWARD_RUNS_MINIMUM_ENERGY)
            return REASON_NOT_ENOUGH_ENERGY;
        if (MissesOption(0.3f, 0.3f))
            return REASON_MOVEMENT_ATTRIBUTE_REJECTED;
        var data = match.GatherMatchData(match.time + interval);
        result.SetAsConsidered();
        if (rand.Float() < 0.3f)
            return REASON_FAILED_DICE_ROLL;
        int direction = team.goalDirection;
        var self = data.Of(man);
        if (self.stateStartPos.vx * direction > OpponentsLastLine(data, true) - 2f)
            return REASON_FORWARD_RUN_CLOSE_TO_OFFSIDE;
        FindOpponentsNearby(data, 25f);
        if (FindMarker(data) is not { } marker)
            return REASON_FORWARD_RUN_OUT_OF_RANGE;
        float side = self.stateIntervalPos.vy * direction > 0f ? 1f : -1f;
        bool wider = self.stateIntervalPos.vy * direction * side > data.Of(marker).stateStartPos.vy * direction * side;
        if (wider && !Inst.AttacksWings && rand.Float() > (man.CurrentlyIsOneOfTheseTacticalPos(POS_AMLR_FLR) ? 0.2f : 0.5f))
            side = -side;

        var choice = new RunChoice();
        v3d from = data.Of(marker).stateIntervalPos;
        for (int i = 1; i < PlayerTables.peelRunOffsets.Length; i++)
        {
            v3d offset = PlayerTables.peelRunOffsets[i],
                point = from + new v3d(offset.vx * direction, offset.vy * side);
            if (IsWithin(point, 47.5f, cSoccerEngine.pitchHalfWidth))
                choice.Consider(point, Obstruction(self.stateStartPos, point));
        }
        return Finish(result, choice, SCORE_MAX_ATT_PEEL_AWAY, 1.5f);
    }

    /// <summary>Runs past the nearest defender, into the room behind.</summary>
    private string? RunBetweenLines(cDecisionResult result, float interval)
    {
        if (rand.Float() < 0.3f)
            return REASON_FAILED_DICE_ROLL;
        if (man.energy < FORWARD_RUNS_MINIMUM_ENERGY)
            return REASON_NOT_ENOUGH_ENERGY;
        if (MissesOption(0.3f, 0.3f))
            return REASON_MOVEMENT_ATTRIBUTE_REJECTED;
        var data = match.GatherMatchData(match.time + interval);
        result.SetAsConsidered();
        int direction = team.goalDirection;
        var self = data.Of(man);
        if (OpponentsLastLine(data, false) < self.stateIntervalPos.vx * direction + 3f)
            return REASON_FORWARD_RUN_CLOSE_TO_OFFSIDE;
        FindOpponentsNearby(data, 25f);
        if (FindMarker(data) is null)
            return REASON_FORWARD_RUN_OUT_OF_RANGE;
        float side = self.stateStartPos.vy * direction > 0f ? 1f : -1f;
        // In a side that attacks down the wings he runs into the room behind the full-backs.
        if (!Inst.AttacksWings && rand.Float() < 0.5f)
            side = -side;

        // Here he looks for a way clear of the ball, not of the men about him.
        var choice = new RunChoice();
        v3d from = v3d.flattenZ(self.stateIntervalPos),
            ball = data.ballIntervalPos;
        for (int i = 1; i < PlayerTables.forwardRunOffsets.Length; i++)
        {
            v3d offset = PlayerTables.forwardRunOffsets[i],
                point = from + new v3d(offset.vx * direction, offset.vy * side);
            if (IsWithin(point, cSoccerEngine.pitchHalfLength, cSoccerEngine.pitchHalfWidth))
                choice.Consider(point, nearby.Count > 0 ? v3d.CompareDirection(self.stateStartPos, point, ball) : 0f);
        }
        return Finish(result, choice, SCORE_MAX_ATT_BETWEEN_LINES, 2f);
    }

    /// <summary>Runs forwards or backwards out of the midfield row, as long as the row holds together.</summary>
    private string? RunFromMidfield(cDecisionResult result, float interval)
    {
        result.SetAsConsidered();
        int direction = team.goalDirection;
        if (!(man.startPosition.vx * direction + cSoccerEngine.pitchHalfLength > 26.5f))
            return REASON_MIDFIELD_TOO_SPREAD;
        if (v3d.dist(man.startPosition, man.formationPitchPos) >= 5f)
            return REASON_MIDFIELD_RUN_OUT_OF_POSITION;
        const float mostSpread = 6f;
        (float mean, float spread) = MeasureRow();
        if (spread >= mostSpread)
            return REASON_MIDFIELD_RUN_OUT_OF_POSITION;
        (float runChance, float backChance) = man.currentTacticalRole switch
        {
            PlayerRoles.BALL_WINNING_MID => (0.6f, 0.9f),
            PlayerRoles.DEEP_LYING_PLAYMAKER => (0.3f, 0.8f),
            PlayerRoles.BOX_TO_BOX => (0.7f, 0.5f),
            PlayerRoles.GENERAL_MID => (0.4f, 0.7f),
            PlayerRoles.PLAYMAKER => (0.3f, 0.6f),
            PlayerRoles.WIDE_MID => (0.5f, 0.6f),
            PlayerRoles.WINGER => (0.7f, 0.5f),
            _ => (0.4f, 0.5f),
        };
        if (!(rand.Float() < (1f - spread / mostSpread) * runChance))
            return REASON_MIDFIELD_RUN_CHANCE_FAILED;
        var data = match.GatherMatchData(match.time + interval);
        float ballAhead = cGameutil.GetScoreBetweenLimits(
            data.ballStartPos.vx * direction,
            mean - cSoccerEngine.pitchThirdLength,
            mean,
            mean + 1f
        );
        bool back = rand.Float() < (1f - (ballAhead + 1f) * 0.5f) * backChance;
        v3d[] offsets = back ? PlayerTables.midfieldBackwardRunOffsets : PlayerTables.midfieldForwardRunOffsets;
        FindOpponentsNearby(data, 20f);
        float lastLine = OpponentsLastLine(data, false);

        var choice = new RunChoice();
        var self = data.Of(man);
        for (int i = 1; i < offsets.Length; i++)
        {
            v3d point = self.stateIntervalPos + new v3d(offsets[i].vx * direction, offsets[i].vy);
            if (
                IsWithin(point, cSoccerEngine.pitchHalfLength, cSoccerEngine.pitchHalfWidth)
                && point.vx * direction <= lastLine - 1f
                && IsAheadOfBackLine(point)
            )
                choice.Consider(point, Obstruction(self.stateStartPos, point));
        }
        return Finish(result, choice, SCORE_MAX_ATT_MIDFIELD_RUN, 1.5f);
    }

    private string? Finish(cDecisionResult result, in RunChoice choice, float score, float shortest)
    {
        if (choice.target is not { } target)
            return REASON_NO_BETTER_OPTION_THAN_DEFAULT;
        result.CompleteRun(score, shortest + 1.5f * rand.Float(), target);
        return null;
    }

    /// <summary>The nearest defender of the last line, if he is near enough to be left behind.</summary>
    private cPlayer? FindMarker(cMatchGatheredData data)
    {
        cPlayer? marker = null;
        float nearest = 0f;
        foreach (var opponent in team.otherTeam.QuickTeam)
        {
            if (!opponent.CurrentlyIsOneOfTheseTacticalPos(POS_DC_DLR))
                continue;
            float distance = data.Distance(man, opponent);
            if (nearest != 0f && distance >= nearest)
                continue;
            nearest = distance;
            marker = opponent;
        }
        return nearest is > 0f and < MarkerRange ? marker : null;
    }

    /// <summary>Where the men of his row stand along the attack, and how far they are apart.</summary>
    private (float mean, float spread) MeasureRow()
    {
        var row = man.currentTacticalPos switch
        {
            TacticalPos.DM or TacticalPos.DMLR => POS_DM_DMLR,
            TacticalPos.AM or TacticalPos.AMLR => POS_AM_AMLR,
            _ => POS_MC_MLR,
        };
        float first = float.NegativeInfinity,
            last = float.PositiveInfinity,
            sum = 0f;
        int count = 0;
        foreach (var mate in team.QuickTeam)
        {
            if (!mate.CurrentlyIsOneOfTheseTacticalPos(row))
                continue;
            float x = mate.startPosition.vx * team.goalDirection;
            first = MathF.Max(first, x);
            last = MathF.Min(last, x);
            sum += x;
            count++;
        }
        return (sum / count, first - last);
    }

    /// <summary>The least obstructed of some places to run to. The first place is where he is going anyway, so it never wins.</summary>
    private struct RunChoice()
    {
        private float least = 1f;

        public v3d? target { get; private set; }

        public void Consider(v3d point, float obstruction)
        {
            if (obstruction >= least)
                return;
            least = obstruction;
            target = point;
        }
    }
}
