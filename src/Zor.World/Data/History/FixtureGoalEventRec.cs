namespace Zor.World;

/// <summary>A goal of a played match.</summary>
public sealed class FixtureGoalEventRec : FixturePlayerEventRec;
