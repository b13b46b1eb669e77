namespace ME;

/// <content>What a team keeps track of from state to state.</content>
public sealed partial class cTeam
{
    /// <summary>Remembers who of this team had the ball last, as long as the other side has not won it.</summary>
    public void UpdatePreviousTeammate()
    {
        if (match.teamInPlay == homeAway)
        {
            if (!players.TryGetValue(match.playerOnBall, out var player) || player == previousTeammate)
                return;
            teammateBefore = previousTeammate;
            previousTeammate = player;
        }
        else if (
            match.engineState
            is not (engineStates.GOAL or engineStates.HITTING_POST or engineStates.FREE_BALL or engineStates.KEEPER_MAKING_SAVE)
        )
        {
            previousTeammate = teammateBefore = null;
        }
    }

    /// <summary>The team-mate from whom a man has the ball, or is about to get it.</summary>
    public cPlayer? GiverTo(cPlayer player)
    {
        if (match.teamInPlay == homeAway && match.playerOnBall != player.playerNum)
            return players.GetValueOrDefault(match.playerOnBall);
        return previousTeammate == player ? teammateBefore : previousTeammate;
    }

    public void updateWorkdone(float time)
    {
        float taken = MathF.Max(time, 0.01f);
        foreach (var player in teamPos.Values)
        {
            player.updateWorkdone(taken);
            player.UpdateEnergy(taken);
            player.UpdateDribbleChain(taken);
        }
    }

    /// <summary>Stretches runs to places that would end before a time; none is ever made shorter.</summary>
    public void adjustRunSpeeds(float timeTaken)
    {
        foreach (var player in teamPos.Values)
        {
            if (!player.runFromFormation)
                continue;
            var run = player.run;
            if (run.stop == 0f)
                run.stop = 0.1f;
            if (timeTaken > run.stop)
                run.scale(timeTaken / run.stop);
        }
    }

    /// <summary>Has the players decide anew whose decision no longer holds.</summary>
    public void GenerateDecisionSets(bool attacking)
    {
        var expected = attacking ? eDecisionSet.ATTACKING : eDecisionSet.DEFENDING;
        foreach (var player in QuickTeam)
        {
            bool holds =
                !player.makeNewDecision
                && player.prevDecisionSet == expected
                && player.playerDecisions is { decisionDuration: > 0f } decisions
                && decisions.decisionTime + decisions.decisionDuration >= match.nextStateTime;
            if (holds)
                continue;
            player.makeNewDecision = true;
            player.playerDecisions = attacking ? player.attackingPlayerDecisions : player.defendingPlayerDecisions;
            player.playerDecisions.Reset();
            player.prevDecisionSet = expected;
        }
    }

    public void GenerateReactionTimes()
    {
        foreach (var player in QuickTeam)
        {
            if (player.formationReactionTime == 0f)
                player.formationReactionTime = player.GetReactionTime();
        }
    }

    /// <summary>How well the defensive men hold their places; a team without any counts as holding them.</summary>
    public void UpdateStructure()
    {
        var setup = match.seSetup;
        float sum = 0f;
        int count = 0;
        foreach (var player in QuickTeam)
        {
            if (!player.CurrentlyIsOneOfTheseTacticalPos(cFormationConstants.POS_DC_DLR_DM_DMLR))
                continue;
            float off = v3d.dist(player.formationPitchPos, player.startPosition);
            sum += 1f - cGameutil.GetScoreBetweenLimits(off, setup.STRUCTURE_MIN_DISTANCE, setup.STRUCTURE_MAX_DISTANCE);
            count++;
        }
        structure = count == 0 ? 1f : sum / count;
    }

    /// <summary>How fresh the outfield players are.</summary>
    public void UpdateEnergy()
    {
        var setup = match.seSetup;
        float sum = 0f;
        int count = 0;
        foreach (var player in QuickTeam)
        {
            if (player.currentTacticalPos == TacticalPos.GK)
                continue;
            sum += cGameutil.GetScoreBetweenLimits(player.energy, setup.TEAM_ENERGY_MIN, setup.TEAM_ENERGY_MAX);
            count++;
        }
        energy = count == 0 ? 1f : sum / count;
    }

    /// <summary>A team in possession runs out of patience, which getting forward gives back.</summary>
    public void UpdatePatience(cPlan plan, float interval)
    {
        var setup = match.seSetup;
        int lead = getGoalDifference();
        float lean = 0f;
        if (lead >= 1)
            lean = Clamp01((lead - 1) / 3f) * setup.PATIENCE_WINNING_MENTALITY;
        else if (lead <= -2)
            lean = MathF.Min(MathF.Abs(lead + 1) / 3f, 1f) * setup.PATIENCE_LOSING_MENTALITY;
        float change = interval / (-60f * (setup.PATIENCE_BASE_TIME + lean)),
            bonus = 0f;

        switch (plan.intent)
        {
            case subPlan.HOLD_BALL or subPlan.STANDOFF:
                change -= 0.02f;
                break;
            case subPlan.PASS when plan.actions.Count > 0 && plan.actions[^1] is cActionPass pass:
                float gain = (pass.passPos!.Value.vx - match.ball.startPosition.vx) * goalDirection;
                float progress = (gain + setup.PATIENCE_PASS_DECREASE_THRESHOLD) / setup.PATIENCE_PASS_DISTANCE;
                progress =
                    Math.Clamp(progress, setup.PATIENCE_PASS_DECREASE_MAX, setup.PATIENCE_PASS_INCREASE_MAX) * setup.PATIENCE_PASS_IMPACT;
                if (progress > 0f)
                    bonus = progress;
                else
                    change += progress;
                break;
            case subPlan.SHOOT:
                bonus = setup.PATIENCE_SHOOT_IMPACT;
                break;
            case subPlan.LONG_BALL:
                bonus = setup.PATIENCE_LONG_BALL_IMPACT;
                break;
            case subPlan.SPACE_BALL:
                bonus = setup.PATIENCE_SPACE_BALL_IMPACT;
                break;
        }

        change *= Mentality switch
        {
            MentalityVeryDef => 0.95f,
            MentalityDef => 0.975f,
            MentalityAtt => 1.025f,
            MentalityVeryAtt => 1.05f,
            _ => 1f,
        };
        (float tempo, float tempoBonus) = Inst.tempoid.value switch
        {
            TempoSlow => (0.6f, 1.05f),
            TempoFast => (1.05f, 0.95f),
            _ => (1f, 1f),
        };
        change *= tempo;
        bonus *= tempoBonus;
        // This is the build-up with which the side began the match, even if it has changed since.
        change *= teamInfo.inst.attbuildupplay.value switch
        {
            BuildUpPlaySlow => 0.9f,
            BuildUpPlayFast => 1.1f,
            _ => 1f,
        };
        change *= Inst.creativity.value switch
        {
            CreativityDisciplined => 0.95f,
            CreativityAdventurous => 1.05f,
            _ => 1f,
        };

        float care = lead switch
        {
            <= 2 => 1f,
            3 => 0.8f,
            4 => 0.7f,
            5 => 0.5f,
            6 => 0.3f,
            7 => 0.1f,
            _ => 0.05f,
        };
        float byStructure =
            setup.STRUCTURE_PATIENCE_IMPACT_MIN + care * (setup.STRUCTURE_PATIENCE_IMPACT_MAX - setup.STRUCTURE_PATIENCE_IMPACT_MIN);
        float byEnergy =
            setup.TEAM_ENERGY_PATIENCE_IMPACT_MIN + care * (setup.TEAM_ENERGY_PATIENCE_IMPACT_MAX - setup.TEAM_ENERGY_PATIENCE_IMPACT_MIN);
        patience = Clamp01(
            (patience + change + bonus) * cGameutil.ApplyWeight(byStructure, otherTeam.structure) + byEnergy * (1f - energy)
        );
    }

    public void RegenPatience(float interval) => patience = Clamp01(patience + interval / (match.seSetup.PATIENCE_RECHARGE_MINUTES * 60f));

    public void setDribbleCount() => slideDribbleCount = match.action == actions.DRIBBLE ? slideDribbleCount + 1 : 0;

    public void CountShotFaced() => shotsFaced += match.action == actions.SHOOT && match.teamInPlay != homeAway ? 1 : 0;

    /// <summary>Lifts or lowers the form of those whom a goal touches.</summary>
    public void teamFormAddons(float chance, float score)
    {
        foreach (var player in players.Values)
        {
            if (soccerEngine.rand.Float() < chance)
                player.form.adjust(0f, 0f, score);
        }
    }

    public int getKeeperNum() => teamPos[1].playerNum;

    public bool IsAttacking()
    {
        match.CalculateAttackers(TeamID.UNDEFINED);
        return match.attackers == this;
    }

    /// <summary>How much the team presses on with a restart, 0 to 1: by its tempo, more when it is behind and less when it is ahead as time runs out.</summary>
    public float getUrgency()
    {
        float urgency = Inst.tempoid.value switch
        {
            TempoSlow => 0.25f,
            TempoFast => 0.75f,
            _ => 0.5f,
        };
        int lead = getGoalDifference();
        if (lead == 0)
            return urgency;
        float played = Clamp01(match.simTimeToMatchTime(match.time) / match.seSetup.periods.fullTime);
        return Clamp01(urgency + played * (lead < 0 ? 0.25f : -0.15f));
    }

    /// <summary>The men who are busy with something of their own, such as a slide, by place + 1 or by number.</summary>
    public List<int> getIndependent(bool useTeamPos)
    {
        var found = new List<int>();
        foreach (var (place, player) in teamPos)
        {
            if (player.isIndependent(0f))
                found.Add(useTeamPos ? place : player.playerNum);
        }
        return found;
    }

    /// <summary>This team's goals less the opponents', as the state being made has them.</summary>
    public int getGoalDifference() => match.score[index] - match.score[1 - index];
}
