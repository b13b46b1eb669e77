namespace ME;

/// <summary>What a pass to a team-mate further up is worth.</summary>
public sealed class PassChoice(cPlayer player, KickPlanner kicks) : PlayerPart(player)
{
    /// <summary>From this time on, after 85 minutes, a side holds its lead.</summary>
    public const float LateInMatch = 5100f;

    private const float FurthestMate = 35f;

    /// <summary>What a pass to the man who has just given him the ball is worth.</summary>
    private const float ToGiver = 0.6f;

    /// <summary>What an advanced playmaker's pass gains when the receiver can shoot from there.</summary>
    private const float FinalBall = 10f;
    private const float ShootsFrom = 22f;

    /// <summary>How much more the length of a pass counts in a side that is told to play short, or to play direct.</summary>
    private const float ToldLength = 4f;

    public cPlan? getBestPassScore(
        cDecisionResult decisionResult,
        cPlanData planData,
        cControlInfo? controlInfo,
        bool allowTurn,
        specialShotTypes specialType,
        float interceptTime,
        float interval
    )
    {
        decisionResult.SetAsConsidered();
        v3d from = man.getPosition(interval);
        float ahead = from.vx * team.goalDirection,
            bestScore = 0f;
        PassOption? best = null;
        var giver = team.GiverTo(man);
        foreach (var mate in team.teamPos.Values)
        {
            if (mate == man || v3d.distSquared(mate.getPosition(interval), from) >= FurthestMate * FurthestMate)
                continue;
            bool fast = rand.Float() < 0.5f;
            v3d target = ForwardPassTarget(mate, from, fast, interval, out float distance);
            if (cPlayer.passGoesThroughBox(OwnGoal, from, target))
                continue;
            float gain = (target.vx * team.goalDirection - (ahead - 10f)) * 0.25f;
            if (specialType == specialShotTypes.FREE_KICK && gain < 0f)
                continue;
            float score = ForwardPassScore(mate, target, distance, ahead, gain, specialType);
            if (mate == giver)
                score *= ToGiver;
            if (score < bestScore)
                continue;
            v3d matePos = mate.getPosition(interval);
            var animation = man.PassDistanceToAnimation(matePos, interval);
            var start = kicks.StartGroundKick(
                from,
                target,
                matePos,
                null,
                Trig.SixtyDegrees,
                animation,
                controlInfo,
                interceptTime,
                interval
            );
            if (start is null || (start.Turn is not null && start.Time != 0f && !allowTurn))
                continue;

            float at = interval + start.Time;
            if (team.IsOffside(mate, man, at))
                continue;
            v3d ballPos = match.ball.getPosition(at);
            var speed = kicks.LongPassSpeed(mate, fast, at);
            target = KickPlanner.MeetingPoint(mate, ballPos, speed, at);
            float radius = v3d.dist(target, ballPos);
            if (radius < KickPlanner.ShortPass)
            {
                speed = setup.kick.shortPass;
                target = kicks.ShortPassTarget(mate, ballPos, at);
            }
            var path = kicks.FollowPass(ref target, speed, start.KickPos, mate, radius * setup.PASS_SIGHT, at);
            if (path.player0 != mate || path.player1 is not null)
            {
                if (ahead <= KickPlanner.RiskyPassesFrom)
                    continue;
                score *= KickPlanner.RiskyPassShare;
            }
            bestScore = score;
            best = new(mate, target, speed, start, animation);
            kicks.TellTurn(start, mate, path);
        }
        if (best is not { } pass)
            return null;
        var plan = pass.ToPlan(false);
        float result = match.weights.MODDED_PASS_WEIGHT * bestScore;
        decisionResult.Complete(plan, result);
        planData.Offer(result, eHighestScorer.FORWARD_PASS);
        return plan;
    }

    /// <summary>Where a team-mate would take a pass, as far as it can be told before the kick is chosen.</summary>
    private v3d ForwardPassTarget(cPlayer mate, v3d from, bool fast, float interval, out float distance)
    {
        var speed = fast && kicks.IsAhead(mate.startPosition, man.startPosition) ? setup.kick.fastPass : setup.kick.pass;
        v3d meeting = KickPlanner.MeetingPoint(mate, from, speed, interval);
        v3d target = v3d.Lerp(mate.startPosition, meeting, Math.Clamp(v3d.dist(man.startPosition, mate.startPosition) / 15f, 0.2f, 0.8f));
        distance = v3d.dist(target, from);
        return distance < KickPlanner.ShortPass ? KickPlanner.MeetingPoint(mate, from, setup.kick.shortPass, interval) : target;
    }

    /// <param name="ahead">how far up the passer is</param>
    /// <param name="gain">how far up the pass goes, as a score</param>
    private float ForwardPassScore(cPlayer mate, v3d target, float distance, float ahead, float gain, specialShotTypes specialType)
    {
        int lead = team.getGoalDifference();
        bool holding = lead >= 5 || (lead >= 2 && match.time > LateInMatch);
        if (holding && ahead > -25f)
            gain = 0f;

        float score = 0.5f * PassLengthScore(distance, ahead, gain, specialType);
        if (ahead is > -37f and < 32f)
            score += 6f * PassSideScore((target.vy * team.goalDirection + cSoccerEngine.pitchHalfWidth) / cSoccerEngine.pitchWidth);
        score += WantsBall(mate.currentTacticalRole);
        if (man.currentTacticalRole == PlayerRoles.ADV_PLAYMAKER && v3d.dist(target, OpponentsGoal) < ShootsFrom)
            score += FinalBall;
        if (IsOverlapping(mate))
            score += 10f;
        if (man.type == formPlayerTypes.midfield && RunsAtDefence() && ahead < 15f)
            score *= 0.8f;
        score += kicks.RoomRound(mate);
        return mate.IsGoalkeeper ? score * 0.8f : score;
    }

    /// <summary>How much a role asks for the ball.</summary>
    private static float WantsBall(PlayerRoles role) =>
        role switch
        {
            PlayerRoles.DEEP_LYING_PLAYMAKER => 11f,
            PlayerRoles.WINGER => 7f,
            PlayerRoles.WING_BACK or PlayerRoles.PLAYMAKER or PlayerRoles.ADV_PLAYMAKER or PlayerRoles.BALL_PLAYING_DEF => 5f,
            PlayerRoles.GENERAL_MID => 3f,
            PlayerRoles.TARGET_MAN or PlayerRoles.GENERAL_FORWARD => -4f,
            _ => 0f,
        };

    private float PassLengthScore(float distance, float ahead, float gain, specialShotTypes specialType)
    {
        const int shortPasses = 1,
            mixed = 2,
            direct = 3;
        bool finalThird = ahead > FinalThird,
            playsOut = Inst.PlaysOutSlowly && ahead < OwnThird;
        int style = playsOut || specialType == specialShotTypes.KICKOFF ? shortPasses : Inst.passingstyleid.value;
        gain *= Inst.tempoid.ByLevel(0.7f, 1f) * (playsOut ? 0.5f : 1f);
        float length = cGameutil.scoreFromArray(
            distance,
            style switch
            {
                shortPasses => finalThird ? PlayerTables.passDistShortFinalThird : PlayerTables.passDistShort,
                mixed => finalThird ? PlayerTables.passDistMixedFinalThird : PlayerTables.passDistMixed,
                _ => finalThird ? PlayerTables.passDistDirectFinalThird : PlayerTables.passDistDirect,
            }
        );
        if (specialType == specialShotTypes.KICKOFF)
            return length;
        if (style is shortPasses or direct)
            length *= ToldLength;
        // A pass backwards loses by its length, whatever the side's way of passing.
        if (gain <= 0f)
            return length - gain * cGameutil.scoreFromArray(distance, PlayerTables.downfield);
        // Who looks upfield asks above all how far up a pass goes.
        return length
            + gain
                * style switch
                {
                    shortPasses => 0.95f * cGameutil.scoreFromArray(distance, PlayerTables.upfield),
                    mixed => cGameutil.scoreFromArray(distance, PlayerTables.upfield),
                    _ when Inst.LooksUpfield => 2f,
                    _ => 1.3f * cGameutil.scoreFromArray(distance, PlayerTables.upfield),
                };
    }

    /// <param name="side">0 on one touchline, 1 on the other</param>
    private float PassSideScore(float side) =>
        Inst.attackingstyle.value switch
        {
            AttackingStyleBothFlanks => 0.5f * cGameutil.scoreFromArray(side, PlayerTables.passSideEitherFlank),
            AttackingStyleLeftFlank => 0.5f * cGameutil.scoreFromArray(side, PlayerTables.passSideLeftFlank),
            AttackingStyleRightFlank => 0.5f * cGameutil.scoreFromArray(side, PlayerTables.passSideRightFlank),
            AttackingStyleMiddle => cGameutil.scoreFromArray(side, PlayerTables.passSideMiddle) / 2f,
            _ => (
                cGameutil.scoreFromArray(side, PlayerTables.passSideBothFlanks)
                + cGameutil.scoreFromArray(side, PlayerTables.passSideMiddle)
            ) / 2f,
        };

    /// <summary>Whether a team-mate is on his way past the man on the ball.</summary>
    private static bool IsOverlapping(cPlayer mate) =>
        mate.playerDecisions == mate.attackingPlayerDecisions
        && mate.attackingPlayerDecisions.bestDecisionIndex == (int)eAttackingDecisions.OVERLAPPING_RUN;

    /// <summary>Whether a midfielder would rather carry the ball than pass it.</summary>
    private bool RunsAtDefence() =>
        Inst.attmidfielders.value switch
        {
            MidfieldersRunAtDefence => true,
            MidfieldersMixed => rand.Float() > 0.5f,
            _ => false,
        };
}
