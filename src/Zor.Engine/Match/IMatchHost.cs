namespace ME;

/// <summary>The class that shows the match. The engine reads its settings and calls it at events.</summary>
public interface IMatchHost
{
    /// <summary>The match runs on without every moment being drawn.</summary>
    bool InFastMode { get; }

    DebugSwitches debug { get; }

    MatchPicture picture { get; }

    /// <summary>Raised when a state has been made, usually well before it is shown.</summary>
    void StateMade(cMatch match);

    /// <summary>Raised when states made ahead were thrown away; they are made again from the match's next state on.</summary>
    void RolledBack(cMatch match);

    /// <summary>Raised when the picture reaches a state.</summary>
    void LiveUpdate(cState state);

    void ChangeEnds();

    void StartGameIntro();
}
