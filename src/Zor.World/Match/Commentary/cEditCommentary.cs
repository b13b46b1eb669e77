namespace Zor.World;

/// <summary>A line that somebody has written, and when it may be said.</summary>
/// <param name="flags">what must have happened</param>
/// <param name="mask">what the line looks at; of this, all that is not in <paramref name="flags"/> must not have happened</param>
/// <param name="key">the key of its text</param>
public readonly record struct cEditCommentary(int flags, int mask, string key);
