namespace Zor.World;

/// <summary>The lines that may be said under one condition, as <see cref="cEditCommentary"/> has it.</summary>
public sealed record cNewComm(int flags, int mask, List<string> keys)
{
    public bool Matches(int action) => (action & mask) == flags;
}
