namespace ME;

/// <summary>What the engine asks of whoever shows the match, and what it tells him.</summary>
public interface IMatchHost
{
    /// <summary>The moment that is shown, in seconds of the match.</summary>
    float time { get; }

    /// <summary>The match runs on without every moment being drawn.</summary>
    bool InFastMode { get; }

    /// <summary>5 shows the highlights of a match that is over at once.</summary>
    int highlightMode { get; }

    DebugSwitches debug { get; }

    /// <summary>The shown time has reached this state.</summary>
    void LiveUpdate(cState state);

    void ChangeEnds();

    void StartGameIntro();
}
