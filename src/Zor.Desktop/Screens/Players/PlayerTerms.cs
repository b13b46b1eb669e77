namespace Zor.Desktop;

/// <summary>Opens a player's page at his contract.</summary>
public sealed record PlayerTerms(int PlayerID);
