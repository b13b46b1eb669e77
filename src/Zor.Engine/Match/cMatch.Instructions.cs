namespace ME;

/// <content>Stops play at a dead ball to carry out the changes of tactics that wait.</content>
public sealed partial class cMatch
{
    /// <summary>Carries out waiting changes at the next state, even while the ball is in play.</summary>
    public bool forceSub;

    /// <summary>
    /// Whether the user himself waits for the changes of his side. They then also come at a free kick and not only when the ball has left
    /// the pitch, and outlast a knock to a man who plays on.
    /// </summary>
    public bool isUserWaiting;

    internal static StateInfo CreateInstructionInfo(
        TeamID team,
        TeamID doneTeam,
        cPendingRes pending,
        int preInstEs,
        StateInfo? preInstEsi
    ) =>
        new()
        {
            type = "inst",
            team = team,
            doneTeam = doneTeam,
            playersOff = pending.subs[0],
            playersOn = pending.subs[1],
            swapsOff = pending.swaps[0],
            swapsOn = pending.swaps[1],
            instChanges = pending.instChanges,
            preInstEs = preInstEs,
            preInstEsi = preInstEsi,
        };

    internal static int FirstInstructionState(cPendingRes pending)
    {
        if (pending.subs[0].Count > 0 || pending.swaps[0].Count > 0)
            return engineStates.SUB_START;
        return pending.instChanges < 0 ? engineStates.TACTICS_FAIL : engineStates.INST_START;
    }

    private void triggerInstructionState()
    {
        var waiting = new List<(TeamID side, cPendingRes pending)>();
        foreach (var squad in squads)
        {
            if (!squad.hasPendingInstructions())
                continue;
            var pending = squad.testPendingInstructions();
            if (pending is { success: true, hasChanges: true })
                waiting.Add((squad.homeAway, pending));
            else
                squad.clearPendingChanges();
        }
        if (waiting.Count == 0)
            return;
        // The draw of the side that goes first must not change the rest of the match.
        int seed = soccerEngine.rand.getSeed();
        (TeamID first, cPendingRes changes) = soccerEngine.rand.list(waiting);
        soccerEngine.rand.setSeed(seed);
        if (halfStart)
        {
            foreach (var (side, pending) in waiting)
            {
                if (side == managedTeam)
                    teams[(int)side].halftimeInstructions(pending);
            }
            return;
        }
        foreach (var (side, _) in waiting)
            squads[(int)side].BeginChanges();
        // The taker of a free kick may go off, or another may be named, so he is chosen again.
        if (engineStateInfo is { type: "freeKick" } kick)
            kick.takerNum = null;
        ball.stop();
        engineStateInfo = CreateInstructionInfo(first, first, changes, engineState, engineStateInfo);
        engineState = engineStates.TACTICS_PREPARE;
        foreach (var team in teams)
        {
            foreach (var player in team.players.Values)
            {
                player.syncToState();
                player.standStill(0.1f);
            }
        }
        Continue(
            new cPlayResult
            {
                t = 2f,
                engineState = FirstInstructionState(changes),
                engineStateInfo = engineStateInfo,
                teamInPlay = teamInPlay,
                action = actions.NONE,
                playerOnBall = playerOnBall,
            }
        );
    }
}
