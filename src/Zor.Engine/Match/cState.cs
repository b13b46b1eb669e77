namespace ME;

/// <summary>A state of the match as it is kept in the history.</summary>
public sealed class cState
{
    public int stateCount;
    public float time;
    public float nextStateTime;
    public int engineState;
}
