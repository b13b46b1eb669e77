namespace ME;

/// <content>The match clock, and what happens when a period is over.</content>
public sealed partial class cMatch
{
    private const int FirstHalf = 0;
    private const int SecondHalf = 1;
    private const int ExtraFirstHalf = 2;
    private const int ExtraSecondHalf = 3;
    private const int Shootout = 4;

    /// <summary>How long the teams' walk off at half-time takes at least, in seconds.</summary>
    private const float ShortestBreak = 15f;

    /// <summary>
    /// When each period starts and ends, by the clock and in match time; the columns are those of <see cref="periodVar"/>.
    /// </summary>
    public readonly float[][] periods = new float[5][];

    /// <summary>Whether the half-time break has been shown. The class that shows the match sets it.</summary>
    public bool halfTimeRun;

    private float[] Period => periods[currentPeriod];

    /// <summary>The clock of the state being made.</summary>
    private float Clock => Period[periodVar.CLOCK_START] + (time - Period[periodVar.SIM_START]);

    /// <summary>The match clock in seconds; it stands until the kick-off and runs on through added time.</summary>
    public float simTimeToMatchTime(float t)
    {
        int index = PeriodAt(t);
        var period = periods[index];
        if (index == currentPeriod && halfStart)
            return period[periodVar.CLOCK_START];
        return period[periodVar.CLOCK_START] + MathF.Max(t, period[periodVar.SIM_START]) - period[periodVar.SIM_START];
    }

    /// <summary>Whether a moment belongs to the second half. The state being made may already be further on.</summary>
    public bool IsInSecondHalf(float t) => PeriodAt(t) == SecondHalf;

    /// <summary>Whether the match is in a break or over.</summary>
    public bool endOfHalf() => IsBreak(engineState);

    private static bool IsBreak(int engineState) =>
        engineState
            is engineStates.MATCH_END
                or engineStates.MATCH_END_DEPART
                or engineStates.HALF_END_DEPART
                or engineStates.HALF_END_DEPART_END;

    private int PeriodAt(float t)
    {
        int index = 0;
        while (index < currentPeriod && t >= periods[index][periodVar.SIM_END])
            index++;
        return index;
    }

    internal void StartPeriod(float t) => Period[periodVar.SIM_START] = t;

    private void initTiming()
    {
        var lengths = seSetup.periods;
        float extraHalf = fixtureInfo.extraTime ? lengths.etHalfTime : lengths.fullTime;
        float extraFull = fixtureInfo.extraTime ? lengths.etFullTime : lengths.fullTime;
        ReadOnlySpan<float> marks = [0f, lengths.halfTime, lengths.fullTime, extraHalf, extraFull, extraFull + 3600f];
        for (int i = 0; i < periods.Length; i++)
            periods[i] = [marks[i], marks[i + 1], marks[i], marks[i + 1], 0f];
    }

    /// <summary>Blows the whistle once the added time is over and a player has the ball outside both penalty areas.</summary>
    private void CheckPeriodEnd()
    {
        var debug = soccerEngine.host.debug;
        if (debug.debugTriggerShootout && engineState == engineStates.PLAYER_IN_CONTROL)
        {
            debug.debugTriggerShootout = false;
            triggerPeriodEndState(toShootout: true);
            return;
        }
        float end = Period[periodVar.CLOCK_END],
            clock = Clock;
        if (clock < end || Period[periodVar.END_MARK] != 0f || clock < end + 60f * stoppages.getStoppageMinutes(time, currentPeriod))
            return;
        if (engineState != engineStates.MATCH_END_DEPART && goodTimeToBlowWhistle())
            triggerPeriodEndState();
    }

    private bool goodTimeToBlowWhistle()
    {
        v3d pos = ball.getPosition(0f);
        return engineState == engineStates.PLAYER_IN_CONTROL && !soccerEngine.inPenaltyArea(pos, 1) && !soccerEngine.inPenaltyArea(pos, -1);
    }

    /// <summary>Stops play where it is: the state being made becomes the end of the period.</summary>
    /// <param name="toShootout">penalties follow at once</param>
    private void triggerPeriodEndState(bool toShootout = false)
    {
        var info = engineStateInfo;
        engineStateInfo = new StateInfo();
        // The man on the ball does not go on with his plan after the break.
        plan = null;
        int next = engineStates.HALF_END_DEPART;
        switch (currentPeriod)
        {
            case var _ when toShootout:
                engineState = engineStates.SECOND_HALF_END;
                next = engineStates.SHOOTOUT_PREPARE;
                endCurrentPeriod(time + 0.1f, true);
                break;
            case FirstHalf:
                engineState = engineStates.FIRST_HALF_END;
                break;
            case ExtraFirstHalf:
                engineState = engineStates.ET_FIRST_HALF_END;
                break;
            case SecondHalf or ExtraSecondHalf:
                engineState = currentPeriod == SecondHalf ? engineStates.SECOND_HALF_END : engineStates.ET_SECOND_HALF_END;
                if (currentPeriod == SecondHalf)
                    kickoffTeam = (TeamID)soccerEngine.rand.Int(2);
                var decided = gameEndsInThisHalf();
                if (decided.ends)
                {
                    next = engineStates.MATCH_END_DEPART;
                }
                else if (decided.reason == "pens")
                {
                    next = engineStates.SHOOTOUT_PREPARE;
                    endCurrentPeriod(time + 0.1f, true);
                }
                break;
        }
        // Before a shoot-out this already is the shoot-out's own period: it counts as ended from its start, so that no change of tactics
        // makes it again.
        Period[periodVar.END_MARK] = time;
        LetBallRoll();
        float stopped = formationsToStandstill(10f);
        Continue(
            new cPlayResult
            {
                t = stopped,
                engineState = next,
                engineStateInfo = info,
                teamInPlay = teamInPlay,
                action = actions.NONE,
                playerOnBall = playerOnBall,
            }
        );
    }

    /// <summary>Whether the match is decided when this half is over, and else what follows: "et", "pens" or "notEndHalf".</summary>
    public (bool ends, string reason) gameEndsInThisHalf()
    {
        if (currentPeriod is not (SecondHalf or ExtraSecondHalf))
            return (false, "notEndHalf");
        if (ScoreWinner(score[0], score[1], fixtureInfo) != TeamID.UNDEFINED)
            return (true, "");
        if (fixtureInfo.extraTime && currentPeriod == SecondHalf)
            return (false, "et");
        return fixtureInfo.penalties ? (false, "pens") : (true, "");
    }

    /// <summary>The side that is ahead, over both legs if there are two, or neither. Goals away count no more than others.</summary>
    public static TeamID ScoreWinner(int homeScore, int awayScore, SeFixtureInfoData fixture)
    {
        (homeScore, awayScore) = OverBothLegs(homeScore, awayScore, fixture);
        if (homeScore == awayScore)
            return TeamID.UNDEFINED;
        return awayScore > homeScore ? TeamID.AWAY : TeamID.HOME;
    }

    /// <summary>A score with the goals of the first leg, if this match is the second.</summary>
    public static (int Home, int Away) OverBothLegs(int homeScore, int awayScore, SeFixtureInfoData fixture) =>
        fixture.isLeg2 ? (homeScore + fixture.leg1AwayScore, awayScore + fixture.leg1HomeScore) : (homeScore, awayScore);

    private void endCurrentPeriod(float t, bool shootout)
    {
        Period[periodVar.SIM_END] = t;
        if (shootout)
        {
            currentPeriod = Shootout;
        }
        else
        {
            currentPeriod++;
            foreach (var team in teams)
                team.changeEnds();
        }
        StartPeriod(t);
    }

    /// <summary>
    /// The end of a half: the teams walk off, and after the break the next half is prepared. After the match they only walk off.
    /// </summary>
    private cPlayResult processEndOfHalf()
    {
        var result = new cPlayResult
        {
            teamInPlay = teamInPlay,
            playerOnBall = playerOnBall,
            action = actions.NONE,
        };
        switch (engineState)
        {
            case engineStates.MATCH_END:
                result.t = 0.1f;
                result.engineState = engineStates.MATCH_END_DEPART;
                result.engineStateInfo = new StateInfo { type = "" };
                break;
            case engineStates.MATCH_END_DEPART:
                result.t = MathF.Max(WalkToTunnel(), 1f) + 0.1f;
                result.engineState = engineStates.MATCH_END_DEPART;
                result.engineStateInfo = new StateInfo { type = "" };
                break;
            case engineStates.HALF_END_DEPART:
                halfTimeRun = false;
                result.t = MathF.Max(WalkToTunnel(), ShortestBreak) + 0.1f;
                endCurrentPeriod(time + result.t, false);
                result.engineState = engineStates.HALF_END_DEPART_END;
                break;
            default:
                halfStart = true;
                if (!halfTimeRun)
                {
                    result.t = 0.5f;
                    result.engineState = engineStates.HALF_END_DEPART_END;
                    break;
                }
                result.t = 0.1f;
                result.engineState = engineStates.KICK_OFF_PREPARE;
                result.engineStateInfo = new StateInfo { type = "kickOffPrepare", phase = currentPeriod };
                result.teamInPlay = cSoccerEngine.otherTeam(kickoffTeam);
                break;
        }
        LetBallRoll();
        return result;
    }

    private float WalkToTunnel() =>
        MathF.Max(teams[(int)teamInPlay].returnPlayersToTunnel(), teams[1 - (int)teamInPlay].returnPlayersToTunnel());

    private float formationsToStandstill(float randDist) =>
        MathF.Max(teams[(int)teamInPlay].standstill(null, randDist), teams[1 - (int)teamInPlay].standstill(null, randDist));

    /// <summary>Lets the ball roll on. From here on it crosses no line that counts.</summary>
    internal void LetBallRoll() => ball.kickP3d(ball.getPosition(0f), ball.getVelocity(0f), false, false);
}
