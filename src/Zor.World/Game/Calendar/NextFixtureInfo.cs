namespace Zor.World;

/// <summary>A fixture with its place in the calendar.</summary>
public sealed record NextFixtureInfo(DateTime date, Fixture fixture);
