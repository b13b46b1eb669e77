namespace ME;

/// <content>
/// Looks for highlights in the states made ahead. The search puts the random generator back, so that the viewer's settings do not change
/// the match.
/// </content>
public sealed partial class cMatch
{
    private const float NearGoal = 13f;

    /// <summary>After a shot, the end of the pitch at which highlights follow the ball, -1 or +1; else 0.</summary>
    private int highlightShotLockPos;

    public readonly cMinorityReport minorityReport = new();

    /// <summary>The time at which a fast-forwarding clock has to stop for a highlight; without one, the time given.</summary>
    public float checkHighlightTime(float time, bool markAsShown)
    {
        var report = minorityReport.GetReport(time);
        if (report.shownReport || time <= report.startTime)
            return time;
        float lastEnd = minorityReport.lastReportEndTime;
        if (markAsShown)
        {
            report.shownReport = true;
            minorityReport.lastReportEndTime = report.endTime;
        }
        return report.startTime > lastEnd ? report.startTime + 0.01f : time;
    }

    private void setMinorityReport(float start, float end, MatchEventType eventType)
    {
        var report = minorityReport.CreateNewReport(time);
        report.startTime = time + start;
        report.endTime = time + end;
        report.minorityReportType = eventType;
    }

    private void checkMinorityReport()
    {
        if (soccerEngine.host.debug.debugSpeedThrough)
            return;
        var rand = soccerEngine.rand;
        int seed = rand.getSeed();
        bool instant = Picture.highlightMode == highlightModes.NONE;
        if (ReportEvents(instant))
            ReportPlay(instant, rand.Float());
        rand.setSeed(seed);
    }

    private float Chance =>
        Picture.highlightMode switch
        {
            highlightModes.FULL => 0.4f,
            highlightModes.EXTENDED => 0.6f,
            _ => 0.9f,
        };

    private bool OnlyTheBest => Picture.highlightMode is not (highlightModes.FULL or highlightModes.EXTENDED);

    /// <summary>Reports goals, shots, cards and the like as highlights. False when the state needs no further look.</summary>
    private bool ReportEvents(bool instant)
    {
        if (engineState == engineStates.GOAL)
        {
            if (instant)
                setMinorityReport(-10f, Picture.quickMatchReplays ? 15f : 10f, MatchEventType.Goal);
            else
                setMinorityReport(-15f, 10f, MatchEventType.Goal);
        }
        if (instant)
            return false;
        ReportStart();
        if (highlightShotLockPos != 0)
            WatchShot();
        switch (engineState)
        {
            case engineStates.INJURY_PHYSIO_RUN_ON
            or engineStates.INJURY_PHYSIO_ASSESS
            or engineStates.INJURY_NO_WITHDRAWAL
            or engineStates.INJURY_WITHDRAWAL
            or engineStates.INJURY_TEMP_WITHDRAWAL:
                setMinorityReport(-4f, 8f, MatchEventType.Injury);
                break;
            case engineStates.INJURY_ASSESS:
                setMinorityReport(-6f, 8f, MatchEventType.None);
                break;
            case engineStates.SUB_START:
                setMinorityReport(engineStateInfo!.meetTimeMin!.Value - 1f, engineStateInfo.meetTimeMax!.Value + 3f, MatchEventType.None);
                break;
            default:
                ReportWhatFollows();
                break;
        }
        ReportCards();
        return true;
    }

    private void ReportStart()
    {
        if (engineState == engineStates.MATCH_FIRST_STATE && halfStart)
            setMinorityReport(0f, 0.5f, MatchEventType.KickOff);
        if (nextEngineState == engineStates.KICK_OFF && halfStart)
            setMinorityReport(1f, 5f, MatchEventType.HalfStart);
        if (engineState == engineStates.KICKOFF_LINEUP_SHAKE)
            setMinorityReport(0f, 45f, MatchEventType.None);
    }

    private void WatchShot()
    {
        v3d pos = ball.getPosition(0f),
            goal = new(highlightShotLockPos * cSoccerEngine.pitchHalfLength, 0f);
        bool held = playerWithBall is { IsGoalkeeper: true } && currentlyPlayerWithBall;
        bool away = v3d.dist(pos, goal) > 35f && MathF.Abs(pos.vx) < 50f;
        if (held || away || engineState == engineStates.GOAL_KICK_PREPARE)
            highlightShotLockPos = 0;
        else
            setMinorityReport(-10f, 5f, MatchEventType.None);
    }

    private void ReportWhatFollows()
    {
        if (nextEngineState == engineStates.PENALTY_PREPARE)
        {
            setMinorityReport(-15f, 12f, MatchEventType.Penalty);
        }
        else if (
            nextEngineState == engineStates.HALF_END_DEPART
            || (nextEngineState == engineStates.MATCH_END_DEPART && engineState != engineStates.MATCH_END_DEPART)
        )
        {
            setMinorityReport(-5f, 5f, MatchEventType.None);
        }
        else if (action == actions.SHOOT && (Chance < soccerEngine.rand.Float() || nextEngineState == engineStates.HITTING_POST))
        {
            setMinorityReport(-5f, 1f, MatchEventType.Shot);
            highlightShotLockPos = ball.getPosition(0f).vx < 0f ? -1 : 1;
        }
    }

    private void ReportCards()
    {
        switch (engineState)
        {
            case engineStates.RED_CARD or engineStates.SECOND_YELLOW_CARD:
                setMinorityReport(-9.8f, 6f, MatchEventType.Incident);
                break;
            case engineStates.CARD_DECISION when nextEngineState == engineStates.YELLOW_CARD && !OnlyTheBest:
                setMinorityReport(-7f, 8f, MatchEventType.Incident);
                break;
            case engineStates.SHOOTOUT_PENALTY or engineStates.SHOOTOUT_CELEBRATE:
                setMinorityReport(-5f, 5f, MatchEventType.Incident);
                break;
            case engineStates.FREE_KICK_PREPARE when !OnlyTheBest && engineStateInfo?.fkType is freeKickTypes.DIRECT or freeKickTypes.WIDE:
                setMinorityReport(-9.8f, 3f, MatchEventType.None);
                break;
        }
    }

    /// <summary>Reports some corners, substitutions and balls near a goal as highlights.</summary>
    private void ReportPlay(bool instant, float r)
    {
        if (instant || (Picture.highlightMode != highlightModes.FULL && r <= Chance))
            return;
        if (engineState == engineStates.CORNER && soccerEngine.rand.Float() < 0.2f)
        {
            setMinorityReport(-5f, 5f, MatchEventType.None);
        }
        else if (engineState == engineStates.SUB_END)
        {
            setMinorityReport(-5f, 5f, MatchEventType.None);
        }
        else if (!OnlyTheBest && engineState < engineStates.SHOOTOUT_PREPARE && currentlyPlayerWithBall && !playerWithBall!.IsGoalkeeper)
        {
            v3d pos = ball.getPosition(0f);
            if (v3d.lengthSquared(new v3d(cSoccerEngine.pitchHalfLength - MathF.Abs(pos.vx), pos.vy, pos.vz)) < NearGoal * NearGoal)
                setMinorityReport(-4f, 4f, MatchEventType.None);
        }
    }
}
