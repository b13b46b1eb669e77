namespace ME;

/// <summary>A man by his side and number.</summary>
public readonly record struct cPlayerID(int playerNum, TeamID team);
