namespace Zor.Desktop;

/// <summary>Opens a player's page at what he can do.</summary>
public sealed record PlayerAbilities(int PlayerID);
