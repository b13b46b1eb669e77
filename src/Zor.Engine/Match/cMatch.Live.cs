namespace ME;

/// <content>What is shown. Showing a moment only reads what has been made; it changes nothing that a later state is made from.</content>
public sealed partial class cMatch
{
    /// <summary>How far movement can be looked back at.</summary>
    private const float SectionsKeptTime = 50f;

    /// <summary>How many seconds are made ahead of the moment shown.</summary>
    public float aheadTime = AHEAD_TIME;

    /// <summary>The state at the moment shown.</summary>
    public cState Shown => stateHistory[liveStateIndex];

    /// <summary>The moment shown.</summary>
    public float liveMatchTime { get; private set; }

    /// <summary>The end of the match has been shown.</summary>
    public bool finished { get; private set; }

    private int liveStateIndex;

    /// <summary>Makes the match up to a little ahead of a moment and tells the viewer of every state that it has reached.</summary>
    public void update(float time)
    {
        liveMatchTime = time;
        // The break goes on until it has been shown, so the newest state is looked at before every event.
        while (updater.nextEventTime() < time + aheadTime && (Newest.prevEngineState != engineStates.HALF_END_DEPART_END || halfTimeRun))
            updater.updateOne(time + aheadTime);
        for (int i = 1; i < stateHistory.Count && stateHistory[i].time <= time; i++)
        {
            liveStateIndex = i;
            GiveLiveUpdate(i);
        }
        currentEvent = ChooseEvent();
        RemoveOldSections(time - SectionsKeptTime);
        simTime = this.time;
    }

    /// <summary>Which way a man faces at a moment that is kept.</summary>
    public float getRotationAbs(cPlayer player, float time)
    {
        if (findStateAt(time) is not { } state)
            return player.rot.angle(0f);
        return state.teams[player.team.index].Find(player.playerNum)?.personState.rot.angle(time - state.time) ?? 0f;
    }

    private void GiveLiveUpdate(int index)
    {
        var state = stateHistory[index];
        if (state.liveUpdated)
            return;
        state.liveUpdated = true;
        using (sim.At(state.time))
        {
            LiveUpdate.Record(this, state);
            finished |= state.engineState == engineStates.MATCH_END_DEPART;
            soccerEngine.host.LiveUpdate(state);
        }
    }

    private void RemoveOldSections(float time)
    {
        ball.chopStart(time);
        foreach (var person in persons)
            person.newRun.chopStart(time);
        updater.forget(time);
    }
}
