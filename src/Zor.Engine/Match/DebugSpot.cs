namespace ME;

/// <summary>Ways to begin again that can be asked for while the engine is being worked on.</summary>
public enum DebugSpot
{
    Corner,
    FreeKick,
    ThrowIn,
    GoalKick,

    /// <summary>Whoever has the ball leaves it to the other side.</summary>
    GiveAway,
}
