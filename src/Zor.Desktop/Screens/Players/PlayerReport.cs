namespace Zor.Desktop;

/// <summary>Opens a player's page at the scout's report.</summary>
public sealed record PlayerReport(int PlayerID);
