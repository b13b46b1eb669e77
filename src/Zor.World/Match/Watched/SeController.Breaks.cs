using ME;

namespace Zor.World;

/// <remarks>Where the match stops for the user, and which scenes he can skip.</remarks>
public sealed partial class SeController
{
    /// <summary>The last seconds of a celebration are always shown, in which the players go back to the centre circle.</summary>
    private const float EndOfCelebration = 3f;
    private const float EndOfCard = 1f;

    public MatchBreak Break { get; private set; }

    /// <summary>The name of the player because of whom the match has stopped.</summary>
    public string BreakName { get; private set; } = "";

    /// <summary>Whether the match has stopped for an injured player who could still play on.</summary>
    public bool IsBreakForKnock => Break == MatchBreak.Injury && InjuryOf(LastHurt) is { } injury && !cInjuries.isMatchEnding(injury);

    /// <summary>The number of the player of the user's side who was hurt last, perhaps not for the first time.</summary>
    private int LastHurt
    {
        get
        {
            var own = matchStats.teams[(int)homeAway];
            return own.injIDs.MaxBy(number => own.injInfo[number]![^1].time);
        }
    }

    /// <summary>Whether the user's side has lost a player before it could make the changes that he had confirmed. They are dropped then.</summary>
    public bool AreChangesDropped { get; private set; }

    public bool AreTeamsComingOut =>
        !InFastMode
        && match.Shown.engineState
            is engineStates.MATCH_FIRST_STATE
                or engineStates.KICKOFF_LINEUP_SHAKE
                or engineStates.KICKOFF_LINEUP_TO_FORMATION;

    /// <summary>The kind of scene that the user can skip now.</summary>
    public SkipReason CurrentSkip =>
        IsQuickPlay && IsInHighlight && !InFastMode && IsRunning ? SkipReason.QUICK_GOAL
        : IsInReplay && !IsMatchPaused
            ? Replay.currentReplayPhase == eMatchReplayPhase.PART_1 ? SkipReason.REPLAY_1
                : SkipReason.REPLAY_2
        : HasFinishedMatch
            ? IsResultShown ? SkipReason.NONE
                : SkipReason.POSTMATCH
        : !IsRunning || InFastMode ? SkipReason.NONE
        : match.Shown.engineState switch
        {
            _ when AreTeamsComingOut => SkipReason.PREMATCH_LINEUP,
            engineStates.GOAL when match.Shown.nextStateTime - time > EndOfCelebration => SkipReason.GOAL_CELEBRATION,
            engineStates.HALF_END_DEPART when CutScene != eCutScene.None => SkipReason.HALFTIME,
            engineStates.SHOOTOUT_CELEBRATE => SkipReason.POSTMATCH,
            // Whoever watches the whole match sees these scenes, too.
            _ when SpeedLevel == 0 || !IsInHighlight => SkipReason.NONE,
            >= engineStates.YELLOW_CARD and <= engineStates.SECOND_YELLOW_CARD => SkipReason.REFEREE,
            >= engineStates.INJURY_ASSESS and <= engineStates.INJURY_TEMP_WITHDRAWAL => SkipReason.PHYSIO,
            engineStates.SUB_START or engineStates.SUB_END => SkipReason.SUB,
            _ => SkipReason.NONE,
        };

    /// <summary>Whether the user can change his tactics now. He cannot during a penalty, a card or another change.</summary>
    public bool AreTacticsOpen =>
        Break != MatchBreak.None
        || Clock > 0f
            && !cMatch.isSubState(match.Shown.engineState)
            && !cMatch.isTacticsAllowed(match.Shown.engineState)
            && !cMatch.isTacticsAllowed(match.Shown.nextEngineState);

    /// <summary>Whether nobody can change his side any more, because the match is decided by penalties.</summary>
    public bool AreTacticsOver =>
        Math.Max(match.Shown.engineState, match.Shown.nextEngineState) >= engineStates.SHOOTOUT_PREPARE && Break == MatchBreak.None;

    /// <summary>Takes back the changes that were to wait for a break in play when penalties came first.</summary>
    /// <returns>Whether there were any.</returns>
    public bool DropLateChanges()
    {
        if (!AreTacticsOver || !match.squads[(int)homeAway].hasPendingInstructions())
            return false;
        match.clearPendingTactics(homeAway);
        return true;
    }

    /// <summary>The match goes on after a break.</summary>
    public void EndBreak()
    {
        if (Break == MatchBreak.None)
            return;
        // An injured player is replaced at once, without waiting for the ball to go out of play.
        match.forceSub = Break is MatchBreak.Injury or MatchBreak.SendingOff && match.squads[(int)homeAway].hasPendingInstructions();
        match.halfTimeRun = true;
        if (Break == MatchBreak.HalfTime)
            AnalyticsController.LogEvent("matchSecondHalf");
        Break = MatchBreak.None;
        UnPauseGame();
    }

    /// <summary>Skips the current scene.</summary>
    public void Skip()
    {
        var reason = CurrentSkip;
        if (reason == SkipReason.QUICK_GOAL)
        {
            Stride(MathF.Max(Replay.Stop() ?? time, match.minorityReport.GetLiveReport(time).endTime));
            // A goal that the user has skipped is not shown again either.
            Replay.Stop();
            return;
        }
        if (reason is SkipReason.REPLAY_1 or SkipReason.REPLAY_2)
        {
            Replay.Skip();
            return;
        }
        if (HasFinishedMatch)
        {
            toldTime = MathF.Min(toldTime, time);
            return;
        }
        // The entrance of the teams has several parts. In 3D the user skips them one by one.
        if (picture.In3D && reason == SkipReason.PREMATCH_LINEUP && match.Shown.engineState == engineStates.KICKOFF_LINEUP_SHAKE)
            foreach (float part in (ReadOnlySpan<float>)[CutScenes.ComeOut, CutScenes.LineUp])
                if (time < match.Shown.time + part)
                {
                    Stride(match.Shown.time + part);
                    return;
                }
        while (!HasFinishedMatch && CurrentSkip == reason && reason != SkipReason.NONE)
        {
            float end =
                match.Shown.nextStateTime
                - (
                    reason switch
                    {
                        SkipReason.GOAL_CELEBRATION => EndOfCelebration,
                        SkipReason.REFEREE => EndOfCard,
                        _ => 0f,
                    }
                );
            if (end <= time && reason is SkipReason.GOAL_CELEBRATION or SkipReason.REFEREE)
                break;
            Stride(MathF.Max(end, time + ShortestFrame));
        }
    }

    /// <param name="hadChanges">Whether the user's changes were waiting for a break in play.</param>
    private void CheckForcedTactics(bool hadChanges)
    {
        string suggested = match.isTacticsChangeSuggested();
        if (suggested.Length == 0)
            return;
        match.clearSuggestedTacticsChange();
        if (isHurrying)
        {
            if (hasAssistantInCharge && suggested == "injury")
                ReplaceInjured();
            match.halfTimeRun = true;
            return;
        }
        var own = matchStats.teams[(int)homeAway];
        (Break, BreakName) = suggested switch
        {
            "injury" when own.injIDs.Count > 0 => (MatchBreak.Injury, NameOf(homeAway, LastHurt)),
            "sendingOff" when own.rcIDs.Count > 0 => (MatchBreak.SendingOff, NameOf(homeAway, own.rcIDs[^1])),
            "halfTime" => (MatchBreak.HalfTime, ""),
            "extraTime" => (MatchBreak.ExtraTime, ""),
            "extraHalfTime" => (MatchBreak.ExtraHalfTime, ""),
            _ => (MatchBreak.None, ""),
        };
        if (Break == MatchBreak.None)
            return;
        AreChangesDropped =
            hadChanges && Break is MatchBreak.Injury or MatchBreak.SendingOff && !match.squads[(int)homeAway].hasPendingInstructions();
        if (Break == MatchBreak.HalfTime)
            AnalyticsController.LogEvent("matchHalfTime");
        PauseGame();
    }
}
