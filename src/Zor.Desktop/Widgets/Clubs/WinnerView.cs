namespace Zor.Desktop;

/// <summary>Who won a competition in a season.</summary>
/// <param name="Year">In which the season ended, where the row leads to it.</param>
/// <param name="Detail">The beaten finalist or the points, as the competition has it.</param>
public sealed record WinnerView(string Season, ClubLook? Club, string Detail = "", short Year = 0);
