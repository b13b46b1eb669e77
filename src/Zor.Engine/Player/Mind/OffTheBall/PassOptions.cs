using static ME.cDecisionConstants;
using static ME.cFormationConstants;

namespace ME;

/// <summary>Moves with which he offers himself for a pass.</summary>
public sealed class PassOptions(cPlayer player) : OffBallOption(player)
{
    private const float PassOptionMaxDistance = 30f;
    private const float PassOptionScoreStart = 18f;

    /// <summary>Other players nearer than this make it hard to pass to him, in metres.</summary>
    private const float CrowdRadius = 10f;

    /// <summary>Scores a few steps out of a marker's shadow.</summary>
    public void GetShowForPassScore(float interval)
    {
        if (CanOfferPass(eAttackingDecisions.SHOW_FOR_PASS, interval) is not { } data)
            return;
        var result = man.currentDecisionResult!;
        var carrier = match.playerWithBall!;
        result.SetAsConsidered();
        FindOpponentsNearby(data, CrowdRadius);
        float nearest = 0f;
        foreach (var opponent in team.otherTeam.QuickTeam)
            KeepNearest(data.Distance(man, opponent), ref nearest);
        foreach (var mate in team.QuickTeam)
        {
            if (mate == man || mate == carrier)
                continue;
            float distance = data.Distance(man, mate);
            KeepNearest(distance, ref nearest);
            if (distance < CrowdRadius)
                nearby.Add(data.Of(mate).stateIntervalPos);
        }
        if (nearest is not (> 0f and < 5f))
            return;
        float lastLine = OpponentsLastLine(data, true),
            turn = rand.Float() * (Trig.PI / 4f);
        float cos = Trig.Cos(turn),
            sin = Trig.Sin(turn);

        int direction = team.goalDirection;
        v3d from = data.Of(man).stateIntervalPos,
            ball = data.Of(carrier).stateIntervalPos;
        bool staysAhead = man.CurrentlyIsOneOfTheseTacticalPos(POS_AM_AMLR_FC_FLR) && ball.vx * direction < 30.5f;
        int best = 0;
        float least = 1f;
        for (int i = 1; i < PlayerTables.showForBallOffsets.Length; i++)
        {
            v3d point = from + v3d.rotateXY(AlongAttack(PlayerTables.showForBallOffsets[i]), cos, sin);
            if (!IsOpenToPass(point, ball, lastLine) || (staysAhead && point.vx * direction < ball.vx * direction + 2f))
                continue;
            float obstruction = Obstruction(ball, point);
            if (obstruction >= least)
                continue;
            least = obstruction;
            best = i;
        }
        float score = SCORE_MAX_ATT_SHOW_FOR_PASS * (1f - MathF.Min(data.Distance(man, carrier) / PassOptionScoreStart / 12f, 1f));
        CompleteStep(result, best, score, from);
    }

    /// <summary>Scores a few steps to where most room is.</summary>
    public void GetLookForSpaceScore(float interval)
    {
        if (CanOfferPass(eAttackingDecisions.LOOK_FOR_SPACE, interval) is not { } data)
            return;
        var result = man.currentDecisionResult!;
        result.SetAsConsidered();
        if (RoomAt(data.Of(man).stateStartPos, true) >= 2f)
        {
            result.Reject(REASON_SPACE_RUN_ALREADY_IN_SPACE);
            return;
        }
        float lastLine = OpponentsLastLine(data, true),
            turn = rand.Float() * (Trig.PI / 4f);
        float cos = Trig.Cos(turn),
            sin = Trig.Sin(turn);
        var carrier = match.playerWithBall!;
        v3d from = data.Of(man).stateIntervalPos,
            ball = data.Of(carrier).stateIntervalPos;
        int best = 0;
        float most = 1f;
        for (int i = 1; i < PlayerTables.showForBallOffsets.Length; i++)
        {
            v3d point = from + v3d.rotateXY(AlongAttack(PlayerTables.showForBallOffsets[i]), cos, sin);
            if (!IsOpenToPass(point, ball, lastLine))
                continue;
            float room = RoomAt(point, false);
            if (room <= most)
                continue;
            most = room;
            best = i;
        }
        float score = SCORE_MAX_ATT_LOOK_FOR_SPACE * Math.Clamp((data.Distance(man, carrier) - PassOptionScoreStart) / 12f, 0f, 1f);
        CompleteStep(result, best, score, from);
    }

    public void GetSupportScore(float interval)
    {
        if (man.currentTacticalPos is TacticalPos.GK or TacticalPos.FC or TacticalPos.FLR)
            return;
        var result = Weigh(eAttackingDecisions.SUPPORT_PLAYER_ON_BALL);
        if (Support(result, interval) is { } reason)
            result.Reject(reason);
    }

    /// <summary>Comes to the man on the ball when nobody is near that man. Returns the reason against it, or null when he does.</summary>
    private string? Support(cDecisionResult result, float interval)
    {
        if (MissesOption(0.35f, 0.35f))
            return REASON_MOVEMENT_ATTRIBUTE_REJECTED;
        var data = match.GatherMatchData(match.time + interval);
        if (!match.currentlyPlayerWithBall)
            return REASON_PASS_OPTION_FREE_BALL;
        const float closeEnough = 18f,
            midfieldRange = 35f,
            generalRange = 25f;
        var mates = data.GetTeamData(team);
        if (mates.closestTeammateAtInterval <= closeEnough)
            return REASON_SUPPORT_ALREADY_CLOSE_PLAYERS;
        if (mates.closestTeammateAtInterval >= midfieldRange)
            return REASON_SUPPORT_TEAMMATES_TOO_FAR;
        var supporter =
            mates.closestMidfielderDistanceToPoB < midfieldRange ? mates.closestMidfielderToPoB
            : mates.closestTeammateAtInterval < generalRange ? mates.closestPlayerToPoB
            : null;
        if (supporter != man)
            return REASON_SUPPORT_PLAYER_NOT_CLOSEST;
        result.SetAsConsidered();
        FindOpponentsNearby(data, CrowdRadius);

        var carrier = match.playerWithBall!;
        v3d from = data.Of(man).stateIntervalPos,
            ball = data.Of(carrier).stateIntervalPos;
        v3d middle = v3d.distanceFrom(from, data.Distance(man, carrier) * 0.5f, ball),
            target = middle;
        float least = 1f;
        foreach (v3d offset in PlayerTables.supportPlayerOffsets)
        {
            v3d point = middle + AlongAttack(offset);
            if (!IsWithin(point, cSoccerEngine.pitchHalfLength, cSoccerEngine.pitchHalfWidth) || !IsAheadOfBackLine(point))
                continue;
            float obstruction = Obstruction(ball, point);
            if (obstruction >= least)
                continue;
            least = obstruction;
            target = point;
        }
        result.CompleteRun(SCORE_MAX_ATT_SUPPORT_PLAYER, 1.5f + 1.5f * rand.Float(), target);
        return null;
    }

    /// <summary>Scores going to meet a pass that is meant for him.</summary>
    public void GetReceiveBallScore()
    {
        var result = Weigh(eAttackingDecisions.RECEIVE_PASS);
        if (!team.hasTargettedPass || team.targettedPassReciever != man)
        {
            result.Reject(REASON_NO_TARGETTED_PASS_FOUND);
            return;
        }
        result.SetAsConsidered();
        result.CompleteRun(SCORE_MAX_RECEIVE_PASS, result.duration, team.targettedPassPos);
    }

    /// <summary>The tests that showing for a pass and looking for space have in common; null when he fails them.</summary>
    private cMatchGatheredData? CanOfferPass(eAttackingDecisions option, float interval)
    {
        if (man.currentTacticalPos is TacticalPos.GK or TacticalPos.DC)
            return null;
        var result = Weigh(option);
        if (MissesOption(0.5f, 0.4f))
        {
            result.Reject(REASON_MOVEMENT_ATTRIBUTE_REJECTED);
            return null;
        }
        var data = match.GatherMatchData(match.time + interval);
        if (!match.currentlyPlayerWithBall)
        {
            result.Reject(REASON_PASS_OPTION_FREE_BALL);
            return null;
        }
        float distance = data.Distance(man, match.playerWithBall!);
        string? reason =
            distance <= 0f ? REASON_PASS_OPTION_TOO_CLOSE_TO_BALL
            : distance >= PassOptionMaxDistance ? REASON_PASS_OPTION_TOO_FAR_FROM_BALL
            : v3d.dist(data.Of(man).stateStartPos, man.formationPitchPos) >= 8f ? REASON_PASS_OPTION_TOO_FAR_FROM_FORMATION
            : null;
        if (reason is null)
            return data;
        result.Reject(reason);
        return null;
    }

    private bool IsOpenToPass(v3d point, v3d carrier, float lastLine) =>
        IsWithin(point, 47.5f, cSoccerEngine.pitchHalfWidth)
        && IsAheadOfBackLine(point)
        && v3d.dist(point, carrier) >= 8f
        && point.vx * team.goalDirection <= lastLine - 1f;

    /// <summary>How far away the nearest man of either side is, less when there are several.</summary>
    private float RoomAt(v3d point, bool startOfState) =>
        MathF.Min(
            team.GetScaledClosePlayerDistanceQuick(point, CrowdRadius, 0.2f, man.teamPos, startOfState),
            team.otherTeam.GetScaledClosePlayerDistanceQuick(point, CrowdRadius, 0.2f, -1, startOfState)
        );

    /// <summary>Ends the search with the best step. The random turn only varied where he looked; the step itself is not turned.</summary>
    private void CompleteStep(cDecisionResult result, int best, float score, v3d from)
    {
        if (best == 0)
            result.Reject(REASON_NO_BETTER_OPTION_THAN_DEFAULT);
        else
            result.CompleteRun(score, 1.5f + 1.5f * rand.Float(), from + AlongAttack(PlayerTables.showForBallOffsets[best]));
    }

    private v3d AlongAttack(v3d offset) => new(offset.vx * team.goalDirection, offset.vy);

    private static void KeepNearest(float distance, ref float nearest)
    {
        if (nearest == 0f || distance < nearest)
            nearest = distance;
    }
}
