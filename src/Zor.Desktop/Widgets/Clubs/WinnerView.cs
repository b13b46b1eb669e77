namespace Zor.Desktop;

/// <summary>Who won a competition in a season.</summary>
/// <param name="Detail">The beaten finalist or the points, as the competition has it.</param>
public sealed record WinnerView(string Season, ClubLook? Club, string Detail = "");
