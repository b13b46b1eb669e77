namespace ME;

/// <summary>Restarts that a developer can force while working on the engine.</summary>
public enum DebugSpot
{
    Corner,
    FreeKick,
    ThrowIn,
    GoalKick,

    /// <summary>The player on the ball plays it to the other side.</summary>
    GiveAway,
}
