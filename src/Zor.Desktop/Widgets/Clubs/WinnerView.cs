namespace Zor.Desktop;

/// <summary>The winner of a competition in a season.</summary>
/// <param name="Year">The year in which the season ended, for rows that open it.</param>
/// <param name="Detail">The losing finalist or the number of points, which depends on the competition.</param>
public sealed record WinnerView(string Season, ClubLook? Club, string Detail = "", short Year = 0);
