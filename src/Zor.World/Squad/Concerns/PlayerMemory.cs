namespace Zor.World;

/// <summary>What a player has not forgotten about the user.</summary>
public sealed class PlayerMemory
{
    public int RefusalCount { get; set; }

    public int BrokenPromiseCount { get; set; }

    /// <summary>The events in which he had a part, oldest first.</summary>
    public FixedLengthQueue<int> PastEvents { get; } = new();
}
