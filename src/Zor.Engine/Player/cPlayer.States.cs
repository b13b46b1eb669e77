namespace ME;

/// <content>Takes him from one state to the next, saves him and goes back to what was saved.</content>
public sealed partial class cPlayer
{
    /// <summary>How hard a turn is braked when no other follows it.</summary>
    private const float TurnBrake = 30f;

    /// <summary>By how much the times of a run and of its state can differ though they are meant to be the same.</summary>
    private const float RoundingTime = 0.002f;

    public cPlayerActions playerActions { get; } = new();

    /// <summary>The number of the opponent who closes him down.</summary>
    public int blockerNum { get; set; }

    public bool standOff { get; set; }

    /// <summary>Starts the next state where this one leaves him, and lets him finish what he is busy with.</summary>
    /// <param name="nextStateInterval">how long this state lasts</param>
    /// <param name="teamPos">his place in the next one</param>
    public void prepareNextState(float nextStateInterval, int teamPos)
    {
        startPosition = ClampXY(newRun.positionAbs(match.nextStateTime), 150f);
        startVelocity = ClampXY(newRun.velocityAbs(match.nextStateTime), Speeds.sprintSpeed);
        maxiAccel = maxAccel();
        maxiSpeed = maxInterceptSpeed = maxSpeed(true);
        playerMoved(false, false);
        blockerNum = 0;
        prevRotationData = currRotationData;
        currRotationData = default;
        currentFormationData.Clear();

        this.teamPos = teamPos;
        currentTacticalPos = GetTacticalPos();
        currentTacticalRole = GetPlayerRole();
        prevFormationNoise = formationNoise;
        formationNoise = default;
        runFromFormation = willMakeFormationRun = false;
        type = getPlayerType();

        var kind = getIndyType(0f);
        if (kind == indyTypes.OCCUPIED)
        {
            startVelocity = getVelocity(nextStateInterval);
            StartRun(nextStateInterval);
            playerMoved(true, false);
        }
        else if (kind != indyTypes.NONE)
        {
            purifyIndependent(match.time);
            // A plan on the match-long time line ends with its state.
            if (!run.used || !run.chopStart(nextStateInterval))
                setIndependent(indyTypes.NONE, 0f, 0f);
            playerMoved(true, false);
        }
        if (!isIndependent(0f))
        {
            StartRun(nextStateInterval);
            playerMoved(false, false);
        }
        var (angle, turning) = rot.Turning(nextStateInterval);
        rot.slowToStop(angle, turning, TurnBrake);
        playerActions.Advance(nextStateInterval);
    }

    /// <summary>Saves all that the next state depends on, in an old record if one is given.</summary>
    public cPlayerState saveState(cPlayerState? oldState)
    {
        var state = oldState ?? new cPlayerState();
        saveState(state.personState);
        state.playerNum = playerNum;
        state.teamPos = teamPos;
        state.type = type;
        state.freshness = freshness;
        state.startTime = startTime;
        state.workDone = workDone;
        state.energy = energy;
        state.dribbleChain = dribbleChain;
        state.blockerNum = blockerNum;
        state.standingOff = standOff;
        state.playerActions.copyFrom(playerActions);
        state.currRotationData = currRotationData;
        state.prevRotationData = prevRotationData;
        state.tacticalPos = currentTacticalPos;
        state.tacticalRole = currentTacticalRole;

        state.makeNewDecision = makeNewDecision;
        state.prevDecisionSet = prevDecisionSet;
        if (playerDecisions is null)
            state.decision = cDecisionMemory.None;
        else
            playerDecisions.Remember(match.time, out state.decision);

        state.formationReactionTime = formationReactionTime;
        state.independentRun = makingIndependentRun;
        state.formationPosBaseShape = formationPosBaseShape;
        state.formationPosition = formationPosition;
        state.formationPitchPos = formationPitchPos;
        state.formationSpeed = formationSpeed;
        state.wideAttackingInfluence = wideAttackingInfluence;
        state.lastFormationFromBallPos = lastFormationFromBallPos;
        state.formationNoise = formationNoise;
        state.prevFormationNoise = prevFormationNoise;
        state.noiseSeedUpdateTime = noiseSeedUpdateTime;
        formationNoiseValues.CopyTo(state.formationNoiseValues, 0);
        state.stateEndPosition = stateEndPosition;
        state.threat = threat;
        return state;
    }

    /// <summary>Makes him what he was in a saved state.</summary>
    public void loadState(cPlayerState state)
    {
        loadState(state.personState);
        playerNum = state.playerNum;
        teamPos = state.teamPos;
        type = state.type;
        startPosition = getPosition(0f);
        startVelocity = getVelocity(0f);
        playerMoved(false, false);
        freshness = state.freshness;
        startTime = state.startTime;
        workDone = state.workDone;
        energy = state.energy;
        dribbleChain = state.dribbleChain;
        blockerNum = state.blockerNum;
        standOff = state.standingOff;
        playerActions.copyFrom(state.playerActions);
        currRotationData = state.currRotationData;
        prevRotationData = state.prevRotationData;
        currentTacticalPos = state.tacticalPos;
        currentTacticalRole = state.tacticalRole;

        makeNewDecision = state.makeNewDecision;
        prevDecisionSet = state.prevDecisionSet;
        playerDecisions = GetDecisionSet(state.decision.decisionSet);
        playerDecisions?.Recall(state.decision);

        formationReactionTime = state.formationReactionTime;
        makingIndependentRun = state.independentRun;
        formationPosBaseShape = state.formationPosBaseShape;
        formationPosition = state.formationPosition;
        formationPitchPos = state.formationPitchPos;
        formationSpeed = state.formationSpeed;
        wideAttackingInfluence = state.wideAttackingInfluence;
        lastFormationFromBallPos = state.lastFormationFromBallPos;
        formationNoise = state.formationNoise;
        prevFormationNoise = state.prevFormationNoise;
        noiseSeedUpdateTime = state.noiseSeedUpdateTime;
        state.formationNoiseValues.CopyTo(formationNoiseValues, 0);
        stateEndPosition = state.stateEndPosition;
        threat = state.threat;
    }

    public override void KeepLines(cStateLines lines, float time)
    {
        base.KeepLines(lines, time);
        indyList.Keep(lines.independent, time);
        form.formList.Keep(lines.form, time);
        confidence.matchList.Keep(lines.confidence, time);
        foreach (var animation in animationList)
            lines.animations.Add((this, animation));
    }

    public override void RestoreLines(cStateLines lines, int line, float time)
    {
        base.RestoreLines(lines, line, time);
        indyList.Restore(lines.independent[line], time);
        form.formList.Restore(lines.form[line], time);
        confidence.matchList.Restore(lines.confidence[line], time);
        animationList.Clear();
        foreach (var (man, animation) in lines.animations)
        {
            if (man == this)
                animationList.Add(animation);
        }
    }

    /// <summary>Adds the run of the state just made to his match-long time line. After the run he stands until the next state.</summary>
    public void runToNewRun(float time, float nextTime)
    {
        if (!run.used || run.numSections == 0)
        {
            // A man who has braked or sped up in his last plan goes on at the speed that he had at its end.
            if (newRun.stop < nextTime && newRun.sections.Last.acc != default)
                newRun.addSection(nextTime - newRun.stop, newRun.endPosition(), newRun.endVelocity());
            if (getIndyType(0f) != indyTypes.OCCUPIED)
                newRun.stop = MathF.Max(newRun.stop, match.nextStateTime);
            return;
        }
        newRun.chopEnd(time);
        newRun.stop = MathF.Max(newRun.stop, time);
        int last = run.numSections - 1;
        for (int i = 0; i <= last; i++)
        {
            ref var section = ref run.sections[i];
            float end = i < last ? run.sections[i + 1].t : run.stop;
            newRun.addSection(end - section.t, section.pos, section.vel, section.acc);
        }
        // A man who arrives just as the state ends is still running then. Rounding must not end his run a hair too early.
        if (MathF.Abs(nextTime - newRun.stop) < RoundingTime)
            newRun.stop = nextTime;
        newRun.addSection(nextTime - newRun.stop, run.position(run.stop), default);
        newRun.stop = nextTime;
    }

    private static v3d ClampXY(v3d v, float most) => new(Math.Clamp(v.vx, -most, most), Math.Clamp(v.vy, -most, most), v.vz);
}
