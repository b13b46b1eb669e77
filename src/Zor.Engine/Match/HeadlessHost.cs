namespace ME;

/// <summary>Stands in for the match view when nobody watches, and lets the match go on after the half-time break.</summary>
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
