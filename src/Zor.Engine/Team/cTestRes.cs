namespace ME;

/// <summary>Whether a change can be made, and the reason when it cannot or need not be.</summary>
public readonly record struct cTestRes(bool success, string reason);
