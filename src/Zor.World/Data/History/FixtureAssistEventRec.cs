namespace Zor.World;

/// <summary>The last pass before a goal of a played match.</summary>
public sealed class FixtureAssistEventRec : FixturePlayerEventRec;
