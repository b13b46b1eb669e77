namespace Zor.World;

/// <summary>An answer to a decision event, and what it does.</summary>
public sealed record RandEvResponse(string stringID, List<int> effect);
