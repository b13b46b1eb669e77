namespace ME;

/// <content>Enters what is shown into the record of the match.</content>
public sealed partial class cMatch
{
    /// <summary>The last shot, and what it was counted as, until somebody has the ball or it is out of play.</summary>
    private (cPlayerID By, string CountedAs) looseShot;

    /// <summary>
    /// What the shot behind a goal was counted as when it came off a man or the frame; null for one that is not counted yet.
    /// </summary>
    public string? EarlierOutcome(cState goalState) =>
        goalState.prevAction != actions.SHOOT && looseShot.By == goalState.infoThen!.goal!.Value.scorer ? looseShot.CountedAs : null;

    private void RecordState(cState state)
    {
        var info = state.infoThen;
        float now = MathF.Floor(state.time);
        switch (state.engineState)
        {
            case engineStates.KICK_OFF:
                matchStats.registerTimingEvent(now, cMatchSetup.CONST_TIMING_KO);
                break;
            case engineStates.SHOOTOUT_IN_PLAY:
                matchStats.updateShootout(info!.order!, info.goals!);
                return;
            case engineStates.MATCH_END or engineStates.MATCH_END_DEPART:
                matchStats.registerTimingEvent(now, cMatchSetup.CONST_TIMING_FT);
                return;
            case engineStates.GOAL:
                RecordGoal(state);
                RecordPossession(state);
                return;
            case engineStates.CORNER:
                matchStats.registerEvent(state.teamInPlay, state.playerOnBall, "corner");
                break;
            case engineStates.YELLOW_CARD or engineStates.SECOND_YELLOW_CARD:
                matchStats.registerCard(info!.team!.Value, info.playerNum!.Value, "yc", now);
                break;
            case engineStates.RED_CARD:
                matchStats.registerCard(info!.team!.Value, info.playerNum!.Value, "rc", now);
                break;
            case var code when cInjuries.isInjuryRecordState(code):
                matchStats.registerInjury(info!.team!.Value, info.playerNum!.Value, info.injID!.Value, info.injLen ?? 0, now);
                break;
            case engineStates.SUB_END:
                for (int i = 0; i < info!.playersOn!.Count; i++)
                    matchStats.registerSub(info.team!.Value, info.playersOn[i], info.playersOff![i], now);
                break;
            // When a period ends, its last state already has the next period's number. The start of extra time is not recorded as an event.
            case engineStates.HALF_END_DEPART when state.currentPeriod != ExtraFirstHalf:
            case engineStates.SECOND_HALF_END
            or engineStates.ET_SECOND_HALF_END when state.nextEngineState == engineStates.SHOOTOUT_PREPARE:
                matchStats.registerTimingEvent(now, state.currentPeriod + 1);
                break;
        }
        RecordKick(state);
        RecordChallenge(state);
        RecordPossession(state);
    }

    /// <summary>Records what became of the last shot or pass.</summary>
    private void RecordKick(cState state)
    {
        string outcome = state.prevAction switch
        {
            actions.SHOOT => ShotOutcome(state.infoThen),
            actions.PASS => PassArrived(state) ? "cpass" : "pass",
            actions.INTERCEPT when PassCutOff(state) => "pass",
            _ => "",
        };
        if (outcome != "")
            matchStats.registerEvent(state.prevTeamInPlay, state.prevPlayerOnBall, outcome);
        if (state.engineState is engineStates.PLAYER_IN_CONTROL or >= engineStates.OUT_OF_PLAY)
            looseShot = default;
        else if (state.prevAction == actions.SHOOT && outcome != "")
            looseShot = (new(state.prevPlayerOnBall, state.prevTeamInPlay), outcome);
    }

    private static string ShotOutcome(StateInfo? info) =>
        info switch
        {
            null => "",
            { shotBlocked: true } => "shotBlocked",
            { shotOnTarget: true } => "shotot",
            _ => "shot",
        };

    /// <summary>Whether the last pass reached a team-mate. A ball that runs out of play has not, whichever side restarts.</summary>
    private static bool PassArrived(cState state) =>
        state.engineState == engineStates.PLAYER_IN_CONTROL && state.teamInPlay == state.prevTeamInPlay;

    /// <summary>
    /// Whether an opponent intercepted a pass. When a man loses the ball from his feet, the next state begins as an interception instead.
    /// </summary>
    private static bool PassCutOff(cState state) =>
        state.prevAction == actions.INTERCEPT && state.engineState == engineStates.PLAYER_IN_CONTROL;

    private void RecordChallenge(cState state)
    {
        string kind = state.action switch
        {
            _ when PassCutOff(state) => "inter",
            actions.TACKLE => "wtackle",
            actions.FAILED_TACKLE => "tackle",
            _ => "",
        };
        if (kind != "")
            matchStats.registerEvent(state.teamInPlay, state.playerOnBall, kind);
    }

    /// <summary>Time on the ball counts twice in the half that the side attacks.</summary>
    private void RecordPossession(cState state)
    {
        if (state.engineState > engineStates.OUT_OF_PLAY || state.engineState is engineStates.MATCH_END or engineStates.KEEPER_KICK_PREPARE)
            return;
        float duration = state.nextStateTime - state.time;
        if (ball.getPosition(0f).vx * state.teams[(int)state.teamInPlay].goalDirection > 0f)
            duration *= 2f;
        matchStats.updatePossession(state.teamInPlay, duration);
    }

    private void RecordCondition(cState state)
    {
        for (int side = 0; side < teams.Length; side++)
        {
            // A man who has left the pitch keeps the rating that he left with.
            foreach (var man in state.teams[side].Men)
            {
                matchStats.updatePerf((TeamID)side, man.playerNum, teams[side].playerCache[man.playerNum].form.get(state.time));
                matchStats.updateFitness((TeamID)side, man.playerNum, cPlayer.freshnessToFitness(man.freshness));
            }
        }
    }

    private void RecordGoal(cState state)
    {
        var goal = state.infoThen!.goal!.Value;
        matchStats.registerGoal(
            goal.side,
            goal.scorer.team,
            goal.scorer.playerNum,
            (int)goal.type,
            MathF.Floor(state.time),
            goal.assister.team,
            goal.assister.playerNum,
            EarlierOutcome(state)
        );
    }
}
