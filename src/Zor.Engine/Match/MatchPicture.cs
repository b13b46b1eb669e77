namespace ME;

/// <summary>How a match is being shown. This decides which pictures are chosen, never what happens in the match.</summary>
public sealed class MatchPicture
{
    /// <summary>The match view is the 3D scene, not the pitch from above.</summary>
    public bool In3D = true;

    /// <summary>Whether highlights, too, are shown from above.</summary>
    public bool HighlightsIn2D;

    /// <summary>1 and 2 while the two parts of a replay run, else 0.</summary>
    public int currentReplayPhase;

    public CameraMode currentCameraMode;

    /// <summary>How many seconds of the match pass in one second of real time.</summary>
    public float TimeScale = 1f;

    /// <summary>The pace that the user chose for the play between highlights; 0 is the normal one.</summary>
    public int speedLevel;

    public highlightModes highlightMode = highlightModes.KEY;

    /// <summary>Goals are replayed even when nothing else is shown.</summary>
    public bool quickMatchReplays = true;
}
