namespace ME;

/// <content>Which picture the moment shown asks for: a camera, a celebration, a replay, or the match running by.</content>
public sealed partial class cMatch
{
    /// <summary>A celebration gets its own camera once the ball has been seen in the net, and loses it shortly before the end.</summary>
    private const float CelebrationFrom = 1.5f;
    private const float CelebrationLeaves = 2f;

    /// <summary>When more seconds of the match than this pass in one second, even a highlight counts as fast-forwarded.</summary>
    private const float FastHighlight = 8f;

    public MatchEvent currentEvent { get; private set; } = MatchEvent.FREE_PLAY_TV;

    /// <summary>The event for which the match view last chose its camera.</summary>
    public MatchEvent lastEvent { get; set; }

    public highlightStates highlightState { get; set; }

    private MatchPicture Picture => soccerEngine.host.picture;

    public bool IsInReplay() => currentEvent is MatchEvent.REPLAY_PART_1 or MatchEvent.REPLAY_PART_2;

    /// <summary>Whether the match is shown faster than it is played.</summary>
    public bool IsFastForwarding()
    {
        if (IsInReplay() || IsCutsceneState())
            return false;
        return highlightState == highlightStates.NORMAL_PLAY ? Picture.speedLevel != 0 : Picture.TimeScale > FastHighlight;
    }

    private MatchEvent ChooseEvent()
    {
        if (soccerEngine.host.InFastMode || IsFastForwarding())
            return Picture.In3D ? MatchEvent.FAST_FORWARD : MatchEvent.FAST_FORWARD_2D;
        if (Picture.HighlightsIn2D)
            return MatchEvent.NORMAL_2D;
        if (!IsInReplay() && liveMatchTime - Shown.time > CelebrationFrom)
        {
            bool celebration = Shown.engineState == engineStates.GOAL || Shown.nextEngineState == engineStates.SHOOTOUT_CELEBRATE;
            if (celebration && Shown.nextEngineStateInfo is { celebPoint: not null, owngoal: null })
                return Shown.nextStateTime - liveMatchTime > CelebrationLeaves
                    ? MatchEvent.GOAL_CELEBRATION
                    : MatchEvent.GOAL_CELEBRATION_END;
            if (Shown.engineState == engineStates.GOAL && Shown.engineStateInfo?.celebrate == false)
                return MatchEvent.NO_CELEBRATION;
        }
        return Picture.currentReplayPhase switch
        {
            2 => MatchEvent.REPLAY_PART_2,
            1 => MatchEvent.REPLAY_PART_1,
            // Cameras beyond those of CameraMode show free play, too.
            _ when Picture.currentCameraMode > CameraMode.Stand => MatchEvent.FREE_PLAY_TV,
            _ => MatchEvent.FREE_PLAY_TV + (int)Picture.currentCameraMode,
        };
    }
}
