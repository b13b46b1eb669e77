namespace ME;

/// <summary>The answer to a request for other tactics.</summary>
public readonly record struct cChanges(bool success, cTestRes swapResult, cTestRes instResult, bool hasChanges);
