namespace Zor.World;

/// <summary>The fixture sets of a schedule.</summary>
public sealed class FixtureSetList : SavedList<FixtureSet>;
