namespace Zor.World;

/// <summary>A line of commentary, and the condition under which it may be used.</summary>
/// <param name="flags">what must have happened</param>
/// <param name="mask">
/// All details that the condition looks at. Those that are not in <paramref name="flags"/> must not have happened.
/// </param>
/// <param name="key">the key of its text</param>
public readonly record struct cEditCommentary(int flags, int mask, string key);
