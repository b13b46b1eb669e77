using ME;

namespace Zor.World;

/// <remarks>How fast the match goes by.</remarks>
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

    private bool isHurrying;

    /// <summary>Seconds of the match in one second, now.</summary>
    public float timeScale { get; private set; } = 1f;

    public int SpeedLevel { get; private set; } = MatchSettings.Speed;

    public int highlightMode { get; private set; }

    public bool IsMatchPaused { get; private set; }

    /// <summary>The match goes by without being shown.</summary>
    public bool InFastMode => highlightMode == HIGHLIGHT_NONE || isHurrying;

    public void SetSpeed(int level)
    {
        SpeedLevel = MatchSettings.Speed = level;
        picture.speedLevel = level;
    }

    public void PauseGame()
    {
        if (IsMatchPaused || HasFinishedMatch)
            return;
        IsMatchPaused = true;
        MatchdayData.TriggerMatchPaused();
    }

    public void UnPauseGame()
    {
        if (!IsMatchPaused || Break != MatchBreak.None)
            return;
        IsMatchPaused = false;
        MatchdayData.TriggerMatchResumed();
    }

    private float ChooseTimeScale()
    {
        if (isHurrying)
            return quickMatchTimesteps / ShortestFrame;
        if (IsMatchPaused)
            return 0f;
        return InFastMode ? quickMatchTimesteps / UsualFrame : matchSpeeds[SpeedLevel];
    }
}
