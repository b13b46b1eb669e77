namespace Zor.Tools;

/// <summary>Work that stores something again and again until its process is killed. It tests that nothing is lost.</summary>
public interface IKilledWork
{
    /// <summary>The name on the command line.</summary>
    string Name { get; }

    /// <summary>The longest time after which the process is killed; null for as long as one piece of the work takes.</summary>
    TimeSpan? Life => null;

    /// <summary>Whether the process can also be asked to end, as at a log-out. It must save everything then.</summary>
    bool CanBeAsked => false;

    /// <summary>Opens what the last process has left, as the game does when it starts.</summary>
    void Open(KillJournal journal);

    /// <summary>Does one piece of the work.</summary>
    /// <returns>False when the process was asked to end.</returns>
    bool Work(KillJournal journal);
}
