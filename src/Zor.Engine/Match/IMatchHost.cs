namespace ME;

/// <summary>What the engine asks of whoever shows the match, and what it tells him.</summary>
public interface IMatchHost
{
    /// <summary>The match runs on without every moment being drawn.</summary>
    bool InFastMode { get; }

    DebugSwitches debug { get; }

    MatchPicture picture { get; }

    /// <summary>A state has been made, usually well before it is shown.</summary>
    void StateMade(cMatch match);

    /// <summary>What was made ahead is made anew from the match's next state on.</summary>
    void RolledBack(cMatch match);

    /// <summary>The shown time has reached this state.</summary>
    void LiveUpdate(cState state);

    void ChangeEnds();

    void StartGameIntro();
}
