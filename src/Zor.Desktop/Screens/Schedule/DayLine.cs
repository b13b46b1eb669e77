namespace Zor.Desktop;

/// <summary>A line in the list of a day: a competition, or one of its matches.</summary>
public sealed record DayLine(string Competition, string Country, Fixture? Fixture);
