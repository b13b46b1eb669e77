namespace Zor.Tools;

/// <summary>Something that the game stores, done again and again until somebody kills the process.</summary>
public interface IKilledWork
{
    /// <summary>As people name it on the command line.</summary>
    string Name { get; }

    /// <summary>After which time at the latest it is killed; null for as long as one piece of the work takes.</summary>
    TimeSpan? Life => null;

    /// <summary>Whether it can be asked to end, as at a log-out, and keeps everything then.</summary>
    bool CanBeAsked => false;

    /// <summary>Opens what the last one has left, as the game does at its start.</summary>
    void Open(KillJournal journal);

    /// <summary>One piece of the work.</summary>
    /// <returns>False when somebody has asked it to end.</returns>
    bool Work(KillJournal journal);
}
