using ME;

namespace Zor.World;

/// <remarks>Where the match stops for the user, and what he may pass over.</remarks>
public sealed partial class SeController
{
    /// <summary>A celebration that is cut short still leads back to the centre circle.</summary>
    private const float EndOfCelebration = 3f;
    private const float EndOfCard = 1f;

    public MatchBreak Break { get; private set; }

    /// <summary>The man for whom the match has stopped.</summary>
    public string BreakName { get; private set; } = "";

    /// <summary>He is hurt, but could play on.</summary>
    public bool IsBreakForKnock =>
        Break == MatchBreak.Injury
        && InjuryOf(matchStats.teams[(int)homeAway].injIDs[^1]) is { } injury
        && !cInjuries.isMatchEnding(injury);

    public bool AreTeamsComingOut =>
        !InFastMode
        && match.Shown.engineState
            is engineStates.MATCH_FIRST_STATE
                or engineStates.KICKOFF_LINEUP_SHAKE
                or engineStates.KICKOFF_LINEUP_TO_FORMATION;

    /// <summary>What can be passed over just now.</summary>
    public SkipReason CurrentSkip =>
        IsQuickPlay && IsInHighlight && !InFastMode && IsRunning ? SkipReason.QUICK_GOAL
        : IsInReplay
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
            >= engineStates.YELLOW_CARD and <= engineStates.SECOND_YELLOW_CARD => SkipReason.REFEREE,
            >= engineStates.INJURY_ASSESS and <= engineStates.INJURY_TEMP_WITHDRAWAL => SkipReason.PHYSIO,
            engineStates.SUB_START or engineStates.SUB_END => SkipReason.SUB,
            _ => SkipReason.NONE,
        };

    /// <summary>Whether the side may be changed now: not while a penalty, a card or another change has everybody's attention.</summary>
    public bool AreTacticsOpen =>
        Break != MatchBreak.None
        || Clock > 0f
            && !cMatch.isSubState(match.Shown.engineState)
            && !cMatch.isTacticsAllowed(match.Shown.engineState)
            && !cMatch.isTacticsAllowed(match.Shown.nextEngineState);

    /// <summary>The match goes on after a break.</summary>
    public void EndBreak()
    {
        if (Break == MatchBreak.None)
            return;
        // Nobody waits for the next dead ball to replace a man who is down.
        match.forceSub = Break is MatchBreak.Injury or MatchBreak.SendingOff && match.squads[(int)homeAway].hasPendingInstructions();
        match.halfTimeRun = true;
        if (Break == MatchBreak.HalfTime)
            AnalyticsController.LogEvent("matchSecondHalf");
        Break = MatchBreak.None;
        UnPauseGame();
    }

    /// <summary>Passes over what is being shown.</summary>
    public void Skip()
    {
        var reason = CurrentSkip;
        if (reason == SkipReason.QUICK_GOAL)
        {
            Stride(MathF.Max(Replay.Stop() ?? time, match.minorityReport.GetLiveReport(time).endTime));
            // What has been left is not shown again either.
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
        // The parts of the entrance are passed over one by one, where they can be told apart.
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

    private void CheckForcedTactics()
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
            "injury" when own.injIDs.Count > 0 => (MatchBreak.Injury, NameOf(homeAway, own.injIDs[^1])),
            "sendingOff" when own.rcIDs.Count > 0 => (MatchBreak.SendingOff, NameOf(homeAway, own.rcIDs[^1])),
            "halfTime" => (MatchBreak.HalfTime, ""),
            "extraTime" => (MatchBreak.ExtraTime, ""),
            "extraHalfTime" => (MatchBreak.ExtraHalfTime, ""),
            _ => (MatchBreak.None, ""),
        };
        if (Break == MatchBreak.None)
            return;
        if (Break == MatchBreak.HalfTime)
            AnalyticsController.LogEvent("matchHalfTime");
        PauseGame();
    }
}
