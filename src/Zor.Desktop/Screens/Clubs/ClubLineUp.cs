namespace Zor.Desktop;

/// <summary>Opens a club's page at the tab with its predicted line-up.</summary>
public sealed record ClubLineUp(short ClubID);
