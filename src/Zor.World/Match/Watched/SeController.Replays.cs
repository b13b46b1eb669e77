namespace Zor.World;

/// <remarks>Goals are shown again.</remarks>
public sealed partial class SeController
{
    public GoalReplay Replay { get; }

    public bool IsInReplay => Replay.currentReplayPhase != eMatchReplayPhase.NONE;

    /// <summary>The moment that the picture shows: that of the match, or one that is shown again.</summary>
    public float ShownTime => IsInReplay ? Replay.Time : time;

    /// <summary>Whether goals are shown again in quick play; what follows them is shown longer then.</summary>
    public void ShowQuickReplays(bool areShown) => picture.quickMatchReplays = MatchSettings.QuickReplays = areShown;

    /// <summary>Whether the picture belongs to a replay for this frame.</summary>
    private bool UpdateReplay(double seconds)
    {
        if (isHurrying || IsMatchPaused)
            return false;
        // A replay lives by its cameras; from above a goal is seen once.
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
