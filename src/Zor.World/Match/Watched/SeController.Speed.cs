using ME;

namespace Zor.World;

/// <remarks>The speed of the match. Highlights are shown at normal speed, the rest as fast as the user likes.</remarks>
public sealed partial class SeController
{
    public const int HIGHLIGHT_FULL = 0;
    public const int HIGHLIGHT_KEY = 1;
    public const int HIGHLIGHT_EXTENDED = 2;

    /// <summary>The highlight mode of quick play: only goals are shown.</summary>
    public const int HIGHLIGHT_NONE = 5;

    /// <summary>The speeds that the user can choose, in seconds of the match per second.</summary>
    public static readonly float[] matchSpeeds = [1, 4, 10, 30, 90];

    private const float ShortestFrame = .001f;

    /// <summary>The longest time that counts between two frames. After the computer has slept, the match continues where it was.</summary>
    private const float LongestFrame = .25f;

    /// <summary>How many seconds of the match pass in a frame of the usual length while nothing is shown.</summary>
    private const float quickMatchTimesteps = 79f;
    private const float UsualFrame = 1 / 30f;
    private const float LongestStride = 5f;

    /// <summary>The speed while the ball is out of play, when there is nothing to see.</summary>
    private const float DeadBallSpeed = 25f;

    /// <summary>The speed of the entrance in the view from above, which does not show it. It leaves time to read the line-ups.</summary>
    private const float EntranceSpeed = 8f;

    private bool isHurrying;

    /// <summary>The current speed, in seconds of the match per second.</summary>
    public float timeScale { get; private set; } = 1f;

    public int SpeedLevel { get; private set; } = MatchSettings.Speed;

    public int highlightMode { get; private set; }

    /// <summary>Whether the user only wants to see goals, or nothing at all.</summary>
    public bool IsQuickPlay => highlightMode == HIGHLIGHT_NONE;

    public bool IsMatchPaused { get; private set; }

    public bool IsInHighlight => match.highlightState != highlightStates.NORMAL_PLAY;

    /// <summary>Whether the match goes on without being shown.</summary>
    public bool InFastMode =>
        float.IsPositiveInfinity(endTime) && (isHurrying || IsQuickPlay && !(IsInHighlight && MatchSettings.QuickGoals));

    private bool IsRunning => !IsMatchPaused && !HasFinishedMatch;

    /// <summary>Sets the speed. This also ends quick play, because the user wants to see the match.</summary>
    public void SetSpeed(int level)
    {
        SpeedLevel = MatchSettings.Speed = picture.speedLevel = level;
        AnalyticsController.LogEvent("matchSpeedChange", ("speedLevel", $"speed_{matchSpeeds[level]:0}x"));
        if (IsQuickPlay)
            SetHighlightMode(MatchSettings.HighlightMode);
    }

    /// <summary>Sets which highlights are shown. Quick play is only chosen for one match; the other modes are kept for the next.</summary>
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

    /// <summary>Whether the ball is out of play, will be for a while, and there is no scene to watch.</summary>
    private bool IsDeadBall(cState state)
    {
        // The half-time scene is over, and only the last players are still leaving the pitch.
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

    /// <summary>Switches to normal speed for highlights and back. The match is calculated ahead, so both are known in time.</summary>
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
