namespace Zor.Desktop;

/// <summary>A club in one of the wider league tables.</summary>
/// <param name="Record">Null before the club's first match.</param>
public sealed record LeagueRow(StandingView Standing, LeagueRecord? Record, int FormPoints, int Capacity);
