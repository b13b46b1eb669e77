using Zor.Core;

namespace ME;

/// <summary>Tells the match record of a state when it is shown: score, periods, possession, passes and form.</summary>
[Pending("The rest of what a state tells its viewer: suggested changes and the computer's tactics.")]
internal static class LiveUpdate
{
    public static void Record(cMatch match, cState state)
    {
        var stats = match.matchStats;
        switch (state.engineState)
        {
            case engineStates.KICK_OFF:
                stats.registerTimingEvent(MathF.Floor(state.time), cMatchSetup.CONST_TIMING_KO);
                break;
            case engineStates.MATCH_END_DEPART:
                stats.registerTimingEvent(MathF.Floor(state.time), cMatchSetup.CONST_TIMING_FT);
                return;
            case engineStates.GOAL:
                RecordGoal(match, state);
                break;
            case engineStates.CORNER:
                stats.registerEvent(state.teamInPlay, state.playerOnBall, "corner");
                break;
            case engineStates.YELLOW_CARD or engineStates.SECOND_YELLOW_CARD or engineStates.RED_CARD:
                var card = state.engineStateInfo!;
                stats.registerCard(card.team!.Value, card.playerNum!.Value, state.engineState == engineStates.RED_CARD ? "rc" : "yc", MathF.Floor(state.time));
                break;
            case var code when cInjuries.isInjuryRecordState(code):
                var injury = state.engineStateInfo!;
                stats.registerInjury(injury.team!.Value, injury.playerNum!.Value, injury.injID!.Value, injury.injLen ?? 0, MathF.Floor(state.time));
                break;
            case engineStates.SUB_END:
                var changes = state.engineStateInfo!;
                for (int i = 0; i < changes.playersOn!.Count; i++)
                    stats.registerSub(changes.team!.Value, changes.playersOn[i], changes.playersOff![i], MathF.Floor(state.time));
                break;
            case engineStates.HALF_END_DEPART:
            case engineStates.SECOND_HALF_END or engineStates.ET_SECOND_HALF_END when state.nextEngineState == engineStates.SHOOTOUT_PREPARE:
                RecordPeriod(stats, state);
                break;
            case engineStates.HALF_END_DEPART_END when state.prevEngineState == engineStates.HALF_END_DEPART:
                match.soccerEngine.host.ChangeEnds();
                break;
        }
        if (state.prevAction is actions.PASS or actions.INTERCEPT && state.prevPlayerOnBall > 0)
            RecordPass(stats, state);
        if (state.engineState <= engineStates.OUT_OF_PLAY && state.engineState is not (engineStates.MATCH_END or engineStates.KEEPER_KICK_PREPARE))
            RecordPossession(match, state);
        foreach (var team in match.teams)
        {
            foreach (var player in team.playerCache.Values)
                stats.updatePerf(team.homeAway, player.playerNum, player.form.get(state.time));
        }
    }

    /// <summary>The state that ends a period belongs to the next one already; the start of extra time is no event of its own.</summary>
    private static void RecordPeriod(cMatchStats stats, cState state)
    {
        if (state.currentPeriod != 2)
            stats.registerTimingEvent(MathF.Floor(state.time), state.currentPeriod + 1);
    }

    private static void RecordPass(cMatchStats stats, cState state)
    {
        bool arrived = state.engineState == engineStates.PLAYER_IN_CONTROL && state.teamInPlay == state.prevTeamInPlay;
        stats.registerEvent(state.prevTeamInPlay, state.prevPlayerOnBall, arrived ? "cpass" : "pass");
        if (state.prevAction == actions.INTERCEPT)
            stats.registerEvent(state.teamInPlay, state.playerOnBall, "inter");
    }

    private static void RecordPossession(cMatch match, cState state)
    {
        float duration = state.nextStateTime - state.time;
        if (match.ball.getPosition(0f).vx * state.teams[(int)state.teamInPlay].goalDirection > 0f)
            duration *= 2f;
        match.matchStats.updatePossession(state.teamInPlay, duration);
    }

    /// <summary>
    /// Credits the goal. A last touch of the side that concedes it is passed over for a scorer's own; a goalkeeper's always is, even for a
    /// team-mate's own goal.
    /// </summary>
    private static void RecordGoal(cMatch match, cState state)
    {
        int homeDirection = state.teams[(int)TeamID.HOME].goalDirection;
        var scorers = match.ball.getPosition(0f).vx * homeDirection > 0f ? TeamID.HOME : TeamID.AWAY;
        var scorer = state.engineStateInfo!.players![0];
        var assister = state.engineStateInfo.players[1];
        if (scorer.team != scorers && (scorer.playerNum == 1 || assister.team == scorers))
        {
            scorer = assister;
            assister = new cPlayerID(0, TeamID.UNDEFINED);
        }
        // Nobody known to have touched it: somebody of the side that it counts for has to stand in the record.
        if (scorer.team == TeamID.UNDEFINED)
        {
            var last = state.teams[(int)scorers];
            scorer = assister = new cPlayerID(last.players[last.playerCount - 1].playerNum, scorers);
        }
        var type = scorer.team == scorers ? goalTypes.OPEN_PLAY : goalTypes.OWN_GOAL;
        match.matchStats.registerGoal(scorers, scorer.team, scorer.playerNum, (int)type, state.time, assister.team, assister.playerNum, (int)state.prevAction);
    }
}
