namespace ME;

/// <summary>Into which space a ball could be played, and for whom.</summary>
public sealed class SpaceBallSearch(cTeam side) : TeamPart(side)
{
    private const float ALONG_GROUND_MIN_DISTANCE = 12f;
    private const float ALONG_GROUND_MAX_DISTANCE = 17f;
    private const float ThirtySixDegrees = 0.62831855f;

    /// <summary>The highest score that a point can have.</summary>
    private const float MostScore = 1f;

    /// <summary>Between these lines, in front of the box, a ball into space does most harm.</summary>
    private static readonly v3d spaceBallAttackLimits = new(31.5f, 43.5f, 13.15f);
    private static readonly v3d spaceBallGoalPos = new(cSoccerEngine.pitchHalfLength, 0f);

    private readonly List<cSpaceBallResult> spaceBallPlayers = [];

    /// <summary>What stays the same while a kicker looks for space.</summary>
    private readonly record struct SpaceSearch(
        cPlayer Kicker,
        v3d KickerPos,
        float GoalDistance,
        cRange Speed,
        DecisionConfig Config,
        cControlInfo? ControlInfo,
        float InterceptTime,
        float Interval
    )
    {
        /// <summary>Whether the ball is played at the start of the state, not at its end.</summary>
        public bool Now => Interval == 0f;
    }

    /// <summary>The options worth more than a threshold, each better than the one before; the next search writes over them.</summary>
    public List<cSpaceBallResult> spaceBallScore(
        cPlayer kicker,
        float threshold,
        cControlInfo? controlInfo,
        DecisionConfig config,
        float interceptTime,
        float interval
    )
    {
        spaceBallPlayers.Clear();
        threshold = MathF.Max(threshold, 0f);
        var speed = soccerEngine.rand.Float() < 0.33f ? match.seSetup.kick.pass : match.seSetup.kick.place;
        v3d kickerPos = v3d.pitchPos(team.goalDirection, kicker.getPosition(interval));
        var search = new SpaceSearch(
            kicker,
            kickerPos,
            v3d.dist(kickerPos, spaceBallGoalPos),
            speed,
            config,
            controlInfo,
            interceptTime,
            interval
        );
        Span<SpaceTarget> targets = stackalloc SpaceTarget[SpaceTarget.Slots];
        foreach (var mate in team.players.Values)
        {
            if (mate.IsGoalkeeper || mate == kicker || FindsSpace(search, mate) is not { } meeting)
                continue;
            float x = mate.getPosition(interval).vx * team.goalDirection;
            SpaceTarget.Choose(targets, config, x, meeting.vx, soccerEngine.rand);
            // When another option is much better, the search still makes its random draws, but no point can be worth the ball.
            if (threshold >= MostScore)
                continue;
            for (int i = 0; i < targets.Length; i++)
            {
                v3d target = cMatch.clampToPitch(meeting + targets[i].Offset, 8f);
                float length = v3d.dist(target, kickerPos);
                if (length > config.maxDistance)
                    continue;
                float score = ScoreSpace(search, mate, target, length, targets[i].Distances(config), threshold);
                if (!(score > threshold) || TrySpaceBall(search, mate, target, length, ref score) is not { } option || !(score > threshold))
                    continue;
                threshold = score;
                spaceBallPlayers.Add(option);
            }
        }
        return spaceBallPlayers;
    }

    /// <summary>
    /// Where a team-mate would be for a ball, in the attacking frame; null when he is behind the kicker or has no room to run into.
    /// </summary>
    private v3d? FindsSpace(in SpaceSearch search, cPlayer mate)
    {
        const float behind = 7f,
            closed = 2f,
            leastRoom = 0.2f;
        var config = search.Config;
        v3d pos = mate.getPosition(search.Interval);
        if (pos.vx * team.goalDirection < search.KickerPos.vx - behind)
            return null;
        v3d meeting = mate.receiveBallPos(search.Kicker.getPosition(search.Interval), search.Speed.min, search.Speed.max, search.Interval);
        meeting = v3d.Lerp(meeting, pos, 0.8f);
        if (
            mate.currentTacticalPos is TacticalPos.DM or TacticalPos.MC
            && otherTeam.GetNearestPlayerQuick(meeting, -1, search.Now).dist < config.midfieldSpaceRequired * config.midfieldSpaceRequired
        )
            return null;
        float ahead = config.spaceSearchAheadDistance;
        float room = otherTeam.GetScaledClosePlayerDistanceQuick(
            meeting + new v3d(ahead * team.goalDirection, 0f),
            ahead,
            config.multiplePlayerInfluence,
            -1,
            search.Now
        );
        return (room - closed) / (ahead - closed) >= leastRoom ? v3d.pitchPos(team.goalDirection, meeting) : null;
    }

    /// <summary>How good a point is for a receiver, from 0 to 1.</summary>
    /// <param name="distances">which lengths suit the kind of target</param>
    private float ScoreSpace(in SpaceSearch search, cPlayer mate, v3d target, float length, float[] distances, float threshold)
    {
        var config = search.Config;
        v3d pitchTarget = v3d.pitchPos(team.goalDirection, target);
        float toGoal =
            search.GoalDistance < cSoccerEngine.pitchHalfLength
                ? cGameutil.scoreFromArray(v3d.dist(target, spaceBallGoalPos), config.goalDist)
                : 0f;
        float lengths =
            cGameutil.ApplyWeight(config.distWeight, cGameutil.scoreFromArray(length, config.ballDist))
            + cGameutil.ApplyWeight(config.kickDistWeight, cGameutil.scoreFromArray(length, distances))
            + cGameutil.ApplyWeight(config.goalDistWeight, toGoal);
        // The threat counts 1 at most, and everything after it only lowers the score, so most points can be ruled out here.
        if ((lengths + 1f) / 4f <= threshold)
            return 0f;

        float score = 1f;
        Multiply(ref score, (lengths + cGameutil.ApplyWeight(config.threatWeight, mate.GetThreatLevel(pitchTarget))) / 4f);
        float direction = v3d.angleTo(mate.getVelocity(search.Interval), pitchTarget - mate.getPosition(search.Interval));
        Multiply(ref score, cGameutil.ApplyWeight(config.velWeight, cGameutil.scoreFromArray(direction, config.destinationVel)));
        if (search.KickerPos.vx is > -37f and < 32f)
            Multiply(ref score, 1f - config.sideWeight + SpaceSideScore(config, target.vy) * config.sideWeight);
        Multiply(ref score, 1f - config.flankWeight + cGameutil.scoreFromArray(target.vy, config.sideBothFlanks) * config.flankWeight);
        if (search.KickerPos.vx > cSoccerEngine.pitchHalfMinusThird)
        {
            float inFront = cGameutil.GetScoreBetweenLimits(target.vx, cSoccerEngine.pitchHalfMinusThird, spaceBallAttackLimits.vx);
            float past = cGameutil.GetScoreBetweenLimits(target.vx, spaceBallAttackLimits.vy, cSoccerEngine.pitchHalfLength);
            float wide = cGameutil.GetScoreBetweenLimits(MathF.Abs(target.vy), spaceBallAttackLimits.vz, 24f);
            Multiply(ref score, cGameutil.ApplyWeight(config.boxWeight, inFront * (1f - past) * (1f - wide)));
        }
        if (score <= threshold)
            return 0f;

        float scale = Math.Clamp(cGameutil.scoreFromArray(length, config.radiusDistanceBands), 0.2f, 1f),
            closed = scale * config.spaceSearchExclusion;
        float room = otherTeam.GetScaledClosePlayerDistanceQuick(
            pitchTarget,
            config.spaceSearchRadius,
            config.multiplePlayerInfluence,
            -1,
            search.Now
        );
        room = Math.Clamp((room - closed) / (scale * config.spaceSearchRadius - closed) * 0.6f + 0.4f, 0.4f, 1f);
        return score * Trig.Pow(room, cGameutil.scoreFromArray(length, config.spaceImportance));

        static void Multiply(ref float score, float factor) => cPlayerSpecificDecisionData.MultiplyScoreValue(ref score, factor, false);
    }

    private float SpaceSideScore(DecisionConfig config, float y) =>
        team.Inst.attackingstyle.value switch
        {
            AttackingStyleBothFlanks => cGameutil.scoreFromArray(y, config.sideBothFlanks),
            AttackingStyleLeftFlank => cGameutil.scoreFromArray(y, config.sideLeftFlank),
            AttackingStyleRightFlank => cGameutil.scoreFromArray(y, config.sideRightFlank),
            AttackingStyleMiddle => cGameutil.scoreFromArray(y, config.sideMiddle),
            _ => 1f,
        };

    /// <summary>Sees whether the kicker can play the ball and the receiver gets it. What an opponent may cut out is worth less.</summary>
    private cSpaceBallResult? TrySpaceBall(in SpaceSearch search, cPlayer mate, v3d target, float length, ref float score)
    {
        var kicker = search.Kicker;
        float interval = search.Interval;
        v3d pitchTarget = v3d.pitchPos(team.goalDirection, target);
        bool alongGround =
            search.Config.type == eConfigType.THROUGH_BALL
            || length <= ALONG_GROUND_MIN_DISTANCE
            || (
                soccerEngine.rand.Float() >= (length - ALONG_GROUND_MIN_DISTANCE) / (ALONG_GROUND_MAX_DISTANCE - ALONG_GROUND_MIN_DISTANCE)
                && length < ALONG_GROUND_MAX_DISTANCE
            );
        var start = StartSpaceBall(search, mate, pitchTarget, alongGround);
        if (start is null || team.IsOffside(mate, kicker, interval + start.Time))
            return null;

        float at = interval + start.Time;
        v3d kickPos = v3d.flattenZ(start.KickPos);
        var flight = alongGround
            ? kicker.calcKick(ref pitchTarget, search.Speed, 0f, default, 0.1f, 0.1f, true, at, kickPos)
            : kicker.calcKickFromAngle(ThirtySixDegrees, kickPos, pitchTarget, default);
        var kicks = kicker.mind.Kicks;
        var path = kicks.FollowKick(flight, kicks.TakersOf(mate, pitchTarget, 30f, interval), at);
        if (path.player0 != mate || path.player1 is not null)
        {
            if (search.KickerPos.vx > KickPlanner.RiskyPassesFrom)
                score *= KickPlanner.RiskyPassShare;
            else if (alongGround)
                return null;
        }
        kicks.TellTurn(start, mate, path);
        float error = soccerEngine.host.debug.debugNoSpaceBallError
            ? 0f
            : (6.5f - 6.3f * kicker.attributes.longPassing.value) * length * 0.1f;
        return new(score, pitchTarget, error, alongGround, start, search.Speed, mate);
    }

    private static KickStart? StartSpaceBall(in SpaceSearch search, cPlayer mate, v3d target, bool alongGround)
    {
        const float sixtyDegrees = 1.0471976f;
        var kicker = search.Kicker;
        v3d from = kicker.getPosition(search.Interval);
        if (alongGround)
        {
            return kicker.mind.Kicks.StartGroundKick(
                from,
                target,
                target,
                mate,
                sixtyDegrees,
                PlayerAnimation.PASS_SHORT,
                search.ControlInfo,
                search.InterceptTime,
                search.Interval
            );
        }
        var foot = kicker.longBallChooseFoot(from, target);
        return kicker.mind.Kicks.StartLongKick(target, search.ControlInfo, foot, foot, search.Interval);
    }
}
