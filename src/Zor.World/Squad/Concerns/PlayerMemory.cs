namespace Zor.World;

/// <summary>What a player remembers about the user.</summary>
public sealed class PlayerMemory
{
    public int RefusalCount { get; set; }

    public int BrokenPromiseCount { get; set; }

    /// <summary>The latest events in which he was involved, oldest first.</summary>
    public FixedLengthQueue<int> PastEvents { get; } = new();
}
