namespace ME;

/// <summary>Someone who could mark a player: the lower the score, the better he is placed for it.</summary>
public record struct FormationMarking(cPlayer player, float score, PosPriority priority);
