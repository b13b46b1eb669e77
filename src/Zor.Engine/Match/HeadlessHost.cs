namespace ME;

/// <summary>Watches a match without showing it, and lets it go on after the break.</summary>
public class HeadlessHost : IMatchHost
{
    private cMatch? match;

    public virtual bool InFastMode => true;

    public DebugSwitches debug { get; } = new();

    public MatchPicture picture { get; } = new();

    public virtual void StateMade(cMatch match) => this.match = match;

    public virtual void LiveUpdate(cState state)
    {
        if (state.engineState == engineStates.HALF_END_DEPART_END)
            match!.halfTimeRun = true;
    }

    public void ChangeEnds()
    {
    }

    public void StartGameIntro()
    {
    }
}
