namespace Zor.World;

/// <remarks>Goals are shown again.</remarks>
public sealed partial class SeController
{
    public GoalReplay Replay { get; }

    public bool IsInReplay => Replay.currentReplayPhase != eMatchReplayPhase.NONE;

    /// <summary>The moment that is shown: the current one, or that of a replay.</summary>
    public float ShownTime => IsInReplay ? Replay.Time : time;

    /// <summary>Sets whether quick play shows goals again. It then also shows more of what follows a goal.</summary>
    public void ShowQuickReplays(bool areShown) => picture.quickMatchReplays = MatchSettings.QuickReplays = areShown;

    /// <summary>Updates the replay. Returns whether this frame belongs to it.</summary>
    private bool UpdateReplay(double seconds)
    {
        if (isHurrying || IsMatchPaused)
            return false;
        // Replays need the cameras of the 3D view. Seen from above, a goal is shown once.
        if (!picture.In3D)
        {
            if (Replay.Stop() is { } goesOn)
                Stride(goesOn);
            return false;
        }
        bool isEnabled = IsQuickPlay ? MatchSettings.QuickReplays : MatchSettings.HasReplays;
        if (Replay.Update(time, Math.Clamp((float)seconds, ShortestFrame, LongestFrame), isEnabled) is { } next)
            Stride(next);
        picture.currentReplayPhase = (int)Replay.currentReplayPhase;
        return IsInReplay;
    }
}
