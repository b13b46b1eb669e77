namespace ME;

/// <summary>What a player is worth to his manager, the places that he can play and those that he likes best, 0 for none.</summary>
public readonly record struct ManagedPlayer(int rating, int position, int preferred);
