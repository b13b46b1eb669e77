namespace ME;

/// <content>What is shown. Showing a moment only reads what has been made; it changes nothing that a later state is made from.</content>
public sealed partial class cMatch
{
    /// <summary>
    /// How far movement can be looked back at from what has been made. Speeds at the border of two stretches depend on it, and with them
    /// matches, so it must not matter who looks on.
    /// </summary>
    private const float SectionsKeptTime = 70f;

    /// <summary>How often older movement is dropped. Nobody has looked at it for long, so it takes a while to fetch.</summary>
    private const float SectionsDropTime = 10f;

    private const float LongestStride = 5f;

    /// <summary>How many seconds are made ahead of the moment shown.</summary>
    public float aheadTime = AHEAD_TIME;

    /// <summary>How far behind the states made ahead one is still kept.</summary>
    public float keptTime = KEPT_TIME;

    /// <summary>The state at the moment shown.</summary>
    public cState Shown => stateHistory[liveStateIndex];

    /// <summary>The moment shown.</summary>
    public float liveMatchTime { get; private set; }

    /// <summary>The end of the match has been shown.</summary>
    public bool finished { get; private set; }

    private int liveStateIndex;

    /// <summary>
    /// Keeps only the states that the match itself needs, for when nobody looks on. Few records that are written again and again stay at hand
    /// for the processor.
    /// </summary>
    public void GoUnwatched() => (aheadTime, keptTime) = (AHEAD_TIME_UNWATCHED, 0f);

    /// <summary>Makes the match up to a little ahead of a moment and tells the viewer of every state that it has reached.</summary>
    public void update(float time)
    {
        // A leap goes in strides, so that every state is shown before it is let go of.
        do
        {
            float before = liveMatchTime;
            liveMatchTime = MathF.Min(time, liveMatchTime + LongestStride);
            MakeAhead();
            ShowStates();
            FreeOldStates();
            if ((int)(before / SectionsDropTime) != (int)(liveMatchTime / SectionsDropTime))
                RemoveOldSections(liveMatchTime + aheadTime - SectionsKeptTime);
        } while (liveMatchTime < time);
        currentEvent = ChooseEvent();
        simTime = this.time;
    }

    /// <summary>Which way a man faces at a moment that is kept.</summary>
    public float getRotationAbs(cPlayer player, float time)
    {
        if (findStateAt(time) is not { } state)
            return player.rot.angle(0f);
        return state.teams[player.team.index].Find(player.playerNum)?.personState.rot.angle(time - state.time) ?? 0f;
    }

    private void MakeAhead()
    {
        // Between updates the squads answer for the moment shown.
        foreach (var squad in squads)
            squad.update(time);
        // The break goes on until it has been shown, so the newest state is looked at before every event.
        float limit = liveMatchTime + aheadTime;
        while (updater.nextEventTime() < limit && (Newest.prevEngineState != engineStates.HALF_END_DEPART_END || halfTimeRun))
            updater.updateOne(limit);
    }

    private void ShowStates()
    {
        liveStateIndex = 0;
        for (int i = 1; i < stateHistory.Count && stateHistory[i].time <= liveMatchTime; i++)
        {
            bool opens = OpensInstructions(stateHistory[i]);
            if (opens || IsTrial(stateHistory[i]))
            {
                RollBackStates(stateHistory[i].time);
                instructionsDue = opens;
                MakeAhead();
            }
            doLiveUpdates(i);
        }
        foreach (var squad in squads)
            squad.update(liveMatchTime);
    }

    private void RemoveOldSections(float time)
    {
        ball.chopStart(time);
        foreach (var person in persons)
            person.newRun.chopStart(time);
    }
}
