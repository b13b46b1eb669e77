namespace Zor.Desktop;

/// <summary>Opens a player's page at his attributes.</summary>
public sealed record PlayerAbilities(int PlayerID);
