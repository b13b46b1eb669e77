namespace ME;

/// <summary>Watches a match without showing it, and lets it go on after the break.</summary>
public class HeadlessHost : IMatchHost
{
    protected cMatch? Watched { get; private set; }

    public virtual bool InFastMode => true;

    public DebugSwitches debug { get; } = new();

    public MatchPicture picture { get; } = new();

    public virtual void StateMade(cMatch match) => Watched = match;

    public virtual void RolledBack(cMatch match) { }

    public virtual void LiveUpdate(cState state)
    {
        if (state.engineState == engineStates.HALF_END_DEPART_END)
            Watched!.halfTimeRun = true;
    }

    public void ChangeEnds() { }

    public void StartGameIntro() { }
}
