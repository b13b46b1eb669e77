using static ME.cFormationConstants;

namespace ME;

/// <summary>Lays out both teams for where the ball will be, and sends everyone who is not on the ball to his place.</summary>
public sealed partial class cFormation(cMatch match)
{
    /// <summary>Draws the lines of both teams, bends their formations to them and adds each man's own offset.</summary>
    public void CalculateFormations(cTeam attackers, cTeam defenders, v3d ballPos)
    {
        v3d current = match.ball.getPosition(0f);
        v3d foremost = current.vx * attackers.goalDirection > ballPos.vx * attackers.goalDirection ? current : ballPos;
        defenders.CreateQuickTeamPos();
        attackers.CreateQuickTeamPos();
        if (match.NoPlanHappening())
            attackers.UpdateOffsetSeeds();
        defenders.UpdateOffsetSeeds();
        attackers.PopulateMissingFormationStateData();
        defenders.PopulateMissingFormationStateData();
        attackers.AttackingBackline(foremost);
        defenders.DefendingFrontline(ballPos);
        defenders.DefendingBackline(ballPos);
        attackers.AttackingFrontline(foremost);
        attackers.AttackingWidth(foremost);
        defenders.DefendingWidth(ballPos);
        defenders.BuildDefaultFormation(attackers.homeAway);
        attackers.BuildDefaultFormation(attackers.homeAway);
        attackers.CalculateTargettedPassReceiver();
        defenders.UpdateFormationOffset(false);
        attackers.UpdateFormationOffset(true);
    }

    /// <summary>Works out where a man belongs.</summary>
    /// <param name="ballPos">in the attacking frame of his team</param>
    public v3d CalculateFormationPosition(cPlayer player, v3d ballPos)
    {
        bool inPitchSpace = false;
        if (player.teamPos != 1 || player.currentFormationData.formationAction == formationActions.KEEPER_CHARGE)
        {
            if (RunTarget(player) is { } run)
            {
                player.formationPosition = new v3d(run.runTarget.x, run.runTarget.y, player.formationPosition.vz);
                inPitchSpace = run.pitchSpace;
            }
            else
            {
                v2d place = player.team.formationReport.formationPositions[player.teamPos - 1];
                player.formationPosition = new v3d(place.x, place.y, player.formationPosition.vz);
            }
        }
        else
        {
            CalculateKeeperFormationPosition(player, ballPos);
        }
        // Markers and men who look for room would otherwise follow somebody over the touchline and wait there.
        v3d pos = player.formationPosition;
        pos.vy = Math.Clamp(pos.vy, -cSoccerEngine.pitchHalfWidth, cSoccerEngine.pitchHalfWidth);
        player.formationPitchPos = inPitchSpace ? pos : v3d.pitchPos(player.team.goalDirection, pos);
        return player.lastFormationFromBallPos = player.formationPitchPos;
    }

    /// <summary>Where a run that he has decided on leads; null when he follows the shape or waits for a pass.</summary>
    private static cDecisionPositions? RunTarget(cPlayer player)
    {
        if (player.playerDecisions is not { decisionSet: eDecisionSet.ATTACKING, bestDecisionIndex: > 0 } decisions)
            return null;
        return (eAttackingDecisions)decisions.bestDecisionIndex is eAttackingDecisions.RECEIVE_PASS
            ? null
            : decisions.results[decisions.bestDecisionIndex].positionData;
    }

    /// <summary>
    /// Places the goalkeeper: on an arc before his goal when the ball is near, at the near post when it comes from the flank, else further
    /// out the further off the ball is.
    /// </summary>
    public void CalculateKeeperFormationPosition(cPlayer player, v3d ballPos)
    {
        var dimensions = match.seSetup.dimensions;
        float x = ballPos.vx + cSoccerEngine.pitchHalfLength,
            y = ballPos.vy,
            wide = MathF.Abs(y);
        player.formationPosChanged = true;
        if (x < 25f && wide < 20f)
        {
            player.formationPosition = KeeperNearGoal(dimensions, x, y);
            v3d ownGoal = new(-52f * player.team.goalDirection, 0f, 0f);
            if (v3d.distSquared(player.startPosition, ownGoal) < 49f)
                player.formationRunSpeed = 5f;
            return;
        }
        player.formationPosition = new v3d(
            KeeperDepth(player, dimensions, x) - cSoccerEngine.pitchHalfLength,
            y / cSoccerEngine.pitchWidth * dimensions.goal.vy,
            0f
        );
    }

    /// <summary>How far from his line a goalkeeper waits while the ball is far from it: he moves up behind his side when it attacks.</summary>
    /// <param name="x">the ball's distance from his line</param>
    public static float KeeperDepth(cPlayer player, cDimensions dimensions, float x)
    {
        const float behindAttack = 8f,
            attacksFrom = 30f;
        bool modern = player.currentTacticalRole == PlayerRoles.MODERN_KEEPER,
            sweeps = player.team.Inst.sweeperKeeper;
        (float scale, float furtherOut) = (modern, sweeps) switch
        {
            (true, true) => (1.7f, 11f),
            (true, false) => (1.3f, 7f),
            (false, true) => (1.6f, 9f),
            _ => (1f, 0f),
        };
        float depth = x / cSoccerEngine.pitchLength * dimensions.penaltyarea.x * scale;
        return MathF.Min(depth, dimensions.penaltyspot + furtherOut)
            + behindAttack * Math.Clamp((x - cSoccerEngine.pitchHalfLength) / attacksFrom, 0f, 1f);
    }

    /// <summary>The place before goal for a ball close by, from its distance to the goal line.</summary>
    public static v3d KeeperNearGoal(cDimensions dimensions, float x, float y)
    {
        float wide = MathF.Abs(y),
            nearPost = dimensions.goal.vy * 0.5f + 0.5f;
        if (0.85f * Trig.Atan2(wide, x) > 0.9599311f && wide > nearPost && wide < dimensions.penaltyarea.y * 0.5f)
            return new v3d(x * nearPost / wide - cSoccerEngine.pitchHalfLength, MathF.CopySign(nearPost, y), 0f);
        v3d towardsBall = v3d.normScale(new v3d(x + 4f, y, 0f), 6f);
        return new v3d(towardsBall.vx - 54f, towardsBall.vy, 0f);
    }
}
