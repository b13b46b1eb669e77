namespace ME;

/// <summary>How a state of the match ends: after how long, and what comes next.</summary>
public sealed class cPlayResult
{
    public float t;
    public int engineState;
    public StateInfo? engineStateInfo;
    public TeamID teamInPlay;
    public actions action;
    public int playerOnBall;
    public bool backpass;
}
