namespace ME;

/// <content>
/// Shows the match. Showing a moment only reads the states made ahead; it changes nothing that a later state is made from.
/// </content>
public sealed partial class cMatch
{
    /// <summary>
    /// For how many seconds behind the newest state people's movements are kept. Speeds where two stretches of movement meet depend on it,
    /// and with them the match, so it must be the same whether somebody watches or not.
    /// </summary>
    private const float SectionsKeptTime = 70f;

    /// <summary>
    /// How often older movements are dropped, in seconds. That is slow, because they have long left the processor's cache.
    /// </summary>
    private const float SectionsDropTime = 10f;

    private const float LongestStride = 5f;

    /// <summary>How many seconds the match is made ahead of the moment shown.</summary>
    public float aheadTime = AHEAD_TIME;

    /// <summary>For how many seconds a state is kept after it was shown.</summary>
    public float keptTime = KEPT_TIME;

    /// <summary>The state at the moment shown.</summary>
    public cState Shown => stateHistory[liveStateIndex];

    /// <summary>The moment shown.</summary>
    public float liveMatchTime { get; private set; }

    /// <summary>The end of the match has been shown.</summary>
    public bool finished { get; private set; }

    private int liveStateIndex;

    /// <summary>
    /// Keeps only the states that the match itself needs, when nobody watches. That is faster, because a few objects that are used again
    /// and again stay in the processor's cache.
    /// </summary>
    public void GoUnwatched() => (aheadTime, keptTime) = (AHEAD_TIME_UNWATCHED, 0f);

    /// <summary>Makes the match to a little beyond a moment, and shows every state up to that moment.</summary>
    public void update(float time)
    {
        // A long leap is made in short steps, so that every state is shown before it is dropped.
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

    /// <summary>Which way a man faces at a moment whose state is still kept.</summary>
    public float getRotationAbs(cPlayer player, float time)
    {
        if (findStateAt(time) is not { } state)
            return player.rot.angle(0f);
        return state.teams[player.team.index].Find(player.playerNum)?.personState.rot.angle(time - state.time) ?? 0f;
    }

    private void MakeAhead()
    {
        // Making states needs the squads as they are in the newest state; otherwise they stand at the moment shown.
        foreach (var squad in squads)
            squad.update(time);
        // The half-time break goes on until it has been shown, so the newest state is checked before every event.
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
