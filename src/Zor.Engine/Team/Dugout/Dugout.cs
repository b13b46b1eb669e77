namespace ME;

/// <summary>The computer's manager at the touchline. He answers what has been shown, and his changes wait for a break in play like the user's.</summary>
public sealed class Dugout(cTeam side) : TeamPart(side)
{
    private const float PauseBetweenSubs = 300f;
    private const int TiringFrom = 5;

    /// <summary>
    /// How many men a side brings on at once when it has lost one. If another formation would take more, it keeps the one that it has.
    /// </summary>
    private const int MostNewMen = 2;

    private static ReadOnlySpan<int> NewPartsOfMatch => [46, 60, 80];

    /// <summary>By how many minutes each usual time for a substitution is put off; drawn once a match.</summary>
    private float[]? randomIntervals;

    /// <summary>The usual times that have not been used yet, where a match permits three substitutions.</summary>
    private readonly bool[] runOnce = [true, true, true];

    private float lastSubCheckTime = -1f;
    private int lastMinute = -1;
    private bool hasPerformedLineupChange;

    private int SubsMade => match.matchStats.teams[team.index].sub.Count;

    private int SubsPermitted => soccerEngine.input.subsPermitted;

    /// <summary>The score that has been shown, over both legs if this is the second.</summary>
    private (int Home, int Away) Score =>
        cMatch.OverBothLegs(match.matchStats.teams[0].score, match.matchStats.teams[1].score, match.fixtureInfo);

    /// <summary>By how many goals the side is behind in that score.</summary>
    private int Behind => team.homeAway == TeamID.HOME ? Score.Away - Score.Home : Score.Home - Score.Away;

    /// <summary>Lets the manager of a computer's side react to a state that has just been shown.</summary>
    public void AnswerState(cState state)
    {
        if (!team.squad.isAI || soccerEngine.input.manager is not { } manager)
            return;
        bool ownLoss = state.infoThen?.team == team.homeAway;
        switch (state.engineState)
        {
            case engineStates.END_GOAL_CELEBRATION:
            case engineStates.INJURY_WITHDRAWAL when ownLoss:
            case engineStates.SENDING_OFF when !ownLoss:
                manageAITactics(manager, state);
                break;
            case engineStates.SENDING_OFF:
                if (hasPerformedLineupChange || !UpdateTacticsAfterSendOff(manager))
                    manageAITactics(manager, state);
                break;
            case engineStates.PLAYER_IN_CONTROL:
                int minute = Minute(state.time);
                if (minute != lastMinute && NewPartsOfMatch.Contains(minute))
                    manageAITactics(manager, state);
                lastMinute = minute;
                DoLateMatchSubs(manager, state.time);
                break;
        }
    }

    /// <summary>How many match minutes have begun to run by a time.</summary>
    private int Minute(float time) => (int)(MathF.Floor(match.matchStats.toClockTime(MathF.Floor(time), true)) / 60f);

    private void manageAITactics(ISideManager manager, cState state)
    {
        if (state.engineState is engineStates.SENDING_OFF or engineStates.INJURY_WITHDRAWAL)
            match.clearPendingTactics(team.homeAway);
        if (DescribeSide(manager) is not { pending: false } tactics)
            return;
        if (manager.ChangeTactics(team.homeAway, Minute(state.time), Score.Home, Score.Away))
            Submit(manager, tactics);
    }

    /// <summary>Brings on a fresh man now and then in the second half, and more readily the further the side is behind.</summary>
    private void DoLateMatchSubs(ISideManager manager, float time)
    {
        int left = SubsPermitted - SubsMade;
        if (left <= 0)
            return;
        var rand = soccerEngine.managerRand;
        if (randomIntervals is null)
        {
            randomIntervals = new float[SubsPermitted];
            for (int i = 0; i < randomIntervals.Length; i++)
                randomIntervals[i] = rand.minMax(-2f, 2f);
        }
        float mood = rand.Float();
        if (!CanWeMakeASub(Minute(time)) || SubsWanted(Behind, left, mood) <= 0 || time - lastSubCheckTime <= PauseBetweenSubs)
            return;
        var tactics = DescribeSide(manager);
        int tired = FindTired(manager.info);
        int bench = tired < 0 || tactics.pending ? -1 : manager.GetBestSub(team.homeAway, tired);
        if (bench < 0)
            return;
        int[] places = manager.action.plyix;
        (places[tired], places[bench]) = (places[bench], places[tired]);
        Submit(manager, tactics);
        lastSubCheckTime = time;
        int usual = Array.IndexOf(runOnce, true);
        if (usual >= 0)
            runOnce[usual] = false;
    }

    /// <summary>How many men to bring on, by a mood that is drawn each time a man has the ball: seldom while the score is fair.</summary>
    private static int SubsWanted(int behind, int left, float mood) =>
        behind switch
        {
            >= 3 => mood < 0.7f || left < 2 ? left : left - 1,
            2 => mood < 0.6f ? Math.Min(left, 2) : 1,
            _ => mood < 0.1f ? Math.Min(left, 2) : 0,
        };

    /// <summary>Whether one of the side's times for a substitution has come.</summary>
    private bool CanWeMakeASub(int minute)
    {
        float[] r = randomIntervals!;
        return SubsPermitted switch
        {
            3 => (minute >= r[0] + 60f && runOnce[0]) || (minute >= r[1] + 70f && runOnce[1]) || (minute >= r[2] + 80f && runOnce[2]),
            5 => minute >= r[0] + 60f || minute >= r[1] + 70f || minute >= r[2] + 80f || minute >= r[3] + 50f || minute >= r[4] + 65f,
            _ => false,
        };
    }

    /// <summary>
    /// The place of the most tired man in front of the back line, the first of equals; -1 when everyone is fresh. A man who has come on
    /// himself stays on.
    /// </summary>
    private int FindTired(TacticInfo info)
    {
        int tired = -1,
            lowest = 100;
        var subs = match.matchStats.teams[team.index].sub;
        for (int place = TiringFrom; place < cTeam.numStarting; place++)
        {
            int man = info.plyix[place];
            if (info.fitness[place] >= lowest || !team.squad.isAvailable(man) || subs.Exists(sub => sub.playerOn == man + 1))
                continue;
            tired = place;
            lowest = info.fitness[place];
        }
        return tired;
    }

    /// <summary>Chooses a formation for one man less that answers the opponents'; once a match, and at once.</summary>
    private bool UpdateTacticsAfterSendOff(ISideManager manager)
    {
        hasPerformedLineupChange = true;
        var tactics = DescribeSide(manager);
        SetUp(manager, manager.GetFormationToCounter(match.getTeamTactics(otherTeam.homeAway, true).inst!.formationid));
        if (manager.action.plyix.Take(cTeam.numStarting).Count(IsOnBench) > MostNewMen)
            SetUp(manager, tactics.inst!.formationid);
        if (manager.action.plyix.Contains(-2) || !Submit(manager, tactics))
            return false;
        match.forceSub = true;
        return true;

        bool IsOnBench(int man) => man >= 0 && team.squad.currentLineUp[man] >= cTeam.numStarting;
    }

    private void SetUp(ISideManager manager, byte formationid)
    {
        manager.action.formationid = formationid;
        int[] lineup = team.SelectBestPlayersForNewFormation(manager, formationid);
        for (int place = 0; place < cTeam.totalPlayers; place++)
            manager.action.plyix[place] = Array.FindIndex(team.teamInfo.players, player => player?.id == lineup[place]) - 1;
    }

    /// <summary>Tells the manager how the side stands, and starts his decision with what is in force.</summary>
    private cTactics DescribeSide(ISideManager manager)
    {
        var tactics = match.getTeamTactics(team.homeAway, false);
        var info = team.fillTacticObjectFromSETactics(manager.info, tactics);
        TacticsExchange.StartDecision(manager.action, tactics);
        var stats = match.matchStats.teams[team.index];
        info.numsubsmade = Math.Min(stats.sub.Count, info.subsmade.Length);
        for (int i = 0; i < info.numsubsmade; i++)
            info.subsmade[i].plyoff = stats.sub[i].playerOff - 1;
        info.numinj = Describe(info.injinfo, stats.injIDs, number => stats.injInfo[number]![0].time);
        info.numreds = Describe(info.redinfo, stats.rcIDs, number => stats.rcInfo[number]);
        info.numreds_opp = match.matchStats.teams[1 - team.index].rc;
        return tactics;
    }

    private static int Describe(PlayerOffInfo[] entries, List<int> numbers, Func<int, float> clock)
    {
        int count = Math.Min(entries.Length, numbers.Count);
        for (int i = 0; i < count; i++)
        {
            entries[i].plyoff = numbers[i] - 1;
            entries[i].time = (int)(clock(numbers[i]) / 60f);
        }
        return count;
    }

    /// <summary>Asks for what the manager has decided; a change that the rules forbid changes nothing.</summary>
    private bool Submit(ISideManager manager, cTactics tactics) =>
        match.setTeamTactics(team.fillSETacticsFromTacticObject(tactics, manager.action), team.homeAway)
            is { success: true, hasChanges: true };
}
