using static ME.cFormationConstants;

namespace ME;

/// <content>How fast a man goes to his place. Urgency shows in the pace: nobody sprints to where he need not be.</content>
public sealed partial class cFormation
{
    /// <summary>The slowest that a man marks at, in metres a second.</summary>
    private const float SlowestMarking = 1.8f;

    /// <summary>A man further outside the lines than this jogs back onto the pitch, in metres.</summary>
    private const float OffPitch = 1f;

    /// <summary>
    /// Plans the run to a man's place, unless the run that was already planned for him in this state leads there as fast.
    /// </summary>
    /// <param name="ballPos">in the attacking frame of his team</param>
    public void MakeFormationRun(cPlayer player, v3d ballPos, cFormationOptions options)
    {
        float duration = match.nextStateTime - match.time;
        var kind = player.getIndyType(0f);
        player.formationPosChanged = true;
        if (player.moved && !player.willMakeFormationRun && kind is indyTypes.NONE or indyTypes.OCCUPIED)
        {
            v3d end = player.run.sections.Last.pos;
            player.formationPitchPos = new v3d(end.vx, end.vy, player.formationPitchPos.vz);
            player.makingIndependentRun = true;
            player.formationSpeed = v3d.dist(player.startPosition, player.getPosition(duration)) / duration;
            return;
        }
        bool sprints = player.team.IsChaser(player) || player.team.JoinsBreak(player);
        bool goesOn =
            player.willMakeFormationRun
            && kind == indyTypes.NONE
            && player.formationRunTarget == player.formationPitchPos
            && !player.currentFormationData.IsSet;
        if (!goesOn)
            player.formationPace = Pace(player, ballPos.vx, duration);
        float speed = sprints ? player.maxSpeed(true) : SpeedForRun(player, ballPos.vx);
        if (goesOn && speed == player.formationSpeed)
            return;
        player.willMakeFormationRun = true;
        player.formationRunTarget = player.formationPitchPos;
        player.formationSpeed = speed;

        float time = options.pause is { } pause
            ? RunAfterPause(player, pause, speed)
            : player.appendRun(player.formationPitchPos, 1, speed, 0f);
        var run = player.run;
        if (options.maxTime > 0f && time > 0f && time < options.maxTime && run.stop > 0.0001f)
            run.scale(options.maxTime / run.stop);
        if (run.stop == 0f)
        {
            player.playerMoved(false, false);
            player.move(player.formationPitchPos, 1, speed, 0f, 0f, 1f);
            run = player.run;
        }
        if (run.stop < duration)
            run.slowToStop(player.maxAccel() / 1.5f, 5f);
        player.runFromFormation = true;
        player.makingIndependentRun = false;
    }

    /// <summary>How fast his place and his duty ask him to be.</summary>
    private float Pace(cPlayer player, float ballX, float duration)
    {
        float topSpeed = player.maxSpeed(true),
            pace = match.seSetup.DEAD_BALL_PACE,
            relax = 1f;
        if (match.engineState < engineStates.OUT_OF_PLAY)
        {
            pace = match.seSetup.RELAXED_PACE;
            relax =
                Relaxation(player, ballX)
                * player.team.currentStateTactics!.inst!.workrateid.value switch
                {
                    WorkrateLow => 1.06f,
                    WorkrateHigh => 0.94f,
                    _ => 1f,
                };
        }
        float speed = topSpeed + Math.Clamp(relax, 0f, 1f) * (pace - topSpeed);
        // Whoever ran out after the ball or fetched it has to be back when play goes on.
        float least = cSoccerEngine.isOnPitch(player.startPosition, -OffPitch) ? 0.1f : match.seSetup.movements.jog;
        return MathF.Max(SpeedForDuty(player, ballX, speed, topSpeed, duration), least);
    }

    /// <summary>How slowly he may go: 0 at full speed, 1 at a jog.</summary>
    private float Relaxation(cPlayer player, float ballX)
    {
        var team = player.team;
        int direction = team.goalDirection;
        bool hasBall = match.teamInPlay == team.homeAway;
        float patience = Math.Clamp(team.patience, 0f, 1f);
        float startX = player.startPosition.vx * direction,
            targetX = player.formationPitchPos.vx * direction;

        float least = 0f,
            most = 0.9f,
            range = 0.8f + 0.2f * patience;
        if (player.CurrentlyIsOneOfTheseTacticalPos(POS_AM_AMLR_FC_FLR))
        {
            most = 0.7f;
            // Only the place is divided by 26, although one would expect it of the distance to the ball: forwards are tuned with it.
            if (hasBall)
                range = MathF.Min(0.5f + 0.5f * patience, 0.2f + 0.8f * Math.Clamp(ballX - targetX / 26f, 0f, 1f));
        }
        float reach = player.wideAttackingInfluence > 0.4f ? 12f : 15f;
        var setup = match.seSetup;
        float away = MathF.Max(v3d.dist(player.startPosition, player.formationPitchPos) - setup.PLACE_SLACK, 0f);
        float relax = 1f - Math.Clamp(away / (range * setup.RELAXED_RANGE * reach), least, most);

        if (player.CurrentlyIsOneOfTheseTacticalPos(POS_GK_DC_DLR_DM))
        {
            float ahead = ballX - startX;
            relax = hasBall
                ? ahead / 4f >= 0.3f
                    ? MathF.Min(ahead / 4f, relax)
                    : 0.3f
                : ahead / 3f >= 0f
                    ? MathF.Min(ahead / 3f, relax)
                    : 0f;
        }
        if (startX < ballX && targetX > ballX - 2f && player.CurrentlyIsOneOfTheseTacticalPos(POS_MC_AM_AMLR_FLR_FC))
        {
            relax = player.currentTacticalPos switch
            {
                TacticalPos.AMLR => MathF.Min(relax, 0.2f),
                TacticalPos.MC when player.currentTacticalRole is PlayerRoles.PLAYMAKER or PlayerRoles.BOX_TO_BOX => MathF.Min(relax, 0.2f),
                TacticalPos.AM or TacticalPos.FLR => MathF.Min(relax, 0.1f),
                TacticalPos.FC => 0f,
                _ => relax,
            };
        }
        relax +=
            (1f - relax)
            * player.currentTacticalRole switch
            {
                PlayerRoles.STOPPER or PlayerRoles.GENERAL_DEF or PlayerRoles.BALL_PLAYING_DEF => hasBall ? 0.3f : 0f,
                PlayerRoles.WINGER or PlayerRoles.ADV_PLAYMAKER or PlayerRoles.SUPPORT_STRIKER or >= PlayerRoles.TARGET_MAN => hasBall
                    ? 0f
                    : 0.5f,
                _ => 0f,
            };

        // In a side that defends with everybody, a man who is still on the wrong side of the ball hurries back.
        if (!hasBall && startX > ballX)
            relax *= 1f - 0.8f * team.HelpsOut * team.HelpsOut;

        if (player.currentTacticalPos == TacticalPos.GK)
            relax = 0.2f;
        if (
            match.engineState == engineStates.KEEPER_MAKING_SAVE
            && match.nextEngineState is engineStates.KEEPER_KICK_PREPARE or engineStates.OUT_OF_PLAY
        )
            relax = 0.9f;
        if (player.currentFormationData.formationAction == formationActions.MAKE_RUN)
            relax = 0.1f;
        if (team.formationReport.factors.defendersSprint)
        {
            if (player.currentTacticalPos is TacticalPos.DM or TacticalPos.DMLR)
                relax = MathF.Min(relax, 0.2f);
            else if (player.currentTacticalPos is TacticalPos.DC or TacticalPos.DLR)
                relax = 0f;
        }
        return relax;
    }

    private float SpeedForDuty(cPlayer player, float ballX, float speed, float topSpeed, float duration)
    {
        var duty = player.currentFormationData;
        if (player.formationRunSpeed != 0f && duty.formationAction == formationActions.NONE)
            return Speeds.ToPlace(v3d.dist(player.startPosition, player.formationPitchPos));
        if (duty.formationActionTargetPlayer is not { } target)
            return speed;
        int direction = player.team.goalDirection;
        float startX = player.startPosition.vx * direction,
            targetX = target.startPosition.vx * direction;
        switch (duty.formationAction)
        {
            case formationActions.PRESSURE_POB:
                return PressingSpeed(player, target, ballX, startX, targetX, topSpeed);
            case formationActions.MARKING when startX > targetX - 2f:
                return speed + Math.Clamp(target.threat, 0f, 1f) * (MathF.Min(1.1f * target.formationSpeed, topSpeed) - speed);
            case formationActions.MARKING:
                float needed =
                    v3d.dist(player.startPosition, player.formationPitchPos) / duration * (0.5f + 0.5f * Math.Clamp(target.threat, 0f, 1f));
                return MathF.Max(MathF.Min(needed, topSpeed), SlowestMarking);
            default:
                return speed;
        }
    }

    /// <summary>
    /// How fast he closes down the man on the ball. That begins at some distance from his own goal line and is at its most at a shorter one.
    /// </summary>
    private float PressingSpeed(cPlayer player, cPlayer target, float ballX, float startX, float targetX, float topSpeed)
    {
        var setup = match.seSetup;
        (float from, float full) = player.team.Inst.pressingid.value switch
        {
            PressingOwnArea => (48f, 38f),
            // So many stand behind him that he can go at the ball far up the pitch.
            PressingOwnHalf when player.team.DefendsWithAll => (90f, 70f),
            PressingOwnHalf => (70f, 38f),
            PressingAllOver => (cGameutil.Lerp(70f, 110f, player.HuntingLegs), cGameutil.Lerp(38f, 80f, player.HuntingLegs)),
            _ => (67f, 47f),
        };
        float press = Math.Clamp((from - (ballX + cSoccerEngine.pitchHalfLength)) / (from - full), 0f, 1f);
        (float behind, float ahead, float farAhead) = player.CurrentlyIsOneOfTheseTacticalPos(POS_DLR_DMLR_MLR)
            ? (-4f, 2f, 6f)
            : (-2f, 5f, 10f);
        float near = startX + behind - press * behind;
        float far = startX + ahead + press * (farAhead - ahead);
        float will = 1f - (near - targetX) / (near - far);
        if (targetX > cSoccerEngine.pitchHalfMinusThird)
            will *= setup.PRESSURE_PLAYER_FINAL_THIRD_MULTIPLIER;
        float low =
            6f
            * (setup.PRESSURE_PLAYER_MIN_SPEED_LOW + press * (setup.PRESSURE_PLAYER_MIN_SPEED_HIGH - setup.PRESSURE_PLAYER_MIN_SPEED_LOW));
        float high =
            topSpeed
            * (setup.PRESSURE_PLAYER_MAX_SPEED_LOW + press * (setup.PRESSURE_PLAYER_MAX_SPEED_HIGH - setup.PRESSURE_PLAYER_MAX_SPEED_LOW));
        float share = Math.Clamp(will, 0f, 1f) + target.threat * setup.PRESSURE_PLAYER_SMOOTHNESS_MARKING_THREAT;
        float speed = low + Math.Clamp(share, 0f, 1f) * (high - low);
        if (player.team.HuntsTogether && ballX > 0f)
            speed += player.HuntingLegs * (topSpeed - speed);
        // A man who runs at the defence with the ball has to be caught, not escorted.
        float running = -target.startVelocity.vx * player.team.goalDirection;
        return running > 4.5f ? MathF.Max(speed, MathF.Min(1.25f * v3d.length(target.startVelocity), topSpeed)) : speed;
    }

    /// <summary>
    /// How fast he makes a run without the ball. He holds back while the man on the ball poses no threat and the team has time.
    /// </summary>
    private float SpeedForRun(cPlayer player, float ballX)
    {
        if (player.playerDecisions is not { decisionSet: eDecisionSet.ATTACKING } decisions)
            return player.formationPace;
        float drawn = match.soccerEngine.rand.Float();
        (float share, float least) = (eAttackingDecisions)decisions.bestDecisionIndex switch
        {
            eAttackingDecisions.FORWARD_RUN_PEEL_AWAY => (0.6f, 0.2f),
            eAttackingDecisions.FORWARD_RUN_BETWEEN_LINES => (0.45f, 0.4f),
            eAttackingDecisions.FORWARD_RUN_MIDFIELD => (0.55f, 0.25f),
            eAttackingDecisions.RUN_INTO_BOX => (0.5f, 0.5f),
            eAttackingDecisions.OVERLAPPING_RUN => (0.5f, 0.4f),
            eAttackingDecisions.SHOW_FOR_PASS or eAttackingDecisions.LOOK_FOR_SPACE => (0.6f, 0.3f),
            _ => (-1f, 0f),
        };
        if (share < 0f)
            return player.formationPace;
        float carrierThreat = match.currentlyPlayerWithBall ? match.playerWithBall!.threat : 0f;
        float will = MathF.Max(carrierThreat, 1f - player.team.patience);
        float weight = cGameutil.ApplyWeight(ballX > cSoccerEngine.pitchHalfMinusThird ? 0.4f : 0.7f, will);
        float speed = player.maxSpeed(true) * (weight * share + least + 0.1f * drawn);
        // A run into the box is not slowed to the pace of the shape, or only forwards would be there when a cross comes.
        bool waits = decisions.bestDecisionIndex != (int)eAttackingDecisions.RUN_INTO_BOX;
        return waits ? MathF.Min(player.formationPace, speed) : speed;
    }

    /// <summary>Brakes, waits for a random time, and then goes.</summary>
    private float RunAfterPause(cPlayer player, cRange pause, float speed)
    {
        var run = player.SpareRun();
        run.runToStop(player.getPosition(0f), player.startVelocity, 1.5f * player.maxAccel());
        run.addSection(run.stop, run.position(run.stop), default);
        run.stop += match.soccerEngine.rand.minMax(pause);
        player.setRun(run);
        return cRun.append(player, player.formationPitchPos, speed, player.maxAccel(), 1, 1f).stop;
    }
}
