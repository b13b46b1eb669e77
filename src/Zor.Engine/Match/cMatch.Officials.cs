namespace ME;

/// <content>The referee, the linesmen, the physio and the medics.</content>
public sealed partial class cMatch
{
    public readonly List<cOfficial> officials = [];

    public cReferee referee { get; private set; } = null!;

    /// <summary>The first linesman has the half at x = -52.</summary>
    public cLinesman[] linesmen { get; private set; } = [];

    public cPhysio physio { get; private set; } = null!;

    public cMedic medics { get; private set; } = null!;

    /// <summary>
    /// What an official was doing at the end of a state, as a code of his kind: <see cref="refStates"/>, <see cref="linesmanStates"/> and
    /// so on.
    /// </summary>
    public int GetSignal(cOfficial official, cState state) =>
        officials.IndexOf(official) is var index && index < state.signals.Count ? state.signals[index] : 0;

    /// <summary>Saves what each official is doing in the state that was made last.</summary>
    internal void SaveSignals() => SaveSignals(Newest);

    private void AppointOfficials()
    {
        referee = new cReferee(this);
        physio = new cPhysio(this);
        medics = new cMedic(this);
        linesmen = [new cLinesman(this, true), new cLinesman(this, false)];
        officials.AddRange([referee, .. linesmen, physio, medics]);
    }

    private void SaveSignals(cState state)
    {
        state.signals.Clear();
        foreach (var official in officials)
            state.signals.Add(official.signal);
    }

    private void LoadSignals(cState state)
    {
        for (int i = 0; i < officials.Count; i++)
            officials[i].signal = state.signals[i];
    }
}
