namespace Zor.Tools;

/// <summary>Something that the game stores, done again and again until somebody kills the process.</summary>
public interface IKilledWork
{
    /// <summary>As people name it on the command line.</summary>
    string Name { get; }

    /// <summary>Opens what the last one has left, as the game does at its start.</summary>
    void Open(KillJournal journal);

    /// <summary>One piece of the work.</summary>
    void Work(KillJournal journal);
}
