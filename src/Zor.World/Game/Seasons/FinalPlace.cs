namespace Zor.World;

/// <summary>Where a club ended a season.</summary>
/// <param name="League">The id of the league's data.</param>
/// <param name="Place">Counted from 1.</param>
/// <param name="Clubs">How many there were in the league.</param>
/// <param name="Figures">Goals, points and the like; null for seasons from before they were stored.</param>
public sealed record FinalPlace(string Season, short League, short Club, int Place, int Clubs, SeasonEnding Ending, PlaceFigures? Figures);
