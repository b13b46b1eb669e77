namespace ME;

/// <content>Making one state after another.</content>
public sealed partial class cMatch
{
    private const float ShortestState = 0.01f;

    private readonly List<cPlayer> turning = [];

    /// <summary>Makes the next state. The match's event in the queue calls this.</summary>
    public void generateState()
    {
        var last = Newest;
        if (currentState != last || soccerEngine.host.debug.debugReloadStates)
            loadState(last);
        simTime = time;
        prepareNextState();
        simTime = time;
        runState();
        saveState();
        instructionsDue = false;
        checkMinorityReport();
        runToNewRun(time, nextStateTime);
        KeepLines(Newest);
        soccerEngine.host.StateMade(this);
    }

    private void prepareNextState()
    {
        float interval = nextStateTime - time;
        ball.startPosition = ball.getPosition(interval);
        foreach (var team in teams)
        {
            team.squad.update(nextStateTime);
            team.prepareNextState(interval);
        }

        // While the same man keeps the ball, the man who had it before him stays the previous one.
        bool keepsBall =
            nextPlayerOnBall == playerOnBall
            && teamInPlay == prevTeamInPlay
            && nextEngineState is engineStates.PLAYER_IN_CONTROL or engineStates.GOAL;
        if (!keepsBall)
            prevPlayerOnBall = playerOnBall;
        prevTeamInPlay = teamInPlay;
        prevAction = action;
        prevStateTime = time;
        prevEngineState = engineState;
        prevEngineStateInfo = engineStateInfo;

        time = nextStateTime;
        engineState = nextEngineState;
        engineStateInfo = nextEngineStateInfo;
        teamInPlay = nextTeamInPlay;
        playerOnBall = nextPlayerOnBall;
        if (teamInPlay != prevTeamInPlay && teamInPlay != TeamID.UNDEFINED && engineState is engineStates.PLAYER_IN_CONTROL)
            teams[(int)teamInPlay].NoteBallWon();
        nextTeamInPlay = TeamID.UNDEFINED;
        nextPlayerOnBall = 0;
        nextEngineState = 0;
        nextEngineStateInfo = null;
        nextStateTime = 0f;
        action = actions.NONE;
        fiftyFiftyState = false;
        attackers = defenders = null;
        teamIntentsCalculated = false;
    }

    private void runState()
    {
        if (engineState == 0)
            throw new InvalidOperationException($"Nothing follows {engineStates.GetConstantName(prevEngineState)} ({prevEngineState}).");
        if (soccerEngine.host.debug.debugStandstill)
            engineState = engineStates.DEBUG_STANDSTILL;
        currentSetPiece = eFormationSetPiece.NONE;
        formationParams.Reset();
        FindPlayerWithBall();
        NoteCarrier();
        if (teamInPlay == TeamID.UNDEFINED)
            teamInPlay = TeamID.HOME;
        // A man who is still busy with a slide or a fall can't play the ball, so it becomes free. At goals and dead balls play waits for
        // him.
        if (
            playerOnBall != 1
            && currentlyPlayerWithBall
            && playerWithBall!.isIndependent(0f)
            && engineState is engineStates.PLAYER_IN_CONTROL or engineStates.INTERCEPT
        )
            engineState = engineStates.FREE_BALL;

        if (prevEngineState == engineStates.MATCH_END_DEPART)
        {
            WalkToTunnel();
            LetBallRoll();
            Continue(
                new cPlayResult
                {
                    t = 5f,
                    engineState = engineStates.MATCH_END_DEPART,
                    engineStateInfo = engineStateInfo,
                    teamInPlay = teamInPlay,
                    action = actions.NONE,
                    playerOnBall = playerOnBall,
                }
            );
        }
        else if (engineState >= engineStates.SHOOTOUT_PREPARE)
        {
            Continue(processShootout());
        }
        else
        {
            RunPlay();
        }
        FinishState();
    }

    private void FindPlayerWithBall()
    {
        currentlyPlayerWithBall = false;
        if (teamInPlay != TeamID.UNDEFINED && teams[(int)teamInPlay].players.TryGetValue(playerOnBall, out var onBall))
        {
            playerWithBall = onBall;
            currentlyPlayerWithBall = true;
        }
        else if (prevPlayerOnBall != 0 && prevTeamInPlay != TeamID.UNDEFINED)
        {
            playerWithBall = teams[(int)prevTeamInPlay].players.GetValueOrDefault(prevPlayerOnBall);
        }
    }

    private void NoteCarrier()
    {
        if (engineState >= engineStates.OUT_OF_PLAY)
            carrier = null;
        else if (engineState == engineStates.PLAYER_IN_CONTROL && currentlyPlayerWithBall && playerWithBall != carrier)
            (carrier, carriedFrom) = (playerWithBall, ball.startPosition);
    }

    private void RunPlay()
    {
        int before = engineState;
        CheckPeriodEnd();
        bool whistled = engineState != before;
        if (!whistled)
        {
            if (instructionsDue && Period[periodVar.END_MARK] == 0f)
                triggerInstructionState();
            Dispatch();
        }
        nextStateTime = MathF.Max(nextStateTime, time + ShortestState);
        foreach (var team in teams)
            team.UpdatePreviousTeammate();
        if (formationParams.isSet)
        {
            CalculateAttackers(TeamID.UNDEFINED);
            formation.CalculateFormations(attackers!, defenders!, formationParams.ballPos);
            GatherMatchData(time);
            formationParams.team!.formationsToBallPos(formationParams);
        }
        physio.physioRunState();
        medics.medicRunState();
    }

    private void Dispatch()
    {
        switch (engineState)
        {
            case engineStates.GOAL
            or engineStates.OUT_OF_PLAY
            or engineStates.GOAL_CELEBRATION
            or engineStates.END_GOAL_CELEBRATION
            or engineStates.KICKOFF_RETURN:
                Continue(processOutOfPlay());
                break;
            case engineStates.FREE_BALL:
                Continue(processFreeBall());
                break;
            case engineStates.SLIDING_TACKLE:
                Continue(processSlidingTackle());
                break;
            case engineStates.HITTING_POST:
                Continue(processHittingPost());
                break;
            case engineStates.MATCH_END
            or engineStates.MATCH_END_DEPART
            or engineStates.HALF_END_DEPART
            or engineStates.HALF_END_DEPART_END:
                Continue(processEndOfHalf());
                break;
            case engineStates.DEBUG_STANDSTILL:
                Continue(debugStandstill());
                break;
            default:
                foreach (var team in teams)
                    team.runState();
                break;
        }
    }

    private void Continue(cPlayResult result)
    {
        nextEngineState = result.engineState;
        nextEngineStateInfo = result.engineStateInfo;
        nextTeamInPlay = result.teamInPlay;
        nextPlayerOnBall = result.playerOnBall;
        nextStateTime = time + result.t;
        action = result.action;
    }

    /// <summary>Keeps everybody still until the switch is off, except the tagged man, who runs to his target.</summary>
    private cPlayResult debugStandstill()
    {
        var debug = soccerEngine.host.debug;
        if (debug is { taggedPlayer: { } tagged, refTarget: { } target })
            tagged.move(target, 1, tagged.maxSpeed(true), 0f, 0f, 1f);
        formationsToStandstill(0f);
        bool still = debug.debugStandstill;
        return new cPlayResult
        {
            t = 0.1f,
            engineState = still ? engineStates.DEBUG_STANDSTILL : engineStates.PLAYER_IN_CONTROL,
            engineStateInfo = engineStateInfo,
            teamInPlay = teamInPlay,
            action = actions.NONE,
            playerOnBall = playerOnBall,
        };
    }

    /// <summary>The man who has the ball next decides what to do with it before he gets it.</summary>
    private void FinishState()
    {
        float interval = nextStateTime - time;
        TurnMen(interval);
        if (nextEngineState is engineStates.PLAYER_IN_CONTROL or engineStates.INTERCEPT)
        {
            var next = teams[Math.Max((int)nextTeamInPlay, 0)];
            if (!next.players.TryGetValue(nextPlayerOnBall, out var player))
            {
                nextPlayerOnBall = next.getClosePlayer(ball.getPosition(interval), interval, null);
                player = next.players[nextPlayerOnBall];
            }
            if (plan is null)
                ChoosePlan(next, player, interval);
            player.runPlan(plan!, interval);
        }
        foreach (var team in teams)
        {
            team.setDribbleCount();
            team.CountShotFaced();
        }
        prevBallPos = ball.getPosition(0f);
    }

    /// <summary>Players for whom no turn was ordered look where play takes them.</summary>
    private void TurnMen(float interval)
    {
        turning.Clear();
        foreach (var team in teams)
        {
            foreach (var player in team.teamPos.Values)
            {
                if (!player.rot.flag)
                    turning.Add(player);
            }
        }
        cPlayer.updateRotation(turning, interval);
    }

    private void ChoosePlan(cTeam next, cPlayer player, float interval)
    {
        if (!formationParams.isSet)
        {
            next.CreateQuickTeamPos();
            next.otherTeam.CreateQuickTeamPos();
            next.StoreStateEndPositions(true);
            next.otherTeam.StoreStateEndPositions(false);
        }
        plan = player.selectPlan(specialShotTypes.OPEN_PLAY, interval);
        planIndex = 0;
        next.UpdateStructure();
        next.UpdateEnergy();
        next.otherTeam.UpdateStructure();
        next.otherTeam.UpdateEnergy();
        next.UpdatePatience(plan, interval);
        next.otherTeam.RegenPatience(interval);
    }

    private void runToNewRun(float from, float to)
    {
        foreach (var team in teams)
        {
            foreach (var player in team.players.Values)
                player.runToNewRun(from, to);
        }
    }
}
