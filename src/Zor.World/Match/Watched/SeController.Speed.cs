using ME;

namespace Zor.World;

/// <remarks>How fast the match goes by: what is worth watching at its own pace, the rest as fast as the user likes.</remarks>
public sealed partial class SeController
{
    public const int HIGHLIGHT_FULL = 0;
    public const int HIGHLIGHT_KEY = 1;
    public const int HIGHLIGHT_EXTENDED = 2;

    /// <summary>Nothing is shown but goals.</summary>
    public const int HIGHLIGHT_NONE = 5;

    /// <summary>Seconds of the match in one second, by speed level.</summary>
    public static readonly float[] matchSpeeds = [1, 4, 10, 30, 90];

    private const float ShortestFrame = .001f;

    /// <summary>After a pause of the whole machine the match goes on where it was.</summary>
    private const float LongestFrame = .25f;

    /// <summary>What an unseen frame of the usual length brings the match forward.</summary>
    private const float quickMatchTimesteps = 79f;
    private const float UsualFrame = 1 / 30f;
    private const float LongestStride = 5f;

    /// <summary>Nobody wants to see the ball fetched.</summary>
    private const float DeadBallSpeed = 25f;

    /// <summary>From above nobody can see the teams come out. What is left is time to read who plays where.</summary>
    private const float EntranceSpeed = 8f;

    private bool isHurrying;

    /// <summary>Seconds of the match in one second, now.</summary>
    public float timeScale { get; private set; } = 1f;

    public int SpeedLevel { get; private set; } = MatchSettings.Speed;

    public int highlightMode { get; private set; }

    /// <summary>The user wants to see nothing but goals, if that.</summary>
    public bool IsQuickPlay => highlightMode == HIGHLIGHT_NONE;

    public bool IsMatchPaused { get; private set; }

    public bool IsInHighlight => match.highlightState != highlightStates.NORMAL_PLAY;

    /// <summary>The match goes by without being shown.</summary>
    public bool InFastMode =>
        float.IsPositiveInfinity(endTime) && (isHurrying || IsQuickPlay && !(IsInHighlight && MatchSettings.QuickGoals));

    private bool IsRunning => !IsMatchPaused && !HasFinishedMatch;

    /// <summary>Whoever chooses a pace wants to see the match.</summary>
    public void SetSpeed(int level)
    {
        SpeedLevel = MatchSettings.Speed = picture.speedLevel = level;
        AnalyticsController.LogEvent("matchSpeedChange", ("speedLevel", $"speed_{matchSpeeds[level]:0}x"));
        if (IsQuickPlay)
            SetHighlightMode(MatchSettings.HighlightMode);
    }

    /// <summary>A match without highlights is one match's choice; the others are kept.</summary>
    public void SetHighlightMode(int mode)
    {
        highlightMode = mode;
        picture.highlightMode = (highlightModes)mode;
        if (mode != HIGHLIGHT_NONE)
            MatchSettings.HighlightMode = mode;
    }

    public void PauseGame()
    {
        if (!HasFinishedMatch)
            IsMatchPaused = true;
    }

    public void UnPauseGame()
    {
        if (Break == MatchBreak.None)
            IsMatchPaused = false;
    }

    private float ChooseTimeScale()
    {
        if (HasFinishedMatch)
            return 1f;
        if (isHurrying)
            return quickMatchTimesteps / UsualFrame;
        if (IsMatchPaused)
            return 0f;
        if (InFastMode)
            return quickMatchTimesteps / UsualFrame;
        if (CutScene != eCutScene.None)
            return 1f;
        if (!picture.In3D && AreTeamsComingOut)
            return EntranceSpeed;
        if (!IsQuickPlay && debug.debugDeadballSpeedup && IsDeadBall(match.Shown))
            return DeadBallSpeed;
        return IsInHighlight ? 1f : matchSpeeds[SpeedLevel];
    }

    /// <summary>Neither play nor anything that people come for, and for a while yet.</summary>
    private bool IsDeadBall(cState state)
    {
        // Its scene is over, and the last men's way to the tunnel leaves an empty pitch to look at.
        if (state.engineState == engineStates.HALF_END_DEPART)
            return true;
        bool isIdle =
            state.engineState
            is >= engineStates.OUT_OF_PLAY
                and <= engineStates.SHOOTOUT_PREPARE
                and not (
                    engineStates.KICK_OFF_PREPARE
                    or engineStates.SUB_START
                    or engineStates.SUB_END
                    or >= engineStates.YELLOW_CARD
                    and <= engineStates.INJURY
                );
        return isIdle
            && !match.IsCutsceneState()
            && state.nextEngineStateInfo is { endDeadballSpeedUp: null }
            && (state.nextEngineState >= engineStates.OUT_OF_PLAY || state.nextStateTime - time > 1f)
            && (state.prevEngineState >= engineStates.OUT_OF_PLAY || time - state.time > 1f);
    }

    /// <summary>Begins and ends what is watched at its own pace; the match is made ahead, so that both are known in time.</summary>
    private void CheckHighlights()
    {
        if (isHurrying)
            return;
        var report = match.minorityReport.GetLiveReport(time);
        bool isWorthIt =
            report.startTime < time && time < report.endTime || !IsQuickPlay && (match.IsCutsceneState() || CutScene != eCutScene.None);
        if (isWorthIt == IsInHighlight)
            return;
        match.highlightState = isWorthIt ? highlightStates.IN_HIGHLIGHT : highlightStates.NORMAL_PLAY;
    }
}
