using static ME.cFormationConstants;

namespace ME;

/// <content>Who marks whom in open play, and from where.</content>
public sealed partial class cTeam
{
    /// <summary>After this many searches a man who has lost his marker stays free.</summary>
    private const int MostMarkerSearches = 24;

    /// <summary>With the ball nearer to its goal than this, in metres, a side that defends with everybody leaves no man free.</summary>
    private const float NobodyFreeWithin = 35f;

    /// <summary>How far from his place such a defender goes to a free man, how far ahead of it, and how dangerous the man has to be.</summary>
    private const float FreeManWithin = 15f,
        FreeManAhead = 3f,
        FreeManThreat = 0.55f;

    private int closestMarkerSearches;

    /// <summary>Finds the dangerous opponents, shares them out and puts every marker between his man and the goal.</summary>
    public void StayGoalside()
    {
        foreach (var player in teamPos.Values)
        {
            if (IsFreeToMark(player))
                ListOpponentsToMark(player);
        }
        closestMarkerSearches = 0;
        foreach (var opponent in otherTeam.teamPos.Values)
        {
            if (opponent.teamPos > 1)
                FindClosestMarkingPlayer(opponent);
        }
        foreach (var player in teamPos.Values)
        {
            if (IsFreeToMark(player) && player.currentFormationData.formationActionTargetPlayer is { } target)
                StandGoalside(player, target);
        }
        if (DefendsWithAll && FromOwnGoal(match.ball.startPosition) < NobodyFreeWithin)
            LeaveNobodyFree();
    }

    /// <summary>Sends each defender who has nobody to mark to the nearest dangerous opponent whom nobody else marks.</summary>
    private void LeaveNobodyFree()
    {
        foreach (var player in QuickTeam)
        {
            if (!player.CurrentlyIsOneOfTheseTacticalPos(POS_DC_DLR) || player.currentFormationData.IsSet)
                continue;
            v3d place = MarkingReference(player);
            cPlayer? free = null;
            float shortest = FreeManWithin;
            foreach (var opponent in otherTeam.QuickTeam)
            {
                float distance = v3d.distXY(place, opponent.stateEndPosition);
                if (
                    distance >= shortest
                    || !IsDangerous(opponent, FreeManThreat, place.vx * goalDirection + FreeManAhead)
                    || HasMarker(opponent)
                )
                    continue;
                shortest = distance;
                free = opponent;
            }
            if (free is null)
                continue;
            player.currentFormationData.formationActionTargetPlayer = free;
            StandGoalside(player, free);
        }
    }

    private bool HasMarker(cPlayer opponent)
    {
        foreach (var player in QuickTeam)
        {
            if (player.currentFormationData.formationActionTargetPlayer == opponent)
                return true;
        }
        return false;
    }

    private static bool IsFreeToMark(cPlayer player) =>
        player.teamPos >= 2 && player.currentFormationData.formationAction != formationActions.PRESSURE_POB;

    private static v3d BasePlace(cPlayer player) => player.formationPosBaseShape ?? player.formationPitchPos;

    /// <summary>The place round which he looks for men to mark.</summary>
    private static v3d MarkingReference(cPlayer player) => v3d.Lerp(player.startPosition, BasePlace(player), 0.8f);

    private void ListOpponentsToMark(cPlayer player)
    {
        (float threat, float margin, float radius) = MarkingRange(player.currentTacticalPos, Inst.pressingid.value);
        v3d basePlace = BasePlace(player),
            reference = MarkingReference(player);
        foreach (var opponent in otherTeam.QuickTeam)
        {
            v3d end = opponent.stateEndPosition;
            if (v3d.distSquared(end, reference) >= radius * radius)
                continue;
            if (!IsDangerous(opponent, threat, reference.vx * goalDirection + margin) && !IsLurking(opponent))
                continue;
            float toRun = v3d.dist(player.stateEndPosition, end),
                toFormation = v3d.dist(basePlace, end);
            float toStart = v3d.dist(player.startPosition, opponent.startPosition);
            var priority = MatchdayTacticsData.GetMarkingPosPriority(player.currentTacticalPos, opponent.currentTacticalPos);
            player.currentFormationData.markingOptions.Add(new(opponent, toRun, toFormation, toStart, priority));
            opponent.currentFormationData.markingOptions.Add(new(player, toRun, toFormation, toStart, priority));
        }
    }

    /// <summary>Which opponents a player looks for to mark: from which threat on, how far forward and how far round him.</summary>
    private static (float threat, float margin, float radius) MarkingRange(TacticalPos position, int pressing) =>
        position switch
        {
            TacticalPos.DC => (0.9f, 3f, 3f),
            TacticalPos.DLR => (0.8f, 3f, 3f),
            TacticalPos.DM => pressing switch
            {
                PressingOwnArea => (0.2f, 3f, 10f),
                PressingAllOver => (0.1f, 5f, 10f),
                _ => (0.15f, 4f, 10f),
            },
            TacticalPos.DMLR or TacticalPos.MLR => (0.15f, 4f, 10f),
            TacticalPos.AM or TacticalPos.AMLR or TacticalPos.FC or TacticalPos.FLR => pressing switch
            {
                PressingOwnArea => (0.2f, 6f, 8f),
                PressingAllOver => (0f, 8f, 10f),
                _ => (0.1f, 7f, 9f),
            },
            _ => pressing switch
            {
                PressingOwnArea => (0.25f, 6f, 10f),
                PressingAllOver => (0.1f, 7f, 12f),
                _ => (0.175f, 6.5f, 11f),
            },
        };

    private bool IsDangerous(cPlayer opponent, float threat, float foremost)
    {
        const float areaLine = cPitch.PENALTY_AREA_LENGTH - cSoccerEngine.pitchHalfLength;
        if (opponent == match.playerWithBall || opponent.playerNum == match.playerOnBall || !(opponent.threat > threat))
            return false;
        if (match.currentSetPiece == eFormationSetPiece.FREE_KICK && v3d.dist(opponent.startPosition, match.ball.startPosition) < 11f)
            return false;
        float start = opponent.startPosition.vx * goalDirection,
            end = opponent.stateEndPosition.vx * goalDirection;
        if (!(start + cSoccerEngine.pitchHalfLength > formationReport.formationEdges.backline - 3f))
            return false;
        float near = start + (end - start) * 0.8f;
        return end < areaLine
            || near
                < foremost
                    + 3f
                        * cGameutil.GetScoreBetweenLimits(
                            near + cSoccerEngine.pitchHalfLength,
                            cPitch.PENALTY_AREA_LENGTH,
                            cSoccerEngine.pitchHalfLength
                        );
    }

    /// <summary>A forward who hangs about near the halfway line while his team is deep.</summary>
    private bool IsLurking(cPlayer opponent) =>
        opponent.CurrentlyIsOneOfTheseTacticalPos(POS_FC_FLR)
        && otherTeam.formationReport.formationEdges.frontline < 67f
        && opponent.stateEndPosition.vx * goalDirection < 5f;

    /// <summary>Gives an opponent the best marker. If that marker had another man, the other gets a new marker.</summary>
    private cPlayer? FindClosestMarkingPlayer(cPlayer playerToMark)
    {
        cPlayer? first = null;
        var opponent = playerToMark;
        while (true)
        {
            closestMarkerSearches++;
            (var marker, float score, var priority) = ChooseMarker(opponent);
            if (marker is null)
                return first;
            first ??= marker;
            var duty = marker.currentFormationData;
            var displaced = duty.formationActionTargetPlayer;
            duty.markingDistanceScore = score;
            duty.markingPriority = priority;
            duty.formationActionTargetPlayer = opponent;
            if (displaced is null || closestMarkerSearches > MostMarkerSearches)
                return first;
            opponent = displaced;
        }
    }

    private (cPlayer? marker, float score, PosPriority priority) ChooseMarker(cPlayer opponent)
    {
        var weights = match.seSetup.formation;
        cPlayer? marker = null;
        float best = 0f;
        var priority = PosPriority.NONE;
        foreach (var option in opponent.currentFormationData.markingOptions)
        {
            float score =
                (
                    option.distanceToRun * weights.marking_dist_run
                    + option.distanceToFormation * weights.marking_dist_formation
                    + option.distanceToStart * weights.marking_dist_start
                ) * MatchdayTacticsData.ConvertPriorityToFactor(option.priority);
            if (best != 0f && option.priority <= priority && (option.priority != priority || score >= best))
                continue;
            // A marker leaves his man only for one to whom he is better placed; else two opponents could take him from each other for ever.
            var duty = option.player.currentFormationData;
            if (duty.HasTargetPlayer && score >= duty.markingDistanceScore)
                continue;
            marker = option.player;
            best = score;
            priority = option.priority;
        }
        return (marker, best, priority);
    }

    private void StandGoalside(cPlayer player, cPlayer target)
    {
        var setup = match.seSetup;
        v3d end = target.stateEndPosition;
        v3d fromGoal = v3d.normalize(end - soccerEngine.places.GetClosestGoalLinePoint(dirIndex, end));
        v3d pos;
        if (target.markingRequirement == MarkingType.TIGHT)
        {
            pos = end - fromGoal * setup.MARKING_TIGHT_DISTANCE;
        }
        else
        {
            float least = setup.MARKING_LOOSE_SMOOTHNESS_MIN,
                most = setup.MARKING_LOOSE_SMOOTHNESS_MAX;
            float share = Clamp01(least + (most - least) * Clamp01(target.threat));
            pos = v3d.Lerp(player.startPosition, end - fromGoal * setup.MARKING_LOOSE_DISTANCE, share);
            // On his way round his man he stops no nearer to him than this.
            if (v3d.distSquared(pos, end) < setup.MARKING_TIGHT_DISTANCE * setup.MARKING_TIGHT_DISTANCE)
                pos = end - fromGoal * setup.MARKING_TIGHT_DISTANCE;
        }
        pos = v3d.pitchPos(goalDirection, pos);
        float deepest = formationReport.formationEdges.backline - 1f - cSoccerEngine.pitchHalfLength;
        if (player.CurrentlyIsOneOfTheseTacticalPos(POS_DC_DLR_DM_DMLR))
            pos.vx = MathF.Max(pos.vx, deepest);
        player.currentFormationData.formationAction = formationActions.MARKING;

        v2d astray = player.RandomPointInCircle(2.5f, 0.3f, 5, 6);
        float careless = 1f - Clamp01(player.attributes.marking.value);
        formationReport.formationPositions[player.teamPos - 1] = new v2d(
            Math.Clamp(pos.vx + astray.x * careless, -49f, 49f),
            pos.vy + astray.y * careless
        );
    }
}
