namespace ME;

/// <summary>What a pass to the side, back or to the goalkeeper is worth.</summary>
public sealed class BackPassChoice(cPlayer player, KickPlanner kicks) : PlayerPart(player)
{
    /// <summary>Nearer to his own goal nobody plays the ball back, in metres from the middle.</summary>
    public const float FurthestBack = -30f;

    private const float FurthestMate = 40f;

    /// <summary>What a pass to the man who has just given him the ball is worth: nobody wants to see the two play on the spot.</summary>
    private const float ToGiver = 0.52f;

    /// <summary>What a pass to a playmaker is worth.</summary>
    private const float ToPlaymaker = 1.5f;

    /// <summary>What a pass to a goalkeeper whom nobody is near is worth to a side that plays out from the back.</summary>
    private const float ToFreeKeeper = 4f;

    private readonly List<PassCandidate> backPasses = [];

    public cPlan? getBackPassScore(
        cDecisionResult decisionResult,
        cPlanData planData,
        cControlInfo? controlInfo,
        float interceptTime,
        float interval
    )
    {
        decisionResult.SetAsConsidered();
        v3d from = match.ball.getPosition(interval);
        float ahead = from.vx * team.goalDirection;
        if (ahead < FurthestBack)
        {
            decisionResult.Reject(cDecisionConstants.REASON_BACKPASS_TOO_FAR_BACK);
            return null;
        }
        bool anybody = FindBackPasses(from, ahead, interval);
        float circumstances = BackPassCircumstances();
        foreach (var candidate in backPasses)
        {
            float score = match.weights.MODDED_BACKPASS_WEIGHT * candidate.score + kicks.RoomRound(candidate.player);
            planData.Offer(score, eHighestScorer.BACK_PASS);
            if (TryBackPass(candidate, from, controlInfo, interceptTime, interval, out bool safe) is not { } pass)
                continue;
            if (!safe)
            {
                if (ahead <= KickPlanner.RiskyPassesFrom)
                    continue;
                score *= KickPlanner.RiskyPassShare;
            }
            var plan = pass.ToPlan(true);
            decisionResult.Complete(plan, circumstances * score);
            return plan;
        }
        decisionResult.Reject(
            anybody ? cDecisionConstants.REASON_BACKPASS_NO_GOOD_CANDIDATES : cDecisionConstants.REASON_BACKPASS_NO_CANDIDATES_NEARBY
        );
        return null;
    }

    /// <summary>
    /// Lists the men who could be passed to, the best first and the goalkeeper last, unless the side builds up slowly. Returns whether any
    /// team-mate is near.
    /// </summary>
    private bool FindBackPasses(v3d from, float ahead, float interval)
    {
        backPasses.Clear();
        PassCandidate? keeper = null;
        var giver = team.GiverTo(man);
        bool anybody = false;
        foreach (var mate in team.teamPos.Values)
        {
            if (mate == man || v3d.distSquared(mate.getPosition(interval), from) >= FurthestMate * FurthestMate)
                continue;
            anybody = true;
            bool fast = rand.Float() < 0.5f;
            v3d target = KickPlanner.MeetingPoint(
                mate,
                from,
                fast && kicks.IsAhead(mate.startPosition, man.startPosition) ? setup.kick.fastPass : setup.kick.pass,
                interval
            );
            if (!mate.IsGoalkeeper && (cPlayer.passGoesThroughBox(OwnGoal, from, target) || !(target.vx * team.goalDirection < ahead + 6f)))
                continue;
            float score =
                cGameutil.scoreFromArray(
                    v3d.dist(target, from),
                    ahead > FinalThird ? PlayerTables.backpassDistFinalThird : PlayerTables.backpassDist
                )
                + 0.1f * rand.Float();
            float nearest = team.otherTeam.GetNearestPlayerQuick(mate.startPosition, -1, true).dist;
            man.closestOppDist = MathF.Sqrt(MathF.Min(nearest, mate.IsGoalkeeper ? 225f : 100f));
            if (MathF.Abs(mate.startPosition.vy) < 22.15f)
            {
                float fromOwnGoal = mate.startPosition.vx * team.goalDirection + cSoccerEngine.pitchHalfLength;
                cPlayerSpecificDecisionData.MultiplyScoreValue(
                    ref score,
                    cGameutil.scoreFromArray(fromOwnGoal, PlayerTables.backpassDanger),
                    false
                );
            }
            cPlayerSpecificDecisionData.MultiplyScoreValue(
                ref score,
                cGameutil.scoreFromArray(man.closestOppDist, PlayerTables.backpassSpace),
                false
            );
            if (mate == giver)
                score *= ToGiver;
            if (mate.currentTacticalRole is PlayerRoles.DEEP_LYING_PLAYMAKER or PlayerRoles.PLAYMAKER)
                score *= ToPlaymaker;
            var candidate = new PassCandidate(mate, score, target) { useFastPass = fast };
            if (!mate.IsGoalkeeper)
                backPasses.Add(candidate);
            else if (man.closestOppDist >= 15f)
            {
                if (Inst.PlaysOutSlowly)
                    backPasses.Add(candidate with { score = score * ToFreeKeeper });
                else
                    keeper = candidate;
            }
        }
        backPasses.StableSort(static (a, b) => b.score.CompareTo(a.score));
        if (keeper is { } last)
            backPasses.Add(last);
        return anybody;
    }

    /// <summary>How much a team likes to keep the ball just now.</summary>
    private float BackPassCircumstances()
    {
        int lead = team.getGoalDifference();
        float factor = lead >= 5 ? 1.25f : 1f;
        if (match.time > PassChoice.LateInMatch)
            factor *=
                lead > 0 ? 1.1f
                : lead < 0 ? 0.2f
                : 1f;
        factor *= Math.Clamp(1f - 0.125f * team.playedSafeCount, 0f, 1f);
        return factor * Math.Clamp(1f - 1.15f * (1f - team.patience), 0f, 1f);
    }

    /// <summary>The pass as it would be played; null when it cannot be, or when an opponent is anywhere near it.</summary>
    private PassOption? TryBackPass(
        in PassCandidate candidate,
        v3d from,
        cControlInfo? controlInfo,
        float interceptTime,
        float interval,
        out bool safe
    )
    {
        const float leastMiss = -3f;
        safe = false;
        var mate = candidate.player;
        float halfArc = mate.IsGoalkeeper ? Trig.SixtyDegrees * 1.5f : Trig.SixtyDegrees;
        v3d matePos = mate.getPosition(interval);
        var animation = man.PassDistanceToAnimation(matePos, interval);
        var start = kicks.StartGroundKick(
            from,
            candidate.passTarget,
            matePos,
            null,
            halfArc,
            animation,
            controlInfo,
            interceptTime,
            interval
        );
        if (start is null)
            return null;

        float at = interval + start.Time;
        v3d ballPos = match.ball.getPosition(at),
            target;
        cRange speed;
        if (v3d.dist(candidate.passTarget, ballPos) < KickPlanner.ShortPass)
        {
            speed = setup.kick.shortPass;
            target = kicks.ShortPassTarget(mate, ballPos, at);
        }
        else
        {
            speed = kicks.LongPassSpeed(mate, candidate.useFastPass, at);
            target = KickPlanner.MeetingPoint(mate, ballPos, speed, at);
        }
        var path = kicks.FollowPass(ref target, speed, start.KickPos, mate, float.PositiveInfinity, at);
        if (!(path.minInterceptDist < leastMiss))
            return null;
        safe = path.player0 == mate && path.player1 is null;
        kicks.TellTurn(start, mate, path, target);
        return new(mate, target, speed, start, animation);
    }
}
