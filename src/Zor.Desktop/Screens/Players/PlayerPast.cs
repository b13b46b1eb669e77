namespace Zor.Desktop;

/// <summary>Opens a player's page at his career.</summary>
public sealed record PlayerPast(int PlayerID);
