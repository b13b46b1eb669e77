namespace ME;

/// <summary>A lasting action and when, from the state's start, it begins and ends.</summary>
public readonly record struct cPlayerAction(playerAction actionType, float actionStart, float actionEnd);
