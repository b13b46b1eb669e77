namespace ME;

/// <content>The states that can still be shown or gone back to.</content>
public sealed partial class cMatch
{
    /// <summary>Objects of freed states, kept to be used again.</summary>
    private readonly Stack<cState> freedStates = [];

    /// <summary>The states in the order of time; the first state of the match stays to the end.</summary>
    public readonly List<cState> stateHistory = [];

    public int historyLength => stateHistory.Count;

    /// <summary>The state in which a moment lies.</summary>
    public cState? findStateAt(float t)
    {
        int begun = 0,
            later = historyLength;
        while (begun < later)
        {
            int middle = (begun + later) / 2;
            if (stateHistory[middle].time <= t)
                begun = middle + 1;
            else
                later = middle;
        }
        return begun > 0 && t < stateHistory[begun - 1].nextStateTime ? stateHistory[begun - 1] : null;
    }

    /// <summary>Frees the oldest state but the first; its object serves a later one.</summary>
    public void freeOneState()
    {
        freedStates.Push(stateHistory[1]);
        stateHistory.RemoveAt(1);
    }

    /// <summary>Keeps only the state that is shown, once the match is over and nobody will look at an earlier moment again.</summary>
    public void LetGoOfPast()
    {
        var last = Shown;
        stateHistory.Clear();
        stateHistory.Add(last);
        liveStateIndex = 0;
        freedStates.Clear();
        spareLines.Clear();
    }

    /// <summary>The object for the next state, already added to the history: a freed one or a new one.</summary>
    private cState TakeStateRecord()
    {
        if (!freedStates.TryPop(out var state))
            state = new cState();
        stateHistory.Add(state);
        return state;
    }
}
