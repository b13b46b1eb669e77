namespace ME;

/// <content>Closing down the man on the ball.</content>
public sealed partial class cTeam
{
    /// <summary>With the ball further than this from the middle of the pitch, nobody comes to help the first presser.</summary>
    private const float DoubleUpWidth = 22.15f;

    /// <summary>The factor for the distance to the ball of a man who is told to press.</summary>
    private const float HuntersShare = 0.5f;

    /// <summary>How many seconds ahead of a man who runs with the ball an opponent steps into his way.</summary>
    private const float CutOffTime = 1.2f;

    /// <summary>
    /// How far a man may carry the ball before a defender leaves his own man to stop him, and from how far off, in metres.
    /// </summary>
    private const float LongestRun = 15f,
        RunStoppedFrom = 25f;

    /// <summary>How near to its goal line a side that waits before its own area lets the ball come before it presses, in metres.</summary>
    private const float WaitsFor = 60f;

    /// <summary>
    /// Whether the whole side presses together in the opponents' half: it is told to press all over, and its back line to follow.
    /// </summary>
    internal bool HuntsTogether => Inst.pressingid.value == PressingAllOver && Inst.backline.value == BacklineVeryHigh;

    /// <summary>Who closes down the man on the ball in this state.</summary>
    public cPlayer? pressuringPlayer;

    /// <summary>What the team does without the ball in this state.</summary>
    public void BuildDefensivePlan(cFormationParams formationParams)
    {
        foreach (var player in QuickTeam)
            player.SelectOffBallDecision(formationParams.time);
        foreach (var opponent in otherTeam.QuickTeam)
            opponent.DetermineMarkingPriority();
        var debug = soccerEngine.host.debug;
        bool presses =
            debug.debugPressurePOBEnabled
            && match.currentSetPiece == eFormationSetPiece.NONE
            && (Inst.pressingid.value != PressingOwnArea || FromOwnGoal(match.ball.startPosition) < WaitsFor);
        pressuringPlayer = null;
        if (presses)
            pressuringPlayer = PressurePlayerOnball(true, null);
        if (debug.debugMarkingEnabled)
            StayGoalside();
        if (presses && pressuringPlayer is { } first && MathF.Abs(formationParams.ballPos.vy) < DoubleUpWidth && NeedsSecondPresser(first))
            PressurePlayerOnball(false, first);
        if (presses)
            StopRunner();
        KeeperCharge(formationParams.ballPos);
    }

    /// <summary>
    /// Whether a second man presses: the ball is past the first one, the man who has it is as good as through, or the side presses in the
    /// opponents' half and still has the energy for it. Where the back line doesn't follow, two pressers leave a gap behind them, so that
    /// the second one goes only while he is fresh.
    /// </summary>
    private bool NeedsSecondPresser(cPlayer first) =>
        (
            Inst.pressingid.value == PressingAllOver
            && first.HuntingLegs > (HuntsTogether ? 0.3f : 0.6f)
            && match.ball.startPosition.vx * goalDirection > 0f
        )
        || match.ball.startPosition.vx * goalDirection < first.startPosition.vx * goalDirection
        || (match.currentlyPlayerWithBall && match.playerWithBall!.threat > match.seSetup.PRESSURE_PLAYER_THREAT_DOUBLE_UP);

    /// <summary>Chooses a presser and sends him.</summary>
    /// <param name="useIntended">
    /// whether this is the first man, who goes at the man on the ball; a second one covers the way to the goal
    /// </param>
    private cPlayer? PressurePlayerOnball(bool useIntended, cPlayer? firstPresser)
    {
        if (
            FindPlayerToPress(useIntended) is not { } target
            || target.team == this
            || match.ball.getPlayer(0f) is cPlayer { currentTacticalPos: TacticalPos.GK }
        )
            return null;
        v3d centre = useIntended
            ? target.startPosition + target.startVelocity * CutOffTime
            : v3d.distanceFrom(target.stateEndPosition, 3f, soccerEngine.places.goal[dirIndex]);
        if (
            !useIntended
            && firstPresser is not null
            && firstPresser.startPosition.vx * goalDirection < target.startPosition.vx * goalDirection - 4f
        )
            return null;
        if (ChoosePresser(target, centre, useIntended, firstPresser) is not { } presser)
            return null;
        SendToPress(presser, target);
        return presser;
    }

    /// <summary>Stops a man who has carried the ball far: the nearest man in front of him goes to meet him, whomever he marks.</summary>
    private void StopRunner()
    {
        if (
            match.carrier is not { } runner
            || runner != match.playerWithBall
            || runner.team == this
            || v3d.distXY(match.carriedFrom, match.ball.startPosition) < LongestRun
        )
            return;
        v3d soon = runner.startPosition + runner.startVelocity * CutOffTime;
        cPlayer? nearest = null;
        float shortest = RunStoppedFrom;
        foreach (var player in QuickTeam)
        {
            if (
                player.IsGoalkeeper
                || player == pressuringPlayer
                || player.startPosition.vx * goalDirection > runner.startPosition.vx * goalDirection
                || player.isIndependent(0f)
            )
                continue;
            float distance = v3d.dist(player.startPosition, soon);
            if (distance >= shortest)
                continue;
            shortest = distance;
            nearest = player;
        }
        if (nearest is not null)
            SendToPress(nearest, runner);
    }

    private void SendToPress(cPlayer presser, cPlayer target)
    {
        presser.currentFormationData.formationAction = formationActions.PRESSURE_POB;
        presser.currentFormationData.formationActionTargetPlayer = target;
        formationReport.formationPositions[presser.teamPos - 1] = PressingPlace(presser, target);
    }

    private cPlayer? FindPlayerToPress(bool useIntended)
    {
        if (
            match.teamInPlay == TeamID.UNDEFINED
            || !match.teams[(int)match.teamInPlay].players.TryGetValue(match.playerOnBall, out var target)
        )
            return null;
        bool changesHands =
            match.nextTeamInPlay != TeamID.UNDEFINED
            && (match.nextPlayerOnBall != match.playerOnBall || match.nextTeamInPlay != match.teamInPlay || match.fiftyFiftyState);
        if (!changesHands)
            return target;
        if (!useIntended)
            return null;
        return match.teams[(int)match.nextTeamInPlay].players.TryGetValue(match.nextPlayerOnBall, out var receiver) ? receiver : target;
    }

    private cPlayer? ChoosePresser(cPlayer target, v3d centre, bool useIntended, cPlayer? firstPresser)
    {
        const float searched = 20f;
        float targetStart = target.startPosition.vx * goalDirection,
            targetEnd = target.stateEndPosition.vx * goalDirection;
        float targetSoon = MathF.Min(targetStart + (targetEnd - targetStart) * 0.4f, centre.vx * goalDirection);
        float upfield = Clamp01((targetEnd + cSoccerEngine.pitchHalfLength - 26.5f) / cSoccerEngine.pitchThirdLength);
        cPlayer? best = null;
        float shortest = float.PositiveInfinity;
        foreach (var player in QuickTeam)
        {
            if (player.teamPos == 1 || v3d.distSquared(player.startPosition, centre) >= searched * searched)
                continue;
            if (player.isIndependent(0f) && player.isOnGround(0f))
                continue;
            float start = player.startPosition.vx * goalDirection,
                end = player.stateEndPosition.vx * goalDirection;
            float stepsOut = player.currentTacticalPos switch
            {
                TacticalPos.DC or TacticalPos.DLR => 7f + 5f * upfield,
                TacticalPos.DM => 9f + 3f * upfield,
                TacticalPos.DMLR => 11f + 2f * upfield,
                _ => 14f,
            };
            if (targetSoon - (start + (end - start) * 0.4f) > stepsOut)
                continue;
            if (
                !useIntended
                && (
                    player == firstPresser
                    || player.currentFormationData
                        is { formationAction: formationActions.MARKING, formationActionTargetPlayer.threat: >= 0.8f }
                )
            )
                continue;
            float distance = v3d.dist(useIntended ? player.startPosition : player.stateEndPosition, centre);
            float chase = start - targetStart - 1f;
            if (chase > 0f)
                distance *= 1f + 1.5f * MathF.Min(chase / 5f, 1f);
            if (player.currentTacticalRole == PlayerRoles.BALL_WINNING_MID)
                distance *= HuntersShare;
            if (distance >= shortest)
                continue;
            shortest = distance;
            best = player;
        }
        return best;
    }

    /// <summary>Where he meets his man: between him and the goal. The worse he marks, the nearer to the goal.</summary>
    private v2d PressingPlace(cPlayer presser, cPlayer target)
    {
        var setup = match.seSetup;
        float close = setup.PRESSURE_PLAYER_CLOSE_DISTANCE,
            wide = setup.PRESSURE_PLAYER_DISTANCE;
        v3d start = target.startPosition,
            end = target.stateEndPosition;
        v3d goal = soccerEngine.places.GetClosestGoalLinePoint(dirIndex, end),
            fromGoal = v3d.normalize(start - goal);
        float apart = v3d.dist(start, presser.startPosition);
        float standoff = wide - (wide - close) * Clamp01((apart + close) / (close + setup.PRESSURE_PLAYER_CLOSE_START));
        float pace = presser.maxSpeed(true) * setup.PRESSURE_PLAYER_ESTIMATED_SPEED;
        float targetSpeed = v3d.length(target.getVelocity(match.nextStateTime - match.time));
        float hurry = Math.Clamp(Trig.Pow(targetSpeed / target.maxSpeed(true), 0.7f), 0.2f, 0.9f);
        v3d meeting = FirstOrderIntercept(
            presser.startPosition,
            default,
            pace,
            end,
            -fromGoal * (standoff * pace * hurry),
            goal,
            -standoff
        );
        meeting -= fromGoal * Math.Clamp(apart / 5f, 1f, 4f);

        v2d astray = presser.RandomPointInCircle(0.8f, 0.8f, 11, 12);
        float careless = 1f - Clamp01(presser.attributes.marking.value);
        meeting.vx -= MathF.Abs(astray.x) * careless * goalDirection;
        meeting.vy -= astray.y * careless;

        float closeIn = MathF.Min(1f - MathF.Min(v3d.dist(meeting, presser.startPosition) / 3f, 1f), 0.8f);
        meeting = v3d.pitchPos(goalDirection, v3d.Lerp(meeting, end, closeIn));
        float furthest = MathF.Abs(meeting.vy) > 7.15f ? 51f : 50f;
        return new v2d(Math.Clamp(meeting.vx, -furthest, furthest), Math.Clamp(meeting.vy, -37f, 37f));
    }
}
