namespace Zor.World;

/// <summary>The lines with the same condition. For flags and mask see <see cref="cEditCommentary"/>.</summary>
public sealed record cNewComm(int flags, int mask, List<string> keys)
{
    public bool Matches(int action) => (action & mask) == flags;
}
