namespace Zor.Desktop;

/// <summary>Opens a player's profile at what the scouts say of him.</summary>
public sealed record PlayerReport(int PlayerID);
