namespace Zor.Desktop;

/// <summary>Opens a club's page at the side that it would send out.</summary>
public sealed record ClubLineUp(short ClubID);
