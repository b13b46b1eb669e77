namespace ME;

/// <summary>A challenge that may be a foul.</summary>
public sealed record cFoul(cPlayer tackledPlayer, cPlayer tackler, tackleTypes type);
